/*
 * Registers a table's handlers and its filters in two contexts under one id. The handlers go in as
 * wrappers that look up the newest ones through a ref, so handlers made anew on each render cause
 * no new registration, while another `filters` array does.
 */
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

  // Only whether an export exists matters here: the table registers again when that changes.
  const canExport = Boolean(handlers.exportCSV);
  useEffect(() => {
    offering.registerTable(id, {
      exportCSV: canExport ? () => latest.current.exportCSV?.() : undefined,
      setFilter: (column, value) => latest.current.setFilter(column, value),
      setAllFilters: (all) => latest.current.setAllFilters(all),
    });
  }, [id, offering, canExport]);
  useEffect(() => offering.unregisterTable, [offering]);

  useEffect(() => telling.registerTable(id, { filters }), [id, telling, filters]);
  useEffect(() => telling.unregisterTable, [telling]);
}
