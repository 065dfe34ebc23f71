import { useIsStateUnknown } from '@/components/useIsStateUnknown';
import { sortSiteDevices } from '@/devices/list/deviceSorting';
import { figure } from '@/platform/figures';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../site.texts';
import { DashboardNavTile } from './DashboardNavTile';

/** Whether the devices that matter are there, and which are not. */
export function ImportantDevicesTile() {
  const { all, missing, latest } = useLive(readImportantDevices, devicesRead);
  const isPast = useIsStateUnknown();
  if (all === 0) return null;
  if (missing === 0) {
    return (
      <DashboardNavTile
        icon="important-device"
        tileTitle={translate('SITE.IMPORTANT_DEVICES')}
        tileInfo={figure(all)}
        tileSubtitle={translate(isPast ? 'SITE.ALL_WERE_ONLINE' : 'SITE.ALL_ONLINE')}
        navigationState="app.agent.devices"
        navigationParams={{ display_vital: true }}
      />
    );
  }
  return (
    <DashboardNavTile
      icon="important-device"
      tileTitle={translate('SITE.IMPORTANT_OFFLINE')}
      tileInfo={figure(missing)}
      tileInfoClass="tvx-important"
      tileSubtitle={translate('SITE.NAMES', {
        names: latest.join(', '),
        others: missing - latest.length,
      })}
      cssClass="tvx-alerted"
      navigationState="app.agent.devices"
      navigationParams={{ display_vital: true, display_offline: true }}
    />
  );
}

/** When a switch takes everything behind it along, a few names are enough. */
const NAMED = 2;

/** A large site has thousands of devices: they are looked through only when they were read again. */
const devicesRead = () => {
  const { dashboard, devicesUpdateCounter } = inject('deviceService').data;
  return [devicesUpdateCounter.counter, dashboard.vital.all, dashboard.vital.offline];
};

function readImportantDevices() {
  const important = inject('entitiesService').getDevicesWithRules({ vital: true });
  const missing = sortSiteDevices(
    important.filter(({ isOnline }) => isOnline === false),
    'last_status_change',
    true,
  );
  const latest = missing.slice(0, NAMED).map((device) => device.enriched_name);
  return { all: important.length, missing: missing.length, latest };
}
