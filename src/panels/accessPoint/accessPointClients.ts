import { radioBand } from '@/devices/connections/radioBand';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';

/** The devices on one network and channel. */
export interface ClientGroup {
  id: string;
  ssid: string;
  /** "5 GHz", or as the network calls it. */
  band: string | undefined;
  channel: string | undefined;
  devices: { id: number; name: string; ip: string | undefined; icon: string; isOffline: boolean }[];
}

/** Who is connected to an access point, by network and channel. */
export function accessPointClients({ outlet }: Pick<Device, 'outlet'>): ClientGroup[] {
  const outlets = Object.values(outlet);
  const channels = outlets
    .filter(({ type }) => type === 'RADIO')
    .map(({ details }) => String(details?.channel ?? ''));
  return outlets.flatMap(({ id, type, name = '', details }) => {
    const ids = details?.reachable_devices;
    if (type !== 'WIFI' || !ids?.length) return [];
    const clients = inject('entitiesService').getDevicesWithRules({ id: ids.map(Number) });
    const network = {
      id,
      ssid: name,
      band: textOf(details?.band),
      channel: textOf(details?.channel),
    };
    if (clients.length === 0) return [{ ...network, devices: [] }];
    return byChannel(clients).map(([channel, devices]) => ({
      ...network,
      id: `${id} ${channel}`,
      ...placeOf(channel, channels),
      devices: devices.map(({ id, enriched_name, ip, icon, isOnline }) => ({
        id,
        name: enriched_name,
        ip,
        icon,
        isOffline: isOnline === false,
      })),
    }));
  });
}

const textOf = (value: unknown) => (value === undefined || value === null ? undefined : `${value}`);

/** A channel that none of its radios has says less than the network itself. */
function placeOf(channel: string | undefined, channels: readonly string[]) {
  if (channel === '') return { band: 'Other', channel: 'N/A' };
  if (channel === undefined || !channels.includes(channel)) return {};
  const band = radioBand(Number.parseInt(channel, 10));
  return band ? { band, channel } : {};
}

/** Ascending; the devices that tell none come last. */
function byChannel(devices: readonly Device[]): [string | undefined, Device[]][] {
  const groups = new Map<string | undefined, Device[]>();
  for (const device of devices) {
    const channel = channelOf(device);
    groups.set(channel, [...(groups.get(channel) ?? []), device]);
  }
  const rank = (channel: string | undefined) =>
    channel && /^\d+$/.test(channel) ? Number(channel) : Number.POSITIVE_INFINITY;
  return [...groups].sort(([a], [b]) => (rank(a) === rank(b) ? 0 : rank(a) - rank(b)));
}

function channelOf({ id, plugged_in_outlet }: Device): string | undefined {
  const link = plugged_in_outlet.find(({ outlet, details }) => outlet.type === 'WIFI' && details);
  const [seen] = inject('deviceService').data.attached_network_map[id] ?? [];
  return textOf(link?.details?.channel ?? seen?.details?.channel);
}
