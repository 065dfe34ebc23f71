/*
 * Draws the dashboard tiles for the Zigbee and Cresnet devices of a site. Each reads its counts
 * live from `deviceService`, asks `useNodesPast` whether to word them as past, and leaves the
 * sentence to the site's texts. Until the nodes of its kind have been read, a tile shows a dash
 * and no subtitle, so that unread is not mistaken for none.
 */
import '@/devices/controllers/controllers.labels.texts';
import { useNodesPast } from '@/devices/controllers/siteControllers';
import { figure } from '@/platform/figures';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../site.texts';
import { DashboardNavTile } from './DashboardNavTile';

/** What hangs on the site's Zigbee controllers. */
export function ZigbeeTile() {
  // `controller` is the id of the first Zigbee controller, or undefined without one, and goes
  // along to the screen as `device_id`.
  const { all, online, controller, isRead } = useLive(() => {
    const { dashboard, zigbeeController, nodesNews } = inject('deviceService').data;
    // Any state other than 'NOT_READ' lets the counts show.
    const isRead = nodesNews.zigbee !== 'NOT_READ';
    return { ...dashboard.zigbee, controller: zigbeeController?.[0]?.id, isRead };
  });
  const isPast = useNodesPast('zigbee');
  // Offline is what remains: 12 in all with 9 online leave 3.
  return (
    <DashboardNavTile
      icon="zigbee"
      tileTitle={translate('CONTROLLERS.ZIGBEE')}
      tileInfo={isRead ? figure(all) : '–'}
      tileSubtitle={
        isRead ? translate('SITE.DEVICES_ONLINE', { online, offline: all - online, isPast }) : ''
      }
      navigationState="app.agent.zigbee_devices"
      navigationParams={{ device_id: controller }}
    />
  );
}

/** What hangs on the site's Cresnet controllers. */
export function CresnetTile() {
  const { all, connected, isRead } = useLive(() => {
    const { dashboard, nodesNews } = inject('deviceService').data;
    return { ...dashboard.cresnet, isRead: nodesNews.cresnet !== 'NOT_READ' };
  });
  const isPast = useNodesPast('cresnet');
  // Worked out even before the nodes are read, but shown only afterwards.
  const missing = all - connected;
  return (
    <DashboardNavTile
      icon="cresnet"
      tileTitle={translate('CONTROLLERS.CRESNET')}
      tileInfo={isRead ? figure(all) : '–'}
      tileSubtitle={
        isRead ? translate('SITE.DEVICES_CONNECTED', { connected, missing, isPast }) : ''
      }
      navigationState="app.agent.cresnet_devices"
    />
  );
}
