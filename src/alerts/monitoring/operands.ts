import { typedNumber } from '@/platform/figures';
import { translate } from './monitoring.texts';

/**
 * What is wrong with each value of a condition. People rely on an alert that is there: one that no
 * value can ever raise is worse than none.
 */
export function problemsOfValues(values: readonly string[], isFigure: boolean) {
  const [from, to] = values.map((text) => toOperand(text, isFigure));
  const problemOf = (operand: string | number | undefined) =>
    isFigure && operand && typeof operand === 'string' ? translate('ALERTS.NO_NUMBER') : undefined;
  const isBackwards = typeof from === 'number' && typeof to === 'number' && to < from;
  return [
    problemOf(from),
    problemOf(to) ?? (isBackwards ? translate('ALERTS.ENDS_BEFORE') : undefined),
  ];
}

/** Numbers are compared as numbers, so that 9 is less than 10. A text is compared as it is: "1,234". */
export function toOperand(text: string, isFigure: boolean): string | number {
  const trimmed = text.trim();
  const number = isFigure ? typedNumber(trimmed) : Number(trimmed);
  return trimmed !== '' && Number.isFinite(number) ? number : trimmed;
}
