/*
 * Lays what is switched off for the whole table over each column, so that whoever reads a column
 * needs to look at that column only.
 */
import type { Column } from './column';

/** What a table switches off for all of its columns. */
export interface ColumnSwitches {
  disableSortBy?: boolean | undefined;
  disableFilters?: boolean | undefined;
  disableResizing?: boolean | undefined;
  disableExport?: boolean | undefined;
}

export function switchOff<Row>(
  columns: readonly Column<Row>[],
  { disableSortBy, disableFilters, disableResizing, disableExport }: ColumnSwitches,
): readonly Column<Row>[] {
  // A key is here only when its switch is on: `filter: undefined` would otherwise wipe out every
  // column's filter.
  const off: Partial<Column<Row>> = {
    ...(disableSortBy && { sort: false }),
    ...(disableFilters && { filter: undefined }),
    ...(disableResizing && { disableResizing }),
    ...(disableExport && { export: false }),
  };
  return Object.keys(off).length > 0 ? columns.map((column) => ({ ...column, ...off })) : columns;
}
