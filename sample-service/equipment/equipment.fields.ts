/*
 * Works out the equipment side of a device from its role, its place on the site and what the
 * showcase sets for that place. Keys come first, because the getters in the details read the main
 * key whenever they are asked. Outlets are then made by type, and some get getters that look up
 * the links at the time of reading. So a change to a key, a link or another device's status shows
 * here without anything being written back.
 */
import { merge } from '../core/merge';
import type { World } from '../core/records';
import { placeOnSite } from '../devices/deviceIds';
import type { Device } from '../devices/devices.records';
import {
  type AccessKey,
  type AuthenticationStatus,
  createAccessKey,
  type Purpose,
} from './createAccessKey';
import { createPlayerOutlet, createSwitchedOutlet, createZone, type Outlet } from './createOutlet';
import { attachedTo } from './links.records';
import { type Role, roleOf } from './roles';
import { showcaseAt } from './showcase';

declare module '../devices/devices.records' {
  interface Device {
    outlet: Outlet[];
    device_access_keys: AccessKey[];
    is_jammed: boolean;
    main_id: number | null;
    snmp_info: { number_of_interfaces: number } | null;
    protocol_details: { snmp: Record<string, object> } | null;
    custom_connections: string | null;
  }
}

/**
 * The order counts: statusAt picks by index, and vital devices take the first entry, which has to
 * stay AUTHENTICATED.
 */
const STATUSES: AuthenticationStatus[] = [
  'AUTHENTICATED',
  'REQUIRED',
  'WRONG_CREDENTIALS',
  'PENDING',
  'NO_AUTHENTICATION',
];

/** What every device can do, and who may get into it. */
export const deviceFields = (device: Device, { now, records }: World) => {
  const place = placeOnSite(device.id);
  const { interfaces, access, managed_through: _, user, ...special } = showcaseAt(device.id, place);
  // Merged before roleOf gets the device, so the role is chosen with these values in view. The
  // interfaces are held back from the merge and defined as a non-enumerable property, which
  // JSON.stringify passes over.
  merge(device, special);
  // Only queries tell it.
  if (interfaces)
    Object.defineProperty(device, 'interfaces', { value: interfaces, configurable: true });
  const role = roleOf(device);
  const keys = createKeys(role, access ?? statusAt(device, place), now, user);
  // A role without this purpose leaves it undefined, and the getters below then answer null.
  const main = keys.find(({ purpose }) => purpose === 'DEVICE_MANAGEMENT');
  const outlet = (role.outlets ?? []).map((record) => {
    const created = createOutlet(record, now);
    if (record.type === 'POE') return withConsumption(created, device, records);
    if (record.type === 'FIREWALL') return { ...created, details: behindFirewall(device, record) };
    return TELLS_CLIENTS.test(record.type) ? withClients(created, device, records) : created;
  });

  // A type of 0 counts as unset here and gives way to the role's, while a stored false or a
  // main_id of 0 is kept.
  return {
    internal_type: device.internal_type || role.internal_type || 0,
    outlet,
    device_access_keys: keys,
    is_jammed: device.is_jammed ?? false,
    main_id: device.main_id ?? null,
    snmp_info: hasPorts(outlet) ? { number_of_interfaces: outlet.length } : null,
    protocol_details: hasPorts(outlet) ? { snmp: { 'IF-MIB': {}, 'LLDP-MIB-8802': {} } } : null,
    custom_connections: null,
    details: {
      ...role.details,
      ...(tellsFirmware(role) && { firmware_version: `4.${place % 7}.${device.id % 20}` }),
      ip_ports: (role.ports ?? []).map((port) => ({ port })),
      // A getter, since the key's status changes with time. Spreading the details into a new
      // object would freeze the value of that moment.
      get authentication_status() {
        return main?.authentication_status ?? null;
      },
      // Three answers: false once let in, true for wrong credentials, and null while it is open,
      // as with REQUIRED or PENDING.
      get password_error() {
        if (main?.authentication_status === 'AUTHENTICATED') return false;
        return main?.authentication_status === 'WRONG_CREDENTIALS' ? true : null;
      },
      // Depends on the key for the configuration, not on the main one. When that is let in, the
      // user decides: reader gives READ_ONLY, and a name that is not in the table gives
      // READ_WRITE.
      get configuration_management() {
        const key = keys.find(({ purpose }) => purpose === 'CONFIGURATION_MANAGEMENT');
        return key?.authentication_status === 'AUTHENTICATED'
          ? (FEW_RIGHTS[key.username ?? ''] ?? 'READ_WRITE')
          : null;
      },
      get credentials() {
        return main?.username ? { username: main.username } : null;
      },
    },
  };
};

