import type { CellValue, Column } from './column';

const byText = new Intl.Collator('en', { numeric: true, sensitivity: 'base' });

/** Figures by size, texts as people order them: "port 9" comes before "port 10". */
function compareValues(one: CellValue, other: CellValue): number {
  return typeof one === 'string' || typeof other === 'string'
    ? byText.compare(String(one), String(other))
    : Number(one) - Number(other);
}

export interface SortRule {
  id: string;
  desc: boolean;
}

/** The places of the rows in the order that is asked for. Those without a value stand last either way. */
export function orderRows<Row>(
  rows: readonly Row[],
  sortBy: readonly SortRule[],
  columns: readonly Column<Row>[],
): number[] {
  const compares = sortBy.flatMap(({ id, desc }) => {
    const column = columns.find((one) => one.id === id);
    return column ? [compareBy(rows, column, desc ? -1 : 1)] : [];
  });
  return rows
    .map((_, at) => at)
    .sort((one, other) => {
      for (const compare of compares) {
        const difference = compare(one, other);
        if (difference !== 0) return difference;
      }
      return one - other;
    });
}

/** Compares two rows by their places. */
function compareBy<Row>(rows: readonly Row[], { sort, value }: Column<Row>, way: 1 | -1) {
  if (sort) return (one: number, other: number) => way * sort(rows[one] as Row, rows[other] as Row);
  // Each value is read once, not at each of the many comparisons.
  const values = rows.map((row) => value?.(row) ?? '');
  return (one: number, other: number) => {
    const [first, second] = [values[one], values[other]];
    if (first === '' || second === '') return Number(first === '') - Number(second === '');
    return way * compareValues(first, second);
  };
}
