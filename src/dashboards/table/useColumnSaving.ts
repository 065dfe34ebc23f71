import { useRef } from 'react';
import { write } from '@/api/write';
import type { Column } from '@/kit/table/column';
import type { SortRule } from '@/kit/table/sortedRowModel';
import { track } from '@/platform/track';
import { updateColumns } from '@/requests/dashboards/dashboardRequests';
import type { DashboardWidget, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { changeWidgets } from './changeWidgets';
import { widgetColumnsOf } from './columnOf';
import './table.texts';
import type { MonitoredRow } from './monitoredRow';

interface Arrangement {
  columns: readonly Column<MonitoredRow>[];
  sortBy: readonly SortRule[];
}

interface SavingOptions extends Arrangement {
  dashboardId: number;
  widget: DashboardWidget;
  mayEdit: boolean;
}

/** Shows them at once, until the widgets are asked for again. */
export const changeColumns = (dashboardId: number, id: number, columns: WidgetColumn[]): void =>
  changeWidgets(dashboardId, (widgets) =>
    widgets.map((widget) =>
      widget.id === id
        ? { ...widget, configuration: { ...widget.configuration, columns } }
        : widget,
    ),
  );

/**
 * Stores how a person has arranged the columns; resolves with whether that was accepted. Who removes a
 * sorted column changes both columns and order in one moment: that is one save, and saves wait for
 * each other.
 */
export function useColumnSaving({ dashboardId, widget, mayEdit, columns, sortBy }: SavingOptions) {
  const latest = useRef<Partial<Arrangement>>({});
  const next = useRef<Promise<boolean>>(undefined);
  const last = useRef<Promise<unknown>>(Promise.resolve());

  async function store(): Promise<boolean> {
    await last.current;
    next.current = undefined;
    const arrangement = { columns, sortBy, ...latest.current };
    const isTold = latest.current.columns !== undefined;
    latest.current = {};
    const { configuration, id } = widget;
    const arranged = widgetColumnsOf(
      arrangement.columns,
      arrangement.sortBy,
      configuration.columns,
    );
    track('MONITORING_DASHBOARDS_CHANGE_TABLE_HEADER');
    // Team members see their own arrangement until they load the page again.
    const isStored =
      !mayEdit ||
      (await write(() => updateColumns({ dashboardId, widget, columns: arranged, configuration }), {
        failed: 'MONITORING_TABLE.COLUMNS_NOT_SAVED',
        // The table puts columns back and says so itself.
        explains: () => isTold,
      }));
    if (isStored) changeColumns(dashboardId, id, arranged);
    return isStored;
  }

  return (change: Partial<Arrangement>): Promise<boolean> => {
    Object.assign(latest.current, change);
    next.current ??= store();
    last.current = next.current;
    return next.current;
  };
}
