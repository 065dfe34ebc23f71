import {
  columnFilteringFeature,
  createFilteredRowModel,
  createSortedRowModel,
  type RowData,
  rowSortingFeature,
  tableFeatures,
  useTable,
} from '@tanstack/react-table';
import { useMemo } from 'react';
import type { Column } from './column';
import { passes } from './columnFilter';
import { compareValues, sortValue } from './rowOrder';

const features = tableFeatures({
  columnFilteringFeature,
  filteredRowModel: createFilteredRowModel(),
  rowSortingFeature,
  sortedRowModel: createSortedRowModel(),
});

export interface SortRule {
  id: string;
  desc: boolean;
}

interface SortedRow<Row> {
  original: Row;
  getValue: <Value>(id: string) => Value;
}

interface RowsOptions<Row> {
  columns: readonly Column<Row>[];
  data: readonly Row[];
  rowId: (row: Row) => string | number;
  initialSortBy: readonly SortRule[];
}

/** Which rows pass the filters, in which order. */
export function useRows<Row extends RowData>({
  columns,
  data,
  rowId,
  initialSortBy,
}: RowsOptions<Row>) {
  const definitions = useMemo(
    () =>
      columns.map((column) => ({
        id: column.id,
        accessorFn: (row: Row) => sortValue(column, row),
        enableSorting: Boolean(column.value) && column.sort !== false,
        sortUndefined: 'last' as const,
        sortFn: (one: SortedRow<Row>, other: SortedRow<Row>, id: string) =>
          column.sort
            ? column.sort(one.original, other.original)
            : compareValues(one.getValue(id), other.getValue(id)),
        filterFn: ({ original }: { original: Row }, _id: string, wanted: unknown) =>
          passes(column, original, wanted),
      })),
    [columns],
  );
  return useTable({
    features,
    columns: definitions,
    data,
    getRowId: (row) => String(rowId(row)),
    initialState: { sorting: [...initialSortBy] },
    sortDescFirst: false,
  });
}

export type RowTable<Row extends RowData> = ReturnType<typeof useRows<Row>>;
