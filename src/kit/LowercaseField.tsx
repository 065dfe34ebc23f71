import type { ComponentProps, InputEvent } from 'react';
import { TextField } from './TextField';

/** A text field for what has no capitals, such as the name of a host: typed ones become small. */
export function LowercaseField({ value = '', ...props }: ComponentProps<typeof TextField>) {
  // `onInput` comes before `onChange`, which then has the small letters.
  return <TextField {...props} value={String(value).toLowerCase()} onInput={makeLettersSmall} />;
}

function makeLettersSmall({ currentTarget: input }: InputEvent<HTMLInputElement>) {
  const { value, selectionStart, selectionEnd } = input;
  if (value === value.toLowerCase()) return;
  input.value = value.toLowerCase();
  input.setSelectionRange(selectionStart, selectionEnd);
}
