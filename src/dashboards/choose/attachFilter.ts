import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { customFiltersAPI } from '@/requests/search/customFilters';
import { addOverlayLinksToDevices } from '../overlayLinks/addOverlayLinksToDevices';
import { changeWidgets } from '../table/changeWidgets';

/** From then on the filter chooses the rows of the table. */
export async function attachFilter(
  dashboardId: number,
  widgetId: number,
  { id, name, visibility }: NonNullable<DashboardWidget['custom_filter']>,
): Promise<void> {
  await customFiltersAPI.attachToWidget({ dashboardId, widgetId, customFilterId: id });
  changeWidgets(dashboardId, (widgets) =>
    widgets.map((widget) =>
      widget.id === widgetId ? { ...widget, custom_filter: { id, name, visibility } } : widget,
    ),
  );
}

/** A ready-made set of SNMP values is read only of devices that it is linked to. */
export async function linkSensors(
  { overlay_id: overlayId }: Pick<DashboardWidget['configuration'], 'overlay_id'>,
  customFilterId: number,
): Promise<void> {
  if (overlayId === undefined) return;
  await addOverlayLinksToDevices({ overlayId, customFilterId, showErrors: true });
}
