/*
 * Changes dashboards, their order, their tables and the columns of those tables below the user's
 * address. A dashboard has to exist before a table can be posted to it, and the columns follow in
 * a request of their own, because creating a table sends none. Whoever needs the stored state has
 * to read it again.
 */
import { createdId } from '@/api/created';
import { httpClient, versionedClient } from '@/api/sessionClient';
import { userAddress } from '@/api/userAddress';
import {
  buildConfigurationObj,
  type DashboardWidget,
  type MonitoredEntity,
  mapColumnFromTableToBackend,
  type SentConfiguration,
  type WidgetColumn,
  type WidgetType,
} from './widgetRecord';

const dashboard = (dashboard_id: number) =>
  userAddress('dashboard/:dashboard_id', { dashboard_id });
const widgets = (dashboardId: number) => `${dashboard(dashboardId)}/widget`;
const widget = (dashboard_id: number, widget_id: number) =>
  userAddress('dashboard/:dashboard_id/widget/:widget_id', { dashboard_id, widget_id });

export const monitoringDashboardHandler = {
  async createDashboard(name: string): Promise<{ id: number }> {
    return { id: createdId(await versionedClient.post(userAddress('dashboard'), { name })) };
  },
  renameDashboard: async (id: number, name: string) =>
    (await versionedClient.put<{ name: string }>(dashboard(id), { name })).data,
  deleteDashboard: (id: number) => versionedClient.delete(dashboard(id)),
};

/** Moves one dashboard; the others make room. */
export const dashboardOrder = (id: number, display_order: number) =>
  httpClient.put(`${dashboard(id)}/order`, { display_order });

export const monitoringDashboardWidgetDataSourceHandler = {
  updateDataSource: async (dashboardId: number, widgetId: number, dataSource: object) =>
    (await versionedClient.put<object>(`${widget(dashboardId, widgetId)}/data-source`, dataSource))
      .data,
};

export const dashboardWidgetsApi = {
  async createWidget(
    dashboardId: number,
    entity: MonitoredEntity,
    name: string,
    configurationType: string,
    type: WidgetType = 'STATIC_TABLE',
  ): Promise<{ id: number }> {
    // A table of devices goes without `entity_name`, a variable one without its configuration
    // type. So `createWidget(2, 'DEVICE', 'n', 'OVERLAY', 'VARIABLE_TABLE')` posts just `name` and
    // `type`; 'OVERLAY' reaches the service with `updateColumns`.
    const answer = await httpClient.post(widgets(dashboardId), {
      ...(entity === 'AGENT' && { entity_name: entity }),
      ...(type !== 'VARIABLE_TABLE' && { configuration_type: configurationType }),
      name,
      type,
    });
    return { id: createdId(answer) };
  },
  updateWidget: (dashboardId: number, widgetId: number, name: string) =>
    httpClient.put(widget(dashboardId, widgetId), { name }),
  deleteWidget: (dashboardId: number, widgetId: number) =>
    httpClient.delete(widget(dashboardId, widgetId)),
};

/**
 * The widget's `type` and `entity_name` aren't sent; they decide which fields of `configuration`
 * are. A wrong one loses data: with 'STATIC_TABLE' nothing but the configuration's own `type` goes
 * out.
 */
interface ColumnsUpdate {
  dashboardId: number;
  widget: Pick<DashboardWidget, 'id' | 'type' | 'entity_name'>;
  columns: readonly WidgetColumn[];
  configuration: SentConfiguration;
}

/** The service takes columns and configuration as a whole. */
export const updateColumns = ({
  dashboardId,
  widget: { id, ...kind },
  columns,
  configuration,
}: ColumnsUpdate) =>
  httpClient.put(`${widget(dashboardId, id)}/configuration/table`, {
    columns: columns.map(mapColumnFromTableToBackend),
    configuration: buildConfigurationObj(kind, configuration),
  });
