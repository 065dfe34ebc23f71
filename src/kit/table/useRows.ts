/*
 * Builds the table model that decides which rows show and in which order. Sorting and filter rules
 * each live in a list that is kept here or by the owner, and both go into the model as controlled
 * state. Each change the model asks for passes through the same reporting function. When data,
 * columns or filters change, an effect takes out filter values that the rows no longer offer. With
 * served rows the model leaves filtering and sorting to the service.
 */
import {
  columnFilteringFeature,
  createFilteredRowModel,
  functionalUpdate,
  type RowData,
  rowSortingFeature,
  tableFeatures,
  type Updater,
  useTable,
} from '@tanstack/react-table';
import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react';
import type { Column } from './column';
import { passes, stillOffered } from './columnFilter';
import { type SortRule, sortedRowModel } from './sortedRowModel';

const features = tableFeatures({
  columnFilteringFeature,
  filteredRowModel: createFilteredRowModel(),
  rowSortingFeature,
  sortedRowModel,
});

export type RowId = string | number;

export interface FilterRule {
  id: string;
  value: unknown;
}

interface RowsOptions<Row> {
  columns: readonly Column<Row>[];
  data: readonly Row[];
  rowId: (row: Row) => RowId;
  isServed: boolean;
  initialSortBy?: readonly SortRule[] | undefined;
  sortBy?: readonly SortRule[] | undefined;
  onSortByChange?: ((sortBy: SortRule[]) => void) | undefined;
  initialFilters?: readonly FilterRule[] | undefined;
  filters?: readonly FilterRule[] | undefined;
  onFiltersChange?: ((filters: FilterRule[]) => void) | undefined;
}

/** Which rows pass the filters, and in which order. */
export function useRows<Row extends RowData>({
  columns,
  data,
  rowId,
  isServed,
  ...options
}: RowsOptions<Row>) {
  const [sorting, onSortingChange] = useReported(
    options.initialSortBy,
    options.sortBy,
    options.onSortByChange,
  );
  const [columnFilters, onColumnFiltersChange] = useReported(
    options.initialFilters,
    options.filters,
    options.onFiltersChange,
  );
  const definitions = useMemo(() => columns.map(define), [columns]);

  const table = useTable({
    features,
    columns: definitions,
    data,
    meta: { columns },
    // Ids are compared as text, so 5 and '5' would be the same row. The selection turns its ids
    // into text likewise to find rows here.
    getRowId: (row) => String(rowId(row)),
    state: { sorting, columnFilters },
    manualSorting: isServed,
    manualFiltering: isServed,
    sortDescFirst: false,
    onSortingChange,
    onColumnFiltersChange,
  });

  const dropVanished = useEffectEvent(() => {
    const kept = columnFilters.flatMap((rule) => {
      // A rule without a column among these is kept as it is.
      const column = columns.find((one) => one.id === rule.id);
      // The service may have rows for a choice that those here don't show.
      if (!column || (isServed && column.filter === 'choice')) return rule;
      const value = stillOffered(column, data, rule.value);
      // The same object goes back, because the check below tells changed rules by identity.
      if (value === rule.value) return rule;
      return value === undefined ? [] : { ...rule, value };
    });
    // Setting the filters makes a new list, which runs the effect again; without this check it
    // would never come to rest.
    if (kept.some((rule, at) => rule !== columnFilters[at]) || kept.length < columnFilters.length)
      table.setColumnFilters(kept);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a filter from outside may be out of date, too
  useEffect(() => {
    // With no rows at all each choice would look vanished, and filters would be lost while data is
    // still on its way.
    if (data.length > 0) dropVanished();
  }, [data, columns, columnFilters]);
  return table;
}

export type RowTable<Row extends RowData> = ReturnType<typeof useRows<Row>>;

const define = <Row>(column: Column<Row>) => ({
  id: column.id,
  accessorFn: (row: Row) => column.value?.(row),
  enableSorting: Boolean(column.value) && column.sort !== false,
  // The test gets the whole row and the column, not just the value that is sorted by.
  filterFn: ({ original }: { original: Row }, _id: string, wanted: unknown) =>
    passes(column, original, wanted),
});

/** A list that the table keeps, unless its owner does, who is told each change. */
function useReported<Rule>(
  initial: readonly Rule[] = [],
  given: readonly Rule[] | undefined,
  onChange: ((rules: Rule[]) => void) | undefined,
) {
  // The initial list counts for the first render only; later ones are ignored.
  const [own, setOwn] = useState(initial);
  // A given list wins over the own one. Depending on both makes a fresh list even if the owner
  // ignores a change, so the effect below sets the latest rules back to the given ones.
  const rules = useMemo(() => [...(given ?? own)], [given, own]);
  // Several may change before it is drawn again.
  const latest = useRef(rules);
  useLayoutEffect(() => {
    latest.current = rules;
  }, [rules]);
  const change = (update: Updater<Rule[]>) => {
    // Two filters set in one event both survive: the second update starts from the result of the
    // first, not from the rules last drawn.
    latest.current = functionalUpdate(update, latest.current);
    setOwn(latest.current);
    onChange?.(latest.current);
  };
  return [rules, change] as const;
}
