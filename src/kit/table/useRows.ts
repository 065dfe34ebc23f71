import {
  columnFilteringFeature,
  createFilteredRowModel,
  functionalUpdate,
  type RowData,
  type RowSelectionState,
  rowSelectionFeature,
  rowSortingFeature,
  tableFeatures,
  type Updater,
  useTable,
} from '@tanstack/react-table';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import type { Column } from './column';
import { isOffered, passes } from './columnFilter';

import { type SortRule, sortedRowModel } from './sortedRowModel';

const features = tableFeatures({
  columnFilteringFeature,
  filteredRowModel: createFilteredRowModel(),
  rowSelectionFeature,
  rowSortingFeature,
  sortedRowModel,
});

export type RowId = string | number;

export interface FilterRule {
  id: string;
  value: unknown;
}

export interface RowsOptions<Row> {
  columns: readonly Column<Row>[];
  data: readonly Row[];
  rowId: (row: Row) => RowId;
  initialSortBy: readonly SortRule[];
  initialFilters: readonly FilterRule[];
  isServed: boolean;
  onSortByChange: ((sortBy: SortRule[]) => void) | undefined;
  onFiltersChange: ((filters: FilterRule[]) => void) | undefined;
  selected: readonly RowId[];
  onSelect: ((ids: RowId[]) => void) | undefined;
}

/** Which rows pass the filters, in which order, and which of them are selected. */
export function useRows<Row extends RowData>({
  columns,
  data,
  rowId,
  selected,
  onSelect,
  ...options
}: RowsOptions<Row>) {
  const [sorting, onSortingChange] = useReported(options.initialSortBy, options.onSortByChange);
  const [columnFilters, onColumnFiltersChange] = useReported(
    options.initialFilters,
    options.onFiltersChange,
  );
  const rowSelection = useMemo(
    (): RowSelectionState => Object.fromEntries(selected.map((id) => [String(id), true] as const)),
    [selected],
  );
  const definitions = useMemo(() => columns.map(define), [columns]);

  const table = useTable({
    features,
    columns: definitions,
    data,
    meta: { columns },
    getRowId: (row) => String(rowId(row)),
    state: { sorting, columnFilters, rowSelection },
    manualSorting: options.isServed,
    manualFiltering: options.isServed,
    sortDescFirst: false,
    onSortingChange,
    onColumnFiltersChange,
    onRowSelectionChange(update) {
      const next = functionalUpdate(update, rowSelection);
      const { rowsById } = table.getCoreRowModel();
      const rows = Object.keys(next).flatMap((key) => rowsById[key]?.original ?? []);
      onSelect?.(rows.map(rowId));
    },
  });

  const dropVanished = useEffectEvent(() => {
    const isKept = ({ id, value }: FilterRule) => {
      const column = columns.find((one) => one.id === id);
      // The service may have rows for a choice that those here don't show.
      const isOpen = options.isServed && column?.filter === 'choice';
      return !column || isOpen || isOffered(column, data, value);
    };
    if (!columnFilters.every(isKept)) table.setColumnFilters(columnFilters.filter(isKept));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a filter from outside may be out of date, too
  useEffect(() => {
    if (data.length > 0) dropVanished();
  }, [data, columnFilters]);
  return table;
}

export type RowTable<Row extends RowData> = ReturnType<typeof useRows<Row>>;

const define = <Row>(column: Column<Row>) => ({
  id: column.id,
  accessorFn: (row: Row) => column.value?.(row),
  enableSorting: Boolean(column.value) && column.sort !== false,
  filterFn: ({ original }: { original: Row }, _id: string, wanted: unknown) =>
    passes(column, original, wanted),
});

/** A list of the table's own that tells its owner each change. */
function useReported<Rule>(
  initial: readonly Rule[],
  onChange: ((rules: Rule[]) => void) | undefined,
) {
  const [rules, setRules] = useState<Rule[]>(() => [...initial]);
  // Several may change before it is drawn again.
  const latest = useRef(rules);
  const change = (update: Updater<Rule[]>) => {
    latest.current = functionalUpdate(update, latest.current);
    setRules(latest.current);
    onChange?.(latest.current);
  };
  return [rules, change] as const;
}
