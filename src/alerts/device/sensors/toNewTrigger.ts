import type { NewTrigger } from '@/domain/devices/sensors/sensorTrigger';
import { translate } from '../deviceAlerts.texts';

interface SensorAlertForm {
  name: string;
  /** The place of the function in its list, counted from 1; a text, since a list of choices gives it. */
  functionId: string;
  first: string;
  second: string;
}

/** What the form edits, as the service takes it: only as many values as the comparison needs. */
export const toNewTrigger = (
  { name, functionId, first, second }: SensorAlertForm,
  operands: number,
): NewTrigger => ({
  name: name.trim(),
  function_id: Number(functionId),
  operands: [first, second].slice(0, operands).map(toOperand),
});

/**
 * What is wrong with the values of a condition, by field. People rely on an alert that is there: one that no
 * value can ever raise is worse than none.
 */
export function problemsOfValues(
  { first, second }: Pick<SensorAlertForm, 'first' | 'second'>,
  isFigure: boolean,
) {
  const [from, to] = [first, second].map(toOperand);
  const problemOf = (operand: string | number | undefined) =>
    isFigure && operand && typeof operand === 'string' ? translate('ALERTS.NO_NUMBER') : undefined;
  const isBackwards = typeof from === 'number' && typeof to === 'number' && to < from;
  return {
    first: problemOf(from),
    second: problemOf(to) ?? (isBackwards ? translate('ALERTS.ENDS_BEFORE') : undefined),
  };
}

/** Numbers are compared as numbers, so that 9 is less than 10. */
export function toOperand(text: string): string | number {
  const trimmed = text.trim();
  return trimmed !== '' && Number.isFinite(Number(trimmed)) ? Number(trimmed) : trimmed;
}
