import { changeRecord } from '@/api/changeRecord';
import { renewAnswers } from '@/api/sessionAnswers';
import { type WriteOptions, write } from '@/api/write';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { updateColumns } from '@/requests/dashboards/dashboardRequests';
import { dashboardsWithTables, readDashboardWidgets } from '@/requests/dashboards/dashboards';
import type { DashboardWidget, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { changeWidgets } from './changeWidgets';
import './table.texts';

type ChangeColumns = (columns: readonly WidgetColumn[]) => WidgetColumn[];

/**
 * Changes the columns of a table as they are by now: colleagues arrange the same one. Resolves with whether
 * that was accepted. What team members arrange lasts until they load the page again.
 */
export async function storeColumns(
  dashboardId: number,
  { id, type, entity_name, configuration }: DashboardWidget,
  change: ChangeColumns,
  told: Pick<WriteOptions, 'failed' | 'explains'> = {
    failed: 'MONITORING_TABLE.COLUMNS_NOT_SAVED',
  },
): Promise<boolean> {
  track('MONITORING_DASHBOARDS_CHANGE_TABLE_HEADER');
  const widget = { id, type, ...(entity_name && { entity_name }) };
  const show = (next: ChangeColumns) =>
    changeWidgets(dashboardId, (widgets) =>
      widgets.map((one) => {
        if (one.id !== id) return one;
        const columns = next(one.configuration.columns);
        // That of a table whose creation was interrupted is stored only now.
        return { ...one, configuration: { ...one.configuration, ...configuration, columns } };
      }),
    );
  if (inject('userService').getUser().isMinion()) {
    show(change);
    return true;
  }
  const isStored = await write(async () => {
    const stored = await changeRecord(
      `table ${id}`,
      async () =>
        (await readDashboardWidgets())[dashboardId]?.find((one) => one.id === id)?.configuration
          .columns,
      change,
      (columns) => updateColumns({ dashboardId, widget, columns, configuration }),
    );
    show(() => stored);
  }, told);
  if (!isStored) renewAnswers(dashboardsWithTables);
  return isStored;
}
