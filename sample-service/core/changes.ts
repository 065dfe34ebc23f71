import { Refusal, refuseOtherFields } from './refusal';

type Accepts = (value: unknown) => boolean;

export const isSwitch: Accepts = (value) => typeof value === 'boolean';
/** Emptied fields come as an empty text or as null. */
export const isText: Accepts = (value) => value === null || typeof value === 'string';
export const isMailAddress: Accepts = (value) => /^\S+@\S+$/.test(String(value));

export const isOneOf =
  (...choices: unknown[]): Accepts =>
  (value) =>
    choices.includes(value);
export const isWhole =
  (from: number, to: number): Accepts =>
  (value) =>
    Number.isInteger(value) && Number(value) >= from && Number(value) <= to;

/**
 * Refuses a change as a whole that names what nobody may write, or gives a field a value that it can't
 * have: `refuseNonsense(body, { grace_period: isWhole(0, 86_400) })`.
 */
export function refuseNonsense(changes: object, fields: Record<string, Accepts>): void {
  refuseOtherFields(changes, Object.keys(fields));
  for (const [name, value] of Object.entries(changes)) {
    if (!fields[name]?.(value)) {
      throw new Refusal(400, 'INVALID_VALUE', `${name} can't be ${JSON.stringify(value)}`);
    }
  }
}
