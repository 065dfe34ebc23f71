import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import { updateColumns } from '@/requests/dashboards/dashboardRequests';
import type { DashboardWidget, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { changeWidgets } from './changeWidgets';
import './table.texts';

/**
 * Keeps the columns of a table; resolves with whether they were accepted. What team members arrange
 * lasts until they load the page again.
 */
export async function storeColumns(
  dashboardId: number,
  { id, type, entity_name, configuration }: DashboardWidget,
  columns: WidgetColumn[],
  isToldElsewhere = false,
): Promise<boolean> {
  track('MONITORING_DASHBOARDS_CHANGE_TABLE_HEADER');
  const widget = { id, type, ...(entity_name && { entity_name }) };
  const isStored =
    inject('userService').getUser().isMinion() ||
    (await write(() => updateColumns({ dashboardId, widget, columns, configuration }), {
      failed: 'MONITORING_TABLE.COLUMNS_NOT_SAVED',
      explains: () => isToldElsewhere,
    }));
  if (isStored) {
    changeWidgets(dashboardId, (widgets) =>
      widgets.map((one) =>
        one.id === id ? { ...one, configuration: { ...one.configuration, columns } } : one,
      ),
    );
  }
  return isStored;
}

/** What was chosen anew comes last; the others stay as people have arranged them. */
export function mergeColumns(
  current: readonly WidgetColumn[],
  selected: readonly WidgetColumn[],
): WidgetColumn[] {
  const isIn = (columns: readonly WidgetColumn[], { id }: WidgetColumn) =>
    columns.some((column) => column.id === id);
  return [
    ...current.filter((column) => isIn(selected, column)),
    ...selected.filter((column) => !isIn(current, column)),
  ];
}
