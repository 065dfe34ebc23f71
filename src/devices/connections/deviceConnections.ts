import type { Device } from '@/domain/devices/Device';
import { consumptionOf } from '@/domain/devices/outlets/devicePoe';
import type { Outlet, PluggedIn } from '@/domain/devices/outlets/outlets';
import type { TopologyLink } from '@/requests/devices/linkRecord';
import { radioBand } from './radioBand';

type Host = Pick<
  Device,
  'id' | 'agent_id' | 'isDummy' | 'enriched_name' | 'isOnline' | 'internal_type' | 'outlet'
>;

/** One of the things that a device hangs on. */
export interface Connection {
  kind: 'network' | 'power' | 'control';
  host: { id: number; agent_id: number; isDummy: boolean; name: string; isDown: boolean };
  outletId?: string;
  /** The name of its port, socket or wireless network. */
  port?: string;
  /** The port powers the device over its network cable. */
  isPoe: boolean;
  /** Undefined when nobody knows, or when there is nothing to switch. */
  isOn?: boolean | undefined;
  /** Watts. */
  consumption?: number | undefined;
  radio?: Radio | undefined;
  /** Of a wireless link, as the access point tells it. */
  traffic?: number | string | undefined;
}

interface Radio {
  band: string;
  channel: number | string;
}

interface Surroundings {
  plugged: readonly PluggedIn[];
  /** What the site's switches and access points tell. */
  topology: readonly TopologyLink[];
  findHost: (id: number) => Host | undefined;
  /** Of a controller of audio and video, by its internal type: others have such outlets as well. */
  isAvController: (internalType: number | undefined) => boolean;
}

/** The way into the network comes first, then power, then who controls the device. */
export function connectionsOf(surroundings: Surroundings): Connection[] {
  const { plugged, topology, findHost } = surroundings;
  const known = plugged.flatMap((link) => {
    const host = findHost(link.device_id);
    const kind = host && kindOf(String(link.outlet.type), host, surroundings);
    if (!kind) return [];
    const found = topology.find(({ host_device_id }) => host_device_id === host.id);
    const channel = link.details?.channel ?? found?.details?.channel;
    const outlet = host.outlet[link.outlet_id] ?? link.outlet;
    return [
      { ...connect(kind, host, outlet, radioOf(outlet.type, channel)), traffic: trafficOf(found) },
    ];
  });
  const further = topology.flatMap((link) => {
    const { host_device_id, outlet, details } = link;
    const host = findHost(host_device_id);
    const isKnown = known.some(({ kind, host: { id } }) => kind === 'network' && id === host?.id);
    if (!host || isKnown) return [];
    const index = outlet?.snmp_if_index;
    const port = Object.values(host.outlet).find(
      (one) => index !== undefined && one.details?.if_index === index,
    );
    const radio = radioOf(outlet?.type, details?.channel);
    return [{ ...connect('network', host, port, radio), traffic: trafficOf(link) }];
  });
  return [...known, ...further].sort((a, b) => ORDER.indexOf(a.kind) - ORDER.indexOf(b.kind));
}

const ORDER: readonly Connection['kind'][] = ['network', 'power', 'control'];

function kindOf(
  outletType: string,
  host: Host,
  { isAvController }: Surroundings,
): Connection['kind'] | undefined {
  if (['POE', 'ETHERNET', 'WIFI'].includes(outletType)) return 'network';
  if (['POWER', 'REBOOTABLE'].includes(outletType)) return 'power';
  if (outletType === 'AV_CONTROLLER' && !isAvController(host.internal_type)) return undefined;
  return outletType.endsWith('_CONTROLLER') ? 'control' : undefined;
}

function connect(
  kind: Connection['kind'],
  host: Host,
  outlet: Outlet | undefined,
  radio: Radio | undefined,
): Connection {
  const { id, agent_id, isDummy, enriched_name, isOnline } = host;
  return {
    kind,
    host: { id, agent_id, isDummy, name: enriched_name, isDown: isOnline === false },
    isPoe: outlet?.type === 'POE',
    ...(outlet && {
      outletId: outlet.id,
      port: outlet.custom_name || outlet.name,
      // Of a host that is away nobody knows how its outlets are now.
      isOn: isOnline === false || !outlet.power ? undefined : outlet.isOn,
      consumption: consumptionOf(outlet),
    }),
    radio,
  };
}

const trafficOf = (link: TopologyLink | undefined) =>
  link?.outlet?.type === 'WIFI' ? link.details?.traffic : undefined;

function radioOf(
  outletType: string | undefined,
  channel: number | string | undefined,
): Radio | undefined {
  const band = outletType === 'WIFI' ? radioBand(channel) : undefined;
  return band && channel !== undefined ? { band, channel } : undefined;
}
