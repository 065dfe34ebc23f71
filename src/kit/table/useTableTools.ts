import { useEffect, useId, useRef } from 'react';
import {
  type TableHandlers,
  useTableHandlersSettersContext,
  useTableStateSettersContext,
} from './tableTools';
import type { FilterRule } from './useRows';

/** Tells what stands around the table what it can do, and what it is filtered by. */
export function useTableTools(filters: FilterRule[], handlers: TableHandlers): void {
  const id = useId();
  const offering = useTableHandlersSettersContext();
  const telling = useTableStateSettersContext();
  const latest = useRef(handlers);
  useEffect(() => {
    latest.current = handlers;
  });

  useEffect(() => {
    offering.registerTable(id, {
      exportCSV: () => latest.current.exportCSV(),
      setFilter: (column, value) => latest.current.setFilter(column, value),
      setAllFilters: (all) => latest.current.setAllFilters(all),
    });
    return offering.unregisterTable;
  }, [id, offering]);

  useEffect(() => telling.registerTable(id, { filters }), [id, telling, filters]);
  useEffect(() => telling.unregisterTable, [telling]);
}
