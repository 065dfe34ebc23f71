import { type CellValue, type Column, joined, readOr } from './column';

const byText = new Intl.Collator('en', { numeric: true, sensitivity: 'base' });

/** Figures by size, texts as people order them: "port 9" comes before "port 10". */
function compareValues(one: CellValue, other: CellValue): number {
  return typeof one === 'string' || typeof other === 'string'
    ? byText.compare(String(one), String(other))
    : Number(one) - Number(other);
}

export interface Ranking {
  /** Of each row, from 1. Rows that are equal share one, and rows without a value have none. */
  ranks: readonly number[];
  /** What they follow from, unless the column has an order of its own. */
  values: readonly unknown[] | undefined;
}

/** The order of the rows by a column. Where few values differ since the `former` one, it costs next to nothing. */
export function rankRows<Row>(
  rows: readonly Row[],
  { sort, value }: Column<Row>,
  former?: Ranking,
): Ranking {
  // Each value is read once, not at each of the many comparisons.
  const values = rows.map((row) => readOr(() => joined(value?.(row)), '') ?? '');
  if (!sort && former?.values && isSame(values, former.values)) return former;
  const compare = sort
    ? (one: number, other: number) => readOr(() => sort(rows[one] as Row, rows[other] as Row), 0)
    : (one: number, other: number) => compareValues(values[one], values[other]);
  const byRank: number[][] = [];
  const start = former?.ranks.length === rows.length ? former.ranks : [];
  rows.forEach((_, at) => {
    const rank = start[at] ?? 0;
    byRank[rank] ??= [];
    if (sort || values[at] !== '') byRank[rank].push(at);
  });
  const places = byRank.flat().sort(compare);

  const ranks = rows.map(() => 0);
  let rank = 0;
  places.forEach((place, at) => {
    const before = places[at - 1];
    if (before === undefined || compare(before, place) !== 0) rank++;
    ranks[place] = rank;
  });
  return { ranks, values: sort ? undefined : values };
}

const isSame = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((value, at) => value === other[at]);
