import { useRef } from 'react';
import type { Column } from '@/kit/table/column';
import type { SortRule } from '@/kit/table/sortedRowModel';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { widgetColumnsOf } from './columnOf';
import { joinArranged } from './joinColumns';
import type { MonitoredRow } from './monitoredRow';
import { storeColumns } from './storeColumns';
import './table.texts';

interface Arrangement {
  columns: readonly Column<MonitoredRow>[];
  sortBy: readonly SortRule[];
}

/**
 * Stores how a person has arranged the columns; resolves with whether that was accepted. Who removes a
 * sorted column changes both columns and order in one moment: that is one save.
 */
export function useColumnSaving(dashboardId: number, widget: DashboardWidget, shown: Arrangement) {
  const changes = useRef<Partial<Arrangement>>({});
  const next = useRef<Promise<boolean>>(undefined);
  /** Until other columns are stored, the table draws those that were last asked for: people change these. */
  const drawn = useRef<{ over: Arrangement['columns']; columns: Arrangement['columns'] }>(
    undefined,
  );

  async function store(): Promise<boolean> {
    await Promise.resolve();
    next.current = undefined;
    const changed = changes.current;
    changes.current = {};
    const stored = ({ columns, sortBy }: Arrangement) =>
      widgetColumnsOf(columns, sortBy, widget.configuration.columns);
    const over = shown.columns;
    const columns = drawn.current?.over === over ? drawn.current.columns : over;
    const former = { ...shown, columns };
    const [before, after] = [stored(former), stored({ ...former, ...changed })];
    if (changed.columns) drawn.current = { over, columns: changed.columns };
    const isStored = await storeColumns(
      dashboardId,
      widget,
      (now) => joinArranged(now, before, after),
      changed.columns
        ? // The table puts its columns back and says so itself.
          { failed: 'MONITORING_TABLE.COLUMNS_NOT_SAVED', explains: () => true }
        : { failed: 'MONITORING_TABLE.ORDER_NOT_SAVED' },
    );
    if (!isStored) drawn.current = undefined;
    return isStored;
  }

  return (change: Partial<Arrangement>): Promise<boolean> => {
    Object.assign(changes.current, change);
    next.current ??= store();
    return next.current;
  };
}
