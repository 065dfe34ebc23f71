import { isFoundIn } from '@/platform/pastedText';
import { type Choice, type Column, choicesOf, readOr, textOf } from './column';

/** Whether a row passes what was chosen under the title of a column. */
export const passes = <Row>(column: Column<Row>, row: Row, wanted: unknown): boolean =>
  readOr(() => fits(column, row, wanted), false);

function fits<Row>(column: Column<Row>, row: Row, wanted: unknown): boolean {
  const { filter, value } = column;
  if (filter === 'text') return isFoundIn(textOf(column, row), String(wanted));
  if (filter === 'choice') return choicesOf(column, row).some((text) => text === wanted);
  if (!filter) return true;
  if (!('choices' in filter)) return filter.matches?.(row, wanted) ?? true;
  const values: unknown[] = [value?.(row)].flat();
  return chosenValues(wanted).some((one) => values.includes(one));
}

/** What can still be chosen of it: the last row with it may have gone. */
export function stillOffered<Row>(
  column: Column<Row>,
  rows: readonly Row[],
  wanted: unknown,
): unknown {
  const { filter } = column;
  if (filter === 'choice')
    return rows.some((row) => passes(column, row, wanted)) ? wanted : undefined;
  if (typeof filter !== 'object' || !('choices' in filter) || !filter.choices) return wanted;
  const offered: unknown[] = filter.choices.map(({ value }) => value);
  if (!Array.isArray(wanted)) return offered.includes(wanted) ? wanted : undefined;
  const left = wanted.filter((one) => offered.includes(one));
  if (left.length === wanted.length) return wanted;
  return left.length > 0 ? left : undefined;
}

/** A filter holds one choice or a list of them. */
export const chosenValues = (wanted: unknown): readonly unknown[] =>
  [wanted].flat().filter((one) => one !== undefined && one !== null && one !== '');

/** The choices as people read them; without a list they are texts already. */
export const chosenWords = (choices: unknown, wanted: unknown): string =>
  chosenValues(wanted)
    .map((one) =>
      Array.isArray(choices) ? choices.find(({ value }) => value === one)?.label : one,
    )
    .filter((word) => typeof word === 'string')
    .join(', ');

/** Ticks a choice, or takes it away again. */
export function toggleChoice(
  choices: readonly Choice[],
  chosen: readonly unknown[],
  { value, isExclusive }: Choice,
): unknown[] {
  if (chosen.includes(value)) return chosen.filter((one) => one !== value);
  const others = choices.filter((one) => chosen.includes(one.value) && !one.isExclusive);
  return [...(isExclusive ? [] : others.map((one) => one.value)), value];
}
