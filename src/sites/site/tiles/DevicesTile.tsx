import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '@/platform/texts';
import { TvxDashboardNavTile } from './TvxDashboardNavTile';

/** How many devices the site has, and how many of them answer. */
export function DevicesTile() {
  const { all, online, hasFailed } = useLive(() => {
    const { dashboard, error } = inject('deviceService').data;
    return { all: dashboard.all, online: dashboard.online, hasFailed: error };
  });
  return (
    <TvxDashboardNavTile
      icon="devices"
      tileTitle={translate('SITE.DEVICES')}
      tileInfo={hasFailed && all === 0 ? '–' : all.toLocaleString('en')}
      tileSubtitle={
        hasFailed
          ? translate('SITE.DEVICES_FAILED')
          : translate('SITE.DEVICES_ONLINE', { online, offline: all - online })
      }
      navigationState="app.agent.devices"
    />
  );
}
