import { keptQuestion } from '@/api/question';
import type { Device } from '@/domain/devices/Device';
import { isDrawnLink } from '@/domain/devices/openSite/networkTopology';
import type { DevicePort } from '@/domain/devices/outlets/interfacesService';
import { inject } from '@/platform/injector';
import { numberOnCase, sortInterfaces } from './portOrder';
import { isMapped, megabits, type Operation, operationOf, type PoeState, poeOf } from './portState';
import { seenAtPort } from './seenAtPort';

export const devicePorts = keptQuestion(
  'devicePorts',
  async (_lifetime, hostId: number) => {
    await inject('interfacesService').generateDeviceInterfacesList(hostId);
  },
  { kept: (hostId) => inject('interfacesService').data.interfaces[hostId] },
);

export interface DeviceAtPort {
  id: number;
  agent_id: number;
  name: string;
  address: string;
  icon: string;
  isDummy: boolean;
  /** It is offline although it should be online. */
  isOffline: boolean;
  /** Since when it is as it is. */
  since: string | null | undefined;
}

/** A port as the screen shows it. */
export interface ShownPort {
  /** Tells it apart from the others. */
  id: string;
  /** By which the service knows it; without it there is no history. */
  index: number | undefined;
  outletId: string | undefined;
  member: string | undefined;
  /** The number that stands beside the port on the case. */
  place: string;
  /** The same with the switch of a stack before it: "2/7". */
  number: string;
  /** The name that people or the device gave the port. */
  name: string;
  operation: Operation | undefined;
  poe: PoeState;
  isMapped: boolean;
  plugged: (DeviceAtPort & { isDrawn: boolean; lastSeen: string | undefined }) | undefined;
  /** Behind the one that is plugged in, or those of which one may be. */
  others: DeviceAtPort[];
  /** Megabits a second. */
  speed: number;
  /** Undefined where nobody counts. */
  in: number | undefined;
  out: number | undefined;
}

/** The ports of a device in their order, by what is known of the site now. */
export function readPorts(host: Device): ShownPort[] {
  const { patched_interfaces } = inject('userService').getUser().features;
  const ports = inject('interfacesService').data.interfaces[host.id] ?? [];
  return sortInterfaces(ports, Boolean(patched_interfaces)).map((port, place) =>
    readPort(host, port, place),
  );
}

function readPort(host: Device, port: DevicePort, placeInList: number): ShownPort {
  const { data } = inject('deviceService');
  const { portNumber = '', interface: told } = port;
  // The device is read more often than its ports.
  const outlet = port.outlet && (host.outlet[port.outlet.id] ?? port.outlet);
  const { plugged, listed } = seenAtPort(data, port);
  const [device] = readDevices(plugged === undefined ? [] : [plugged]);
  const { stack_index } = outlet?.details ?? {};
  const member = stack_index == null ? undefined : String(stack_index);
  const place = numberOnCase(portNumber);
  return {
    id: String(told?.if_index ?? `place ${placeInList}`),
    index: told?.if_index ?? undefined,
    outletId: outlet?.id,
    member,
    place,
    number: member === undefined ? place : `${member}/${place}`,
    name: port.computed_name ?? '',
    operation: operationOf(port),
    poe: poeOf(outlet, Number(host.details?.max_power) || undefined),
    isMapped: isMapped(port),
    plugged: device && {
      ...device,
      isDrawn: isDrawnLink(data, host.id, device.id),
      lastSeen: port.last_update,
    },
    others: readDevices(listed),
    speed: told?.high_speed ?? 0,
    in: told?.in_octets == null ? undefined : megabits(told.in_octets),
    out: told?.out_octets == null ? undefined : megabits(told.out_octets),
  };
}

/** Those that are not known any more are left out. */
export const readDevices = (ids: readonly number[]): DeviceAtPort[] =>
  ids.flatMap((id) => {
    const device = inject('deviceService').getDevice(id);
    if (!device) return [];
    const { agent_id, enriched_name, ip, icon, isDummy, last_status_change } = device;
    return {
      id,
      agent_id,
      name: enriched_name,
      address: ip ?? '',
      icon: icon ?? '',
      isDummy: Boolean(isDummy),
      isOffline: device.isOnline === false && !device.isUnreachable && !isDummy,
      since: last_status_change,
    };
  });

/** Its device is away: the only ports that need somebody. */
export const isMissing = ({ operation, plugged }: ShownPort): boolean =>
  operation === 'operation-down' && Boolean(plugged?.isOffline);

/** Something is plugged in, and nobody knows what. */
export const isUnknown = ({ operation, plugged, others }: ShownPort): boolean =>
  !plugged && (others.length > 0 || operation === 'operation-up');

/** An empty port is ready to, as all of them are. */
export const isPowering = ({ poe, plugged }: ShownPort): boolean =>
  poe.state === 'poe-on' || (poe.state === 'poe-on-no-consumption' && plugged !== undefined);
