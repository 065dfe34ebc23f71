import { figure } from '@/platform/figures';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../site.texts';
import { DashboardNavTile } from './DashboardNavTile';

/** What hangs on the site's Zigbee controllers. */
export function ZigbeeTile() {
  const { all, online, controller } = useLive(() => {
    const { dashboard, zigbeeController } = inject('deviceService').data;
    return { ...dashboard.zigbee, controller: zigbeeController?.[0]?.id };
  });
  return (
    <DashboardNavTile
      icon="zigbee"
      tileTitle={translate('SITE.ZIGBEE_DEVICES')}
      tileInfo={figure(all)}
      tileSubtitle={translate('SITE.DEVICES_ONLINE', { online, offline: all - online })}
      navigationState="app.agent.zigbee_devices"
      navigationParams={{ device_id: controller }}
    />
  );
}

/** What hangs on the site's Cresnet controllers. */
export function CresnetTile() {
  const { all, connected } = useLive(() => ({ ...inject('deviceService').data.dashboard.cresnet }));
  return (
    <DashboardNavTile
      icon="cresnet"
      tileTitle={translate('SITE.CRESNET_DEVICES')}
      tileInfo={figure(all)}
      tileSubtitle={translate('SITE.DEVICES_CONNECTED', { connected, missing: all - connected })}
      navigationState="app.agent.cresnet_devices"
    />
  );
}
