import { write } from '@/api/write';
import { openLayer } from '@/kit/layers/openLayer';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { deviceRows } from '../table/deviceRows';
import { tellWhatIsMissing } from '../tellWhatIsMissing';
import { addOverlayLinksToDevices } from './addOverlayLinksToDevices';
import { FixIssuesPopup } from './FixIssuesPopup';
import { translate } from './overlayLinks.texts';

/**
 * A ready-made set of SNMP values is read only of devices that it is linked to. The table shows its devices
 * all the same, so a failure is told apart from what was stored before.
 */
export async function linkSensors(widget: DashboardWidget): Promise<void> {
  const { name, configuration, custom_filter } = widget;
  const { overlay_id: overlayId } = configuration;
  if (overlayId === undefined || !custom_filter) return;
  const customFilterId = custom_filter.id;
  await write(
    () => addOverlayLinksToDevices({ overlayId, customFilterId, showErrors: true }),
    {
      failed: 'MONITORING_DASHBOARDS.MANAGE_DEVICES.NOT_LINKED',
      names: { name },
      renews: [deviceRows],
    },
    tellWhatIsMissing(
      translate('MONITORING_DASHBOARDS.FIX_ISSUES.TITLE'),
      () => void openLayer(FixIssuesPopup, { widget }),
    ),
  );
}
