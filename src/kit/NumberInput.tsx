import type { KeyboardEvent } from 'react';
import { typedNumber } from '@/platform/figures';
import { isIphone } from '@/platform/platformDetector';
import { Input, type InputProps } from './Input';

/**
 * Gives what was typed, for `typedNumber` to read. It is a text for the browser, whose own field for
 * numbers makes 265 of "26,5", and changes the number under a turning wheel.
 */
export const NumberInput = (props: InputProps) => (
  // The decimal keys of an iPhone have no minus.
  <Input
    inputMode={isIphone() ? 'text' : 'decimal'}
    autoComplete="off"
    onKeyDown={stepByArrow}
    {...props}
  />
);

/** To the next whole number, as in the browser's own field, and not below zero where only digits are typed. */
function stepByArrow(event: KeyboardEvent<HTMLInputElement>) {
  const input = event.currentTarget;
  const number = typedNumber(input.value);
  const steps: Record<string, number> = {
    ArrowUp: Math.floor(number) + 1,
    ArrowDown: Math.ceil(number) - 1,
  };
  const next = steps[event.key];
  if (next === undefined || !Number.isFinite(next)) return;
  // They lead from a filter to the rows.
  if (input.closest('[role="grid"]')) return;
  event.preventDefault();
  const least = input.inputMode === 'numeric' ? 0 : next;
  // A value that is set by a script is no news to React, a replaced text is.
  input.setRangeText(String(Math.max(next, least)), 0, input.value.length, 'end');
  input.dispatchEvent(new Event('input', { bubbles: true }));
}
