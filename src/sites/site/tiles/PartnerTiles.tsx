import { useIsStateUnknown } from '@/components/useIsStateUnknown';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../site.texts';
import { DashboardNavTile } from './DashboardNavTile';

/** The makers whose devices the site has and who work together with us, each with their devices. */
export function PartnerTiles() {
  const partners = useLive(readPartners, devicesRead);
  const isPast = useIsStateUnknown();
  return partners.map(({ key, title, all, online, offline, makers }) => (
    <DashboardNavTile
      key={key}
      isPartnerIntegration
      icon="plug"
      tileTitle={title}
      tileInfo={translate('SITE.PARTNER_DEVICES', { count: all })}
      tileSubtitle={translate('SITE.DEVICES_ONLINE', {
        online,
        offline,
        unwatched: all - online - offline,
        isPast,
      })}
      // The list is searched by one maker: two names of the same partner are not in it together.
      {...(makers.length === 1 && {
        navigationState: 'app.agent.devices',
        navigationParams: { filter: [`vendor:${makers[0]}`] },
      })}
    />
  ));
}

const devicesRead = () => [inject('deviceService').data.revision];

function readPartners() {
  const devices = inject('entitiesService').getDevicesWithRules();
  const site = inject('agentService').getCurrentAgent();
  return (site?.calculatePartnersWithTilesFromDevices(devices) ?? []).map(
    ({ key, tile, deviceCount }) => {
      const own = devices.filter(({ partnerIdentifier }) => partnerIdentifier.tile === key);
      return {
        key,
        title: tile ? tile.title : key,
        all: deviceCount,
        online: own.filter(({ isOnline }) => isOnline).length,
        offline: own.filter(({ isOnline }) => isOnline === false).length,
        makers: [...new Set(own.map(({ enriched_vendor }) => enriched_vendor.name))],
      };
    },
  );
}
