import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import { useSiteOffline } from '../useSiteOffline';
import { TvxDashboardNavTile } from './TvxDashboardNavTile';

/** Whether the devices that matter are there, and which are not. */
export function ImportantDevicesTile() {
  const { all, missing } = useLive(readImportantDevices, devicesRead);
  const isPast = useSiteOffline();
  if (all === 0) return null;
  if (missing.length === 0) {
    return (
      <TvxDashboardNavTile
        icon="important-device"
        tileTitle={translate('SITE.IMPORTANT_DEVICES')}
        tileInfo={all.toLocaleString('en')}
        tileSubtitle={translate(isPast ? 'SITE.ALL_WERE_ONLINE' : 'SITE.ALL_ONLINE')}
        navigationState="app.agent.devices"
        navigationParams={{ display_vital: true }}
      />
    );
  }
  return (
    <TvxDashboardNavTile
      icon="important-device"
      tileTitle={translate('SITE.IMPORTANT_OFFLINE')}
      tileInfo={missing.length.toLocaleString('en')}
      tileInfoClass="tvx-important"
      tileSubtitle={missing.join(', ')}
      cssClass="tvx-alerted"
      navigationState="app.agent.devices"
      navigationParams={{ display_vital: true, display_offline: true }}
    />
  );
}

/** A large site has thousands of devices: they are looked through only when they were read again. */
const devicesRead = () => {
  const { dashboard, devicesUpdateCounter } = inject('deviceService').data;
  return [devicesUpdateCounter.counter, dashboard.vital.all, dashboard.vital.offline];
};

function readImportantDevices() {
  const important = inject('entitiesService').getDevicesWithRules({ vital: true });
  const missing = important
    .filter(({ isOnline }) => isOnline === false)
    .map((device) => device.enriched_name);
  return { all: important.length, missing };
}
