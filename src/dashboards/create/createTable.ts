import { track } from '@/platform/track';
import { dashboardWidgetsApi, updateColumns } from '@/requests/dashboards/dashboardRequests';
import type { DashboardWidget, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { customFiltersAPI } from '@/requests/search/customFilters';
import { attachFilter, linkSensors } from '../choose/attachFilter';
import type { ChosenFilter } from '../choose/chosenFilter';
import { changeWidgets } from '../table/changeWidgets';
import type { TableKind } from './tableKind';

interface NewTable {
  dashboardId: number;
  kind: TableKind;
  name: string;
  columns: readonly WidgetColumn[];
  filter: ChosenFilter;
}

/**
 * Each step needs the one before. Nothing is undone when one is refused: the table stays as far as it
 * came, and people can delete it.
 */
export async function createTable({ dashboardId, kind, name, columns, filter }: NewTable) {
  const { type, entity, configuration } = kind;
  const { id } = await dashboardWidgetsApi.createWidget(
    dashboardId,
    entity,
    name,
    configuration.type,
    type,
  );
  track('MONITORING_DASHBOARDS_ADD_MONITORING_TABLE', {
    widget_type: type,
    widget_configuration: configuration.type,
    widget_name: name,
  });
  const widget: DashboardWidget = {
    id,
    name,
    type,
    entity_name: entity,
    configuration: { ...configuration, columns: [...columns] },
  };
  await updateColumns({ dashboardId, widget, columns, configuration });
  const filterId = filter.id ?? (await customFiltersAPI.create(filter));
  changeWidgets(dashboardId, (widgets) => [...widgets, widget]);
  await attachFilter(dashboardId, id, { ...filter, id: filterId });
  await linkSensors(configuration, filterId);
}
