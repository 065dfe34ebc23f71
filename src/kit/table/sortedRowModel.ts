import type { Row, RowModel, TableFeatures } from '@tanstack/react-table';
import type { Column } from './column';
import { orderRows, type SortRule } from './rowOrder';

type Model = RowModel<TableFeatures, object>;

interface SortedTable {
  atoms: { sorting: { get: () => SortRule[] } };
  options: { meta?: { columns: readonly Column<object>[] } };
  getPreSortedRowModel: () => Model;
}

/**
 * The sorting of the table library, except that it reads each value once instead of at each
 * comparison: thousands of rows stand sorted in half the time.
 */
export function sortedRowModel(table: SortedTable): () => Model {
  let known: { from: Model; sortBy: SortRule[]; model: Model } | undefined;
  return () => {
    const from = table.getPreSortedRowModel();
    const sortBy = table.atoms.sorting.get();
    if (known?.from !== from || known.sortBy !== sortBy)
      known = { from, sortBy, model: sort(from, sortBy, table.options.meta?.columns ?? []) };
    return known.model;
  };
}

function sort(from: Model, sortBy: SortRule[], columns: readonly Column<object>[]): Model {
  if (sortBy.length === 0) return from;
  const places = orderRows(
    from.rows.map(({ original }) => original),
    sortBy,
    columns,
  );
  const rows = places.map((at) => from.rows[at] as Row<TableFeatures, object>);
  return { ...from, rows, flatRows: rows };
}
