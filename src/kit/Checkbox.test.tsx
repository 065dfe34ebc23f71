/*
 * Checks how the controls treat presses while they load, show the partial mark or stand in a
 * disabled container. The tests count calls of the handler, and two of them redraw a control in
 * place, so that the same element goes from one state to the next.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { Checkbox } from './Checkbox';
import { InputContainer, InputError, InputTitle } from './InputContainer';
import { Toggle } from './Toggle';

afterEach(cleanup);

it.each([
  ['checkbox', Checkbox],
  ['switch', Toggle],
])('a %s that waits for the answer to its press keeps the focus', async (role, Control) => {
  const user = userEvent.setup();
  const onChange = vi.fn();
  const draw = (loading: boolean) => (
    <Control aria-label="Monitor" loading={loading} onChange={onChange} />
  );
  const { rerender } = render(draw(false));
  await user.tab();
  await user.keyboard(' ');
  // Loading begins between the two presses, so the single call counted below belongs to the first.
  rerender(draw(true));
  await user.keyboard(' ');
  expect(document.activeElement).toBe(screen.getByRole(role, { name: 'Monitor', busy: true }));
  expect(onChange).toHaveBeenCalledOnce();
});

it('reads as unchecked and takes no change while it loads', async () => {
  const user = userEvent.setup();
  const onChange = vi.fn();
  const { rerender } = render(
    <Checkbox aria-label="Monitor" checked loading onChange={onChange} />,
  );
  const box = screen.getByRole<HTMLInputElement>('checkbox', { name: 'Monitor' });
  await user.click(box);
  // `checked` is passed as true, yet the box reads false for as long as it loads.
  expect([box.checked, onChange.mock.calls.length]).toEqual([false, 0]);

  rerender(<Checkbox aria-label="Monitor" checked indeterminate onChange={onChange} />);
  expect(box.indeterminate).toBe(true);
  expect(screen.getByTestId('icon-minus')).toBeTruthy();
  await user.click(box);
  expect(onChange).toHaveBeenCalledOnce();
});

it('switches off all controls of a disabled container, and its errors', async () => {
  const user = userEvent.setup();
  const onChange = vi.fn();
  // The toggle gets no `disabled` of its own. The `null` is what a child left out by a condition
  // becomes, and the container has to put up with it.
  render(
    <InputContainer disabled>
      <Toggle id="wake" onChange={onChange} />
      <InputTitle htmlFor="wake">Wake on LAN</InputTitle>
      {null}
      <InputError>No collector there</InputError>
    </InputContainer>,
  );
  await user.click(screen.getByText('Wake on LAN'));
  expect(onChange).not.toHaveBeenCalled();
  expect(screen.queryByText('No collector there')).toBeNull();
});
