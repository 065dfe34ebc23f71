import { useRef } from 'react';
import type { Column } from '@/kit/table/column';
import type { SortRule } from '@/kit/table/sortedRowModel';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { widgetColumnsOf } from './columnOf';
import type { MonitoredRow } from './monitoredRow';
import { storeColumns } from './storeColumns';

interface Arrangement {
  columns: readonly Column<MonitoredRow>[];
  sortBy: readonly SortRule[];
}

/**
 * Stores how a person has arranged the columns; resolves with whether that was accepted. Who removes a
 * sorted column changes both columns and order in one moment: that is one save, and saves wait for
 * each other.
 */
export function useColumnSaving(
  dashboardId: number,
  widget: DashboardWidget,
  { columns, sortBy }: Arrangement,
) {
  const changes = useRef<Partial<Arrangement>>({});
  const next = useRef<Promise<boolean>>(undefined);
  const last = useRef<Promise<unknown>>(Promise.resolve());
  /** Columns that were accepted after `over` was drawn: the next save must not take them back. */
  const accepted = useRef<{ over: Arrangement['columns']; columns: Arrangement['columns'] }>(
    undefined,
  );

  async function store(): Promise<boolean> {
    await last.current;
    next.current = undefined;
    const changed = changes.current;
    changes.current = {};
    const known = accepted.current?.over === columns ? accepted.current.columns : columns;
    const arranged = widgetColumnsOf(
      changed.columns ?? known,
      changed.sortBy ?? sortBy,
      widget.configuration.columns,
    );
    // The table puts its columns back and says so itself.
    const isStored = await storeColumns(
      dashboardId,
      widget,
      arranged,
      changed.columns !== undefined,
    );
    if (isStored && changed.columns) accepted.current = { over: columns, columns: changed.columns };
    return isStored;
  }

  return (change: Partial<Arrangement>): Promise<boolean> => {
    Object.assign(changes.current, change);
    next.current ??= store();
    last.current = next.current;
    return next.current;
  };
}
