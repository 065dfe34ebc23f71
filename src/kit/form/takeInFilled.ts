import type { SyntheticEvent } from 'react';

const FILLED =
  'input:is([autocomplete="username"], [autocomplete$="-password"], [autocomplete="one-time-code"])';

function takeIn({ currentTarget: form }: SyntheticEvent<HTMLFormElement>): void {
  for (const field of form.querySelectorAll(FILLED)) {
    field.dispatchEvent(new Event('input', { bubbles: true }));
  }
}

/**
 * For a `form`. A password manager may fill in a name, a password and a code without a word, and the next drawing
 * would empty them again. So their fields are told before anything else happens in the form; what they know
 * already is no news to them. Several may be told in one go: what they change must not rest on an older state.
 */
export const takeInFilled = {
  onFocus: takeIn,
  onBlur: takeIn,
  onClickCapture: takeIn,
  onSubmitCapture: takeIn,
};
