/*
 * Checks the text fields through what a user sees and does: typing, pasting, the caret, the place
 * of the label and the error line. `TextField` is tested directly, and `LowercaseField` for the
 * caret.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { LowercaseField } from './LowercaseField';
import { TextField } from './TextField';

// Takes the rendered fields off the page, so that a label such as "To" isn't found twice in the
// next test.
afterEach(cleanup);

it('keeps what is typed until its value changes from outside', async () => {
  const user = userEvent.setup();
  const { rerender } = render(<TextField label="Site name" required value="" />);
  const input = screen.getByLabelText<HTMLInputElement>('Site name*');
  await user.type(input, 'River');
  expect(input.value).toBe('River');

  // Both new values differ from the one before, so each replaces the text. The empty one clears
  // the field now, though the same empty value left "River" alone earlier.
  rerender(<TextField label="Site name" required value="Riverside Office" />);
  expect(input.value).toBe('Riverside Office');
  rerender(<TextField label="Site name" required value="" />);
  expect(input.value).toBe('');
});

// The pasted address hides a zero-width space before the "@". A field for "email" has to drop it,
// while one for "text" keeps it.
it.each([
  ['email', 'anna@alder.example'],
  ['text', 'anna\u200b@alder.example'],
])('takes a pasted address into a field for "%s" as %j', async (type, expected) => {
  // Records the text at the moment of the call; the comparison below also demands that one paste
  // gives exactly one call.
  const onChange = vi.fn();
  render(<TextField label="To" type={type} onChange={({ target }) => onChange(target.value)} />);
  await userEvent.click(screen.getByLabelText('To'));
  await userEvent.paste('anna\u200b@alder.example');
  expect(onChange.mock.calls).toEqual([[expected]]);
  expect(screen.getByLabelText<HTMLInputElement>('To').value).toBe(expected);
});

it('makes capitals small and leaves the caret where it was', async () => {
  render(<LowercaseField label="Host" value="Nas-02" />);
  const input = screen.getByLabelText<HTMLInputElement>('Host');
  // "AB" goes in after "Nas", so the caret moves from 3 to 5. If it were thrown to the end by the
  // change to small letters, it would stand at 8.
  await userEvent.type(input, 'AB', { initialSelectionStart: 3, initialSelectionEnd: 3 });
  expect([input.value, input.selectionStart]).toEqual(['nasab-02', 5]);
});

// A text field in this state, empty and without focus or placeholder, would have the resting
// class.
it('keeps its label off the format that browsers draw in an empty date', () => {
  render(<TextField label="From" type="date" />);
  expect(screen.getByText('From').closest('.tvx-text-field__frame--resting')).toBeNull();
});

it('says what is wrong, unless the caller does', () => {
  const { rerender } = render(<TextField label="E-mail" error />);
  const input = screen.getByLabelText('E-mail');
  const error = screen.getByText('Required Field');
  expect(input.getAttribute('aria-describedby')).toBe(error.id);

  // Dropping the message must not drop the error itself: the input stays marked as invalid for
  // screen readers.
  rerender(<TextField label="E-mail" error noErrorMessage />);
  expect(screen.queryByText('Required Field')).toBeNull();
  expect(input.getAttribute('aria-invalid')).toBe('true');
});
