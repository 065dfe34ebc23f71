import type { SyntheticEvent } from 'react';

const FILLED = 'input:is([autocomplete="username"], [autocomplete="new-password"])';

/**
 * A password manager may fill in a name and a new password without a word, and the next drawing would empty
 * them again. So their fields are told before anything else happens in the form; what they know already
 * is no news to them.
 */
export function takeInFilled({ currentTarget: form }: SyntheticEvent<HTMLFormElement>): void {
  for (const field of form.querySelectorAll(FILLED)) {
    field.dispatchEvent(new Event('input', { bubbles: true }));
  }
}
