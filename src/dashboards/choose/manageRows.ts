/*
 * Opens the dialog for changing a table's rows and tracks that, counting a widget without an
 * entity as one of devices.
 */
import { openLayer } from '@/kit/layers/openLayer';
import { track } from '@/platform/track';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { ChangeRowsModal } from './ChangeRowsModal';

export function manageRows(dashboardId: number, widget: DashboardWidget): void {
  openLayer(ChangeRowsModal, { dashboardId, widget });
  track(`MONITORING_DASHBOARDS_MANAGE_${widget.entity_name ?? 'DEVICE'}S`);
}
