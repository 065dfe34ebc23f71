import type { SyntheticEvent } from 'react';

// Secrets such as those of devices pass for one-time codes, so that no browser keeps them. Real ones are digits.
const FILLED =
  'input:is([autocomplete="username"], [autocomplete$="-password"], [autocomplete="one-time-code"][inputmode="numeric"])';

function takeIn({ currentTarget: form }: SyntheticEvent<HTMLFormElement>): void {
  for (const field of form.querySelectorAll<HTMLInputElement>(FILLED)) {
    const filled = field.value;
    // The default is what React has drawn.
    if (filled === field.defaultValue) continue;
    // What a script of the page has set counts as known to React, unless it is set past React's own setter.
    field.value = field.defaultValue;
    Reflect.set(HTMLInputElement.prototype, 'value', filled, field);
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
