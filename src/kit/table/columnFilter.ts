import { type Column, choicesOf, textOf } from './column';

/** Whether a row passes what was chosen under the title of a column. */
export function passes<Row>(column: Column<Row>, row: Row, wanted: unknown): boolean {
  const { filter, value } = column;
  if (filter === 'text')
    return textOf(column, row).toLowerCase().includes(String(wanted).toLowerCase());
  if (filter === 'choice') return choicesOf(column, row).some((text) => text === wanted);
  if (!filter) return true;
  if (!('choices' in filter)) return filter.matches(row, wanted);
  return [value?.(row)].flat().some((one) => one === wanted);
}

/** Whether a choice can still be made: the last row with it may have gone. */
export function isOffered<Row>(
  column: Column<Row>,
  rows: readonly Row[],
  wanted: unknown,
): boolean {
  const { filter } = column;
  if (filter === 'choice') return rows.some((row) => passes(column, row, wanted));
  if (typeof filter === 'object' && 'choices' in filter)
    return filter.choices.some(({ value }) => value === wanted);
  return true;
}
