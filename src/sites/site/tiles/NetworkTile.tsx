/*
 * Counts the site's devices by groups of types and puts each count above zero into words. The
 * first of these texts becomes the figure of the tile and the others its subtitle, so the order of
 * the groups decides what stands out.
 */
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { TextKey } from '@/platform/texts';
import { translate } from '../site.texts';
import { DashboardNavTile } from './DashboardNavTile';

/** What a network is made of, by the identifiers of device types. */
const equipment: { types: string[]; text: TextKey }[] = [
  { types: ['router', 'firewall'], text: 'SITE.ROUTERS' },
  { types: ['switch', 'poe-switch'], text: 'SITE.SWITCHES' },
  { types: ['wifi'], text: 'SITE.ACCESS_POINTS' },
];

/** How large the network is that carries the devices. */
export function NetworkTile() {
  const counts = useLive(countEquipment, devicesRead);
  // Counts come in the order of the groups, so the index pairs them. An empty array makes flatMap
  // drop a group: 0, 3 and 5 show the switches as the figure and the access points below.
  const parts = equipment.flatMap(({ text }, index) => {
    const count = counts[index] ?? 0;
    return count > 0 ? translate(text, { count }) : [];
  });
  return (
    <DashboardNavTile
      icon="network"
      tileTitle={translate('SITE.NETWORK')}
      tileInfo={parts[0]}
      tileSubtitle={parts.slice(1).join(', ')}
      navigationState="app.agent.network_topology"
    />
  );
}

const devicesRead = () => [inject('deviceService').data.devicesUpdateCounter.counter];

function countEquipment(): number[] {
  const devices = inject('entitiesService').getDevicesWithRules();
  // A device without a type becomes an empty text, which no group lists, so it is not counted.
  const typesThere = devices.map(({ type }) => type?.identifier ?? '');
  return equipment.map(({ types }) => typesThere.filter((one) => types.includes(one)).length);
}
