/*
 * Draws one tile from the counters that the device service keeps for the site: the total as its
 * figure, and below it how many devices are online, offline or neither. While the devices are
 * unread, a dash and a failure text take their place.
 */
import { useIsStateUnknown } from '@/components/useIsStateUnknown';
import { areDevicesUnread } from '@/domain/devices/openSite/areDevicesUnread';
import { figure } from '@/platform/figures';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../site.texts';
import { DashboardNavTile } from './DashboardNavTile';

/** How many devices the site has, and how many of them answer. */
export function DevicesTile() {
  const { all, online, offline, isUnknown } = useLive(() => {
    const { all, online, offline } = inject('deviceService').data.dashboard;
    return { all, online, offline, isUnknown: areDevicesUnread() };
  });
  const isPast = useIsStateUnknown();
  // What is neither online nor offline is left over: 10 devices with 6 online and 3 offline leave
  // 1.
  const unwatched = all - online - offline;
  return (
    <DashboardNavTile
      icon="devices"
      tileTitle={translate('SITE.DEVICES')}
      tileInfo={isUnknown ? '–' : figure(all)}
      tileSubtitle={
        isUnknown
          ? translate('SITE.DEVICES_FAILED')
          : translate('SITE.DEVICES_ONLINE', { online, offline, unwatched, isPast })
      }
      navigationState="app.agent.devices"
    />
  );
}
