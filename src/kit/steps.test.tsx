/*
 * Checks the stepper and the page control through their accessible names, as people reach them.
 * Both keep a place of their own while their owner also passes one in, so the tests rerender with
 * other props to settle which of the two counts. The order of the steps matters, because each
 * continues from the state that the last one left.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { InputStepper } from './InputStepper';
import { Pagination } from './pagination/Pagination';

afterEach(cleanup);

const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));
/**
 * Accepts the native attribute as well as aria-disabled, so a control may use either way to be
 * disabled.
 */
const isDisabled = (name: string) =>
  screen.getByRole('button', { name }).matches(':disabled, [aria-disabled="true"]');

it('steps through values, and confirms another one than the first', async () => {
  const [onNextClick, onConfirmClick] = [vi.fn(), vi.fn()];
  const draw = (selectedIndex?: number) => (
    <InputStepper
      values={['1 min', '5 min', '15 min']}
      defaultValueIndex={1}
      selectedIndex={selectedIndex}
      onNextClick={onNextClick}
      onConfirmClick={onConfirmClick}
    />
  );
  const { rerender } = render(draw());
  // The stepper starts at its default, index 1, so there is nothing to confirm yet.
  expect(isDisabled('Confirm')).toBe(true);
  await press('Next value');
  expect(onNextClick).toHaveBeenCalledWith(2);
  // Index 2 is the last of three values, and the steps do not wrap around.
  expect(isDisabled('Next value')).toBe(true);
  await press('Confirm');
  expect(onConfirmClick).toHaveBeenCalledWith(2);
  await press('Previous value');
  // Back at index 1 there is again nothing to confirm: the comparison is with the default, even
  // after index 2 was confirmed.
  expect(isDisabled('Confirm')).toBe(true);

  // An index from the owner replaces the one that was stepped to.
  rerender(draw(0));
  expect(screen.getByTestId('InputStepper-label').textContent).toBe('1 min');
  // Index 7 lies outside the three values, so the label stays as it was.
  rerender(draw(7));
  expect(screen.getByTestId('InputStepper-label').textContent).toBe('1 min');
});

it('shows a stepper without values as empty', () => {
  render(<InputStepper onConfirmClick={() => {}} />);
  expect(screen.getByTestId('InputStepper-container').textContent).toBe('-');
  expect(isDisabled('Previous value') && isDisabled('Next value')).toBe(true);
});

it('keeps the page that was chosen, unless its owner leads to the first or it is no longer there', async () => {
  const onChange = vi.fn();
  const current = () => screen.queryByTestId('currentPage')?.textContent;
  const draw = (count: number, page: number) => (
    <Pagination count={count} page={page} onChange={onChange} />
  );
  const { rerender } = render(draw(9, 3));
  await press('Next page');
  expect(onChange).toHaveBeenCalledWith(4);
  // Next led from index 3 to index 4, which reads "5". The owner now passes 5, which would read
  // "6", but the chosen page stays.
  rerender(draw(9, 5));
  expect(current()).toBe('5');
  // With three pages left, index 4 is gone and the last page is shown.
  rerender(draw(3, 2));
  expect(current()).toBe('3');
  expect(isDisabled('Next page')).toBe(true);
  // Zero from the owner is obeyed although the third page still exists.
  rerender(draw(3, 0));
  expect(current()).toBe('1');

  rerender(draw(1, 0));
  await press('Page 1');
  // The one call is from Next above; pressing the page that is already current reports nothing.
  expect(onChange).toHaveBeenCalledOnce();
  rerender(draw(0, 0));
  expect(current()).toBeUndefined();
});
