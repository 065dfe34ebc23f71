/*
 * Gives a table another filter: a filter without an id is created first, then attached by its id,
 * and only then are the widgets changed through changeWidgets, so a failed request leaves them as
 * they were.
 */
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { customFiltersAPI } from '@/requests/search/customFilters';
import { changeWidgets } from '../table/changeWidgets';
import type { ChosenFilter } from './chosenFilter';

/** From then on the filter chooses the rows of the table, which comes back with it. */
export async function attachFilter(
  dashboardId: number,
  table: DashboardWidget,
  chosen: ChosenFilter,
): Promise<DashboardWidget> {
  const { name, visibility } = chosen;
  // A filter that has an id is attached as it is, without being written again.
  const id = chosen.id ?? (await customFiltersAPI.create(chosen));
  await customFiltersAPI.attachToWidget({ dashboardId, widgetId: table.id, customFilterId: id });
  const custom_filter = { id, name, visibility };
  changeWidgets(dashboardId, (widgets) =>
    widgets.map((widget) => (widget.id === table.id ? { ...widget, custom_filter } : widget)),
  );
  return { ...table, custom_filter };
}
