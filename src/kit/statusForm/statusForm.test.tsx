/*
 * Renders the input and the picker in a simulated DOM and drives them with typed text and clicks,
 * as a person would. The first test follows one input from empty through wrong and valid to
 * cleared; the second opens a picker and then tries the same on a disabled one.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { FormInput } from './FormInput';
import { FormPicker } from './FormPicker';

afterEach(cleanup);

it('offers to clear a text, and shows an error in its place', async () => {
  const onChange = vi.fn();
  render(<FormInput placeholder="E-mail" inputProps={{ type: 'email' }} onChange={onChange} />);
  const input = screen.getByPlaceholderText<HTMLInputElement>('E-mail');
  expect(screen.queryByRole('button')).toBeNull();
  // Without an "@" this is no e-mail address yet, so the alert icon is expected.
  await userEvent.type(input, 'anna');
  expect(screen.getByTestId('icon-alert')).toBeTruthy();
  // Typing goes on after "anna", which makes the address complete, and Clear can be found by its
  // name.
  await userEvent.type(input, '@alder.example');
  await userEvent.click(screen.getByRole('button', { name: 'Clear' }));
  expect(input.value).toBe('');
  expect(onChange).toHaveBeenLastCalledWith('');
  // The click went to the clear button, so the input must take the focus back for typing to go on.
  expect(document.activeElement).toBe(input);
});

it('opens its list unless it is disabled', async () => {
  const { rerender } = render(
    <FormPicker key="on" aria-label="Period" placeholder="Choose">
      <p>1 hour</p>
    </FormPicker>,
  );
  await userEvent.click(screen.getByRole('button', { name: 'Period' }));
  expect(screen.getByTestId('dropdownButton-visible').textContent).toBe('1 hour');
  expect(screen.getByRole('button', { name: 'Period' }).className).toContain('focusOn');
  // The other key makes React mount a new picker instead of updating the open one, so it starts
  // closed and takes its initial status afresh.
  rerender(
    <FormPicker key="off" aria-label="Period" initialStatus={{ behaviour: 'disabled' }}>
      <p>1 hour</p>
    </FormPicker>,
  );
  await userEvent.click(screen.getByRole('button', { name: 'Period' }));
  expect(screen.queryByTestId('dropdownButton-visible')).toBeNull();
});