/** Users who are let in everywhere, but may not change the configuration, or not even read it. */
const FEW_RIGHTS: Record<string, string> = {
  reader: 'READ_ONLY',
  guest: 'INSUFFICIENT_PRIVILEGE',
};

/** What has neither switches nor a system to look into keeps it to itself. */
const tellsFirmware = ({ keys = {} }: Role): boolean => 'DEVICE_MANAGEMENT' in keys;

/** The site's own equipment was unlocked long ago; elsewhere every status is found. */
function statusAt({ importance }: Device, place: number): AuthenticationStatus {
  // Ten neighbouring places share a status. Place 34 gives 3, so PENDING; place 50 gives 5, which
  // wraps round to 0, so AUTHENTICATED.
  const found = importance === 'VITAL' ? 0 : Math.floor(place / 10) % STATUSES.length;
  return STATUSES[found] ?? 'REQUIRED';
}

function createKeys(
  { keys = {} }: Role,
  status: AuthenticationStatus,
  now: () => number,
  user?: string,
) {
  // An undefined user makes createAccessKey fall back on its own default name. The keys start with
  // the same status but settle separately.
  return Object.entries(keys).map(([purpose, protocol]) =>
    createAccessKey(purpose as Purpose, protocol, status, now, user),
  );
}

/**
 * Outlets that cannot be switched are copied, so a custom name given to one does not end up in the
 * role's record.
 */
function createOutlet(record: Outlet, now: () => number): Outlet {
  if (record.type === 'SONOS') return createPlayerOutlet(record, now);
  if (record.type === 'AV_ZONE') return createZone(record);
  return ['POWER', 'POE'].includes(record.type)
    ? createSwitchedOutlet(record, 'ON', now)
    : { ...record };
}

/** Switches, access points and controllers say themselves who hangs on them. */
const TELLS_CLIENTS = /^WIFI$|^ETHERNET$|_CONTROLLER$/;

/**
 * Changes the outlet in place and returns the same object, because attachedTo finds links by the
 * identity of the outlet. The lookup waits in a getter: links are built from the outlets of
 * finished devices, so asking for them while a device is being made would come too early.
 */
function withClients(outlet: Outlet, { agent_id }: Device, { links }: World['records']) {
  outlet.details = {
    ...outlet.details,
    get reachable_devices() {
      return attachedTo(links.get(agent_id), outlet).map(String);
    },
  };
  return outlet;
}

/** Only what runs draws power. */
function withConsumption(
  outlet: Outlet,
  { agent_id }: Device,
  { devices, links }: World['records'],
) {
  // Read before the details are replaced; afterwards the same name is a getter that needs this
  // number.
  const draw = outlet.details?.power_consumption ?? 0;
  const isRunning = (id: number) => devices.of(agent_id).get(id)?.status === 'ONLINE';
  outlet.details = {
    ...outlet.details,
    get reachable_devices() {
      return attachedTo(links.get(agent_id), outlet).map(String);
    },
    // The full draw counts once, however many devices hang on the outlet. With a draw of 6000, one
    // running device gives 6000, and none running gives 0.
    get power_consumption() {
      const isOn = outlet.power === 'ON';
      return isOn && attachedTo(links.get(agent_id), outlet).some(isRunning) ? draw : 0;
    },
  };
  return outlet;
}

/**
 * Also the step from one port to the next, so that ports do not overlap: on device 100, port 1
 * reaches 101 to 103 and port 2 reaches 104 to 106.
 */
const BEHIND_A_PORT = 3;

/** Each of its ports leads to some of its neighbours. */
const behindFirewall = ({ id }: Device, port: Outlet) => ({
  reachable_devices: Array.from({ length: BEHIND_A_PORT }, (_, index) =>
    String(id + (Number(port.id) - 1) * BEHIND_A_PORT + index + 1),
  ),
});

const hasPorts = (outlets: Outlet[]): boolean =>
  outlets.some(({ type }) => type === 'POE' || type === 'ETHERNET');
