import { useEffect, useState } from 'react';
import { runAfter } from '@/platform/lifetime';
import { FilterBadges, type FilterBadgesProps } from './FilterBadges';
import { useTableHandlersContext, useTableStateContext } from './tableTools';
import type { FilterRule } from './useRows';

const none: FilterRule[] = [];

interface TableFilterBarProps
  extends Omit<FilterBadgesProps, 'filters' | 'onRemove' | 'onClear' | 'keepsPlace'> {
  /** Milliseconds that the filters rest before they show. */
  debounceTime?: number;
}

/**
 * The filters of a table, told outside of it: both stand inside a `TableHandlersContext` and a
 * `TableStateContext`. The table then doesn't tell them itself.
 */
export function TableFilterBar({ debounceTime = 0, ...props }: TableFilterBarProps) {
  const { filters = none } = useTableStateContext() ?? {};
  const { setFilter, setAllFilters } = useTableHandlersContext();
  const [shown, setShown] = useState(filters);
  useEffect(() => {
    const waiting = new AbortController();
    runAfter(debounceTime, () => setShown(filters), waiting.signal);
    return () => waiting.abort();
  }, [filters, debounceTime]);

  return (
    <FilterBadges
      {...props}
      keepsPlace
      filters={shown}
      onRemove={(id) => {
        setShown(shown.filter((filter) => filter.id !== id));
        setFilter?.(id);
      }}
      onClear={() => {
        setShown([]);
        setAllFilters?.([]);
      }}
    />
  );
}
