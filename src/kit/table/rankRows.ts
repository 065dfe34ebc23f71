import { type CellValue, type Column, joined } from './column';

const byText = new Intl.Collator('en', { numeric: true, sensitivity: 'base' });

/** Figures by size, texts as people order them: "port 9" comes before "port 10". */
function compareValues(one: CellValue, other: CellValue): number {
  return typeof one === 'string' || typeof other === 'string'
    ? byText.compare(String(one), String(other))
    : Number(one) - Number(other);
}

/**
 * The rank of each row in the order of a column, from 1. Rows that are equal there share one, and rows
 * without a value have none. Where few values differ since `former`, their order is found in no time.
 */
export function rankRows<Row>(
  rows: readonly Row[],
  { sort, value }: Column<Row>,
  former: readonly number[] = [],
): number[] {
  // Each value is read once, not at each of the many comparisons.
  const values = rows.map((row) => joined(value?.(row)) ?? '');
  const compare = sort
    ? (one: number, other: number) => sort(rows[one] as Row, rows[other] as Row)
    : (one: number, other: number) => compareValues(values[one], values[other]);
  const byRank: number[][] = [];
  const start = former.length === rows.length ? former : [];
  rows.forEach((_, at) => {
    const rank = start[at] ?? 0;
    byRank[rank] ??= [];
    if (sort || values[at] !== '') byRank[rank].push(at);
  });
  const places = byRank.flat().sort(compare);

  const ranks = rows.map(() => 0);
  let rank = 0;
  places.forEach((place, at) => {
    const former = places[at - 1];
    if (former === undefined || compare(former, place) !== 0) rank++;
    ranks[place] = rank;
  });
  return ranks;
}
