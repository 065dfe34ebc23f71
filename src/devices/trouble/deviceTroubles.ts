import type { Device } from '@/domain/devices/Device';
import type { Connection } from '../connections/deviceConnections';

/** Something that is wrong with a device, or the likely reason for it. */
export type Trouble =
  | { kind: 'SITE_OFFLINE' | 'RESTARTING' | 'NOT_REFRESHED' | 'ERROR' }
  | { kind: 'DOWN'; since: string | null | undefined }
  | { kind: 'HOST_DOWN' | 'NO_POWER' | 'STILL_POWERED'; host: Connection['host']; port?: string }
  | { kind: 'NO_MAIN_ADDRESS'; address: string };

type Known = Pick<
  Device,
  | 'isDummy'
  | 'isProxy'
  | 'isOnline'
  | 'last_status_change'
  | 'main_ip_address'
  | 'ip_addresses'
  | 'details'
>;

interface Around {
  connections: readonly Connection[];
  /** The site is not heard of, so nobody knows how its devices are. */
  isSiteUnknown: boolean;
  /** Somebody has just restarted it from here. */
  isRestarting: boolean;
  /** Its controller reads it by way of the site's collector. */
  isAvDevice: boolean;
}

/** What is wrong with a device, the most important thing first. */
export function troublesOf(device: Known, around: Around): Trouble[] {
  if (device.isDummy) return [];
  if (around.isSiteUnknown) return [{ kind: 'SITE_OFFLINE' }];
  if (around.isRestarting) return [{ kind: 'RESTARTING' }];
  const { isOnline, last_status_change, main_ip_address, ip_addresses } = device;
  const { last_error, port_detection_failed } = device.details ?? {};
  const troubles: Trouble[] = [];
  if (isOnline === false) {
    troubles.push({ kind: 'DOWN', since: last_status_change }, ...reasonFor(around));
  }
  if (isOnline && port_detection_failed && around.isAvDevice) {
    troubles.push({ kind: 'NOT_REFRESHED' });
  } else if (last_error || port_detection_failed) {
    troubles.push({ kind: 'ERROR' });
  }
  // Who is spoken for by another device has no address of its own.
  if (main_ip_address && !device.isProxy && !ip_addresses?.includes(main_ip_address)) {
    troubles.push({ kind: 'NO_MAIN_ADDRESS', address: main_ip_address });
  }
  return troubles;
}

/** The nearest thing that explains why a device does not answer. */
function reasonFor({ connections }: Around): Trouble[] {
  const network = connections.filter(({ kind }) => kind === 'network');
  const lost = network.find(({ host }) => host.isDown);
  if (lost) return [{ kind: 'HOST_DOWN', ...placeOf(lost) }];
  const dark = connections.find(({ isOn }) => isOn === false);
  if (dark) return [{ kind: 'NO_POWER', ...placeOf(dark) }];
  const powered = network.find(({ isPoe, isOn, consumption }) => isPoe && isOn && consumption);
  return powered ? [{ kind: 'STILL_POWERED', ...placeOf(powered) }] : [];
}

const placeOf = ({ host, port }: Connection) => ({ host, ...(port && { port }) });
