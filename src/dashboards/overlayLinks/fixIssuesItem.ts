import type { MenuItem } from '@/kit/DropdownMenu';
import { openLayer } from '@/kit/layers/openLayer';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { isDevice, type MonitoredRow } from '../table/monitoredRow';
import { FixIssuesPopup } from './FixIssuesPopup';
import { translate } from './overlayLinks.texts';

/** Only tables of ready-made sets have devices that may lack their sensors. */
export function fixIssuesItem(
  { name, configuration, custom_filter }: DashboardWidget,
  rows: readonly MonitoredRow[],
): MenuItem[] {
  const { overlay_id: overlayId } = configuration;
  if (overlayId === undefined || !custom_filter) return [];
  const popup = {
    tableName: name,
    overlayId,
    customFilterId: custom_filter.id,
    tableRows: rows.filter(isDevice),
  };
  return [
    {
      title: translate('MONITORING_DASHBOARDS.FIX_ISSUES.TITLE'),
      onClick: () => void openLayer(FixIssuesPopup, popup),
    },
  ];
}
