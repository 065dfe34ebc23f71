/*
 * Sorts the table's rows by ranks instead of by values. Each column in the sorting is ranked once
 * over all core rows, and the filtered rows are then put in order by looking up those ranks.
 * Rankings last until the core rows or the columns are replaced; the set before them is kept as a
 * head start for `rankRows`.
 */
import type { Row, RowModel, TableFeatures } from '@tanstack/react-table';
import type { Column } from './column';
import { type Ranking, rankRows } from './rankRows';

export interface SortRule {
  id: string;
  desc: boolean;
}

type AnyRow = Row<TableFeatures, object>;
type Model = RowModel<TableFeatures, object>;

interface SortedTable {
  atoms: { sorting: { get: () => SortRule[] } };
  options: { meta?: { columns: readonly Column<object>[] } };
  getCoreRowModel: () => Model;
  getPreSortedRowModel: () => Model;
}

/**
 * Takes the place of the table library's sorting, which reads and compares every value anew. Here a
 * column is put in order once: turning it round, a second column and filters then cost next to nothing.
 */
export function sortedRowModel(table: SortedTable): () => Model {
  let rankings = new Map<string, Ranking>();
  let former = rankings;
  let ranked: unknown[] = [];
  // The last result. It is returned again for the same inputs, compared by identity, so that an
  // unchanged table keeps the same model object.
  let known: { from: Model; sortBy: SortRule[]; model: Model } | undefined;

  function ranksOf(id: string, { rows }: Model): readonly number[] {
    const known = rankings.get(id);
    if (known) return known.ranks;
    const column = table.options.meta?.columns.find((one) => one.id === id);
    // A rule for an unknown column gets no ranks. Every row then counts as 0 in `compareBy`, and
    // the rule has no effect.
    if (!column) return [];
    const records = rows.map((row) => row.original);
    const found = rankRows(records, column, former.get(id));
    rankings.set(id, found);
    return found.ranks;
  }

  return () => {
    const all = table.getCoreRowModel();
    const from = table.getPreSortedRowModel();
    const sortBy = table.atoms.sorting.get();
    if (known?.from === from && known.sortBy === sortBy) return known.model;
    const columns = table.options.meta?.columns;
    // This must come before `ranksOf` is called, or ranks of the old rows would be applied to the
    // new ones.
    if (ranked[0] !== all || ranked[1] !== columns) {
      former = rankings;
      rankings = new Map();
    }
    ranked = [all, columns];
    // Ranks come from all rows, not the filtered ones, because `compareBy` looks them up by a
    // row's `index`.
    const rules = sortBy.map(({ id, desc }) => ({ ranks: ranksOf(id, all), way: desc ? -1 : 1 }));
    // `toSorted` makes a copy, so the model before sorting keeps its own order.
    const rows = rules.length > 0 ? from.rows.toSorted(compareBy(rules)) : from.rows;
    known = { from, sortBy, model: { ...from, rows, flatRows: rows } };
    return known.model;
  };
}

/** Rows without a value stand last either way. */
const compareBy =
  (rules: readonly { ranks: readonly number[]; way: number }[]) =>
  ({ index: one }: AnyRow, { index: other }: AnyRow): number => {
    for (const { ranks, way } of rules) {
      const [first = 0, second = 0] = [ranks[one], ranks[other]];
      if (first === second) continue;
      // Rank 0 is handled before the direction is applied. Ranks 2, 0, 1 become 2, 1, 0 when
      // descending and 1, 2, 0 when ascending.
      return first === 0 ? 1 : second === 0 ? -1 : way * (first - second);
    }
    return one - other;
  };
