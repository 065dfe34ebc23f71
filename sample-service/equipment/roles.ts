/*
 * Tells which outlets, access keys, open ports and details a device has, given its two type
 * numbers. The tables are built once, when the module loads, and a lookup hands out the stored
 * role itself, so devices of one kind share its outlets and details. Whoever changes something for
 * one device has to copy it first, or all the others of that kind change too.
 */
import { ACCESS_POINT, NETWORK_CONTROLLER } from './accessPoints';
import type { Purpose } from './createAccessKey';
import type { Outlet } from './createOutlet';
import { soundAndPictureRoles } from './soundAndPicture';

/** What a device is for others on its network, and how one gets into it. */
export interface Role {
  /**
   * The site plan uses it only for a device that has no internal type of its own.
   */
  internal_type?: number;
  outlets?: Outlet[];
  /** Purpose to protocol. */
  keys?: Partial<Record<Purpose, string>>;
  /** Open ports. */
  ports?: number[];
  details?: object;
}

const PORTS = 24;

/**
 * Ids and names count from 1, the index from 0. Only POE ports tell a consumption, which climbs by
 * 500 and starts again every eight ports: port 1 has 4200, port 8 has 7700 and port 9 has 4200
 * again.
 */
const ports = (type: 'POE' | 'ETHERNET'): Outlet[] =>
  Array.from({ length: PORTS }, (_, index) => ({
    id: String(index + 1),
    type,
    name: `Port ${index + 1}`,
    details: {
      if_index: index + 1,
      ...(type === 'POE' && { power_consumption: 4200 + (index % 8) * 500 }),
    },
  }));

const sockets = (count: number): Outlet[] =>
  Array.from({ length: count }, (_, index) => ({
    id: String(index + 1),
    type: 'POWER',
    name: `Outlet ${index + 1}`,
  }));

const managed = { DEVICE_MANAGEMENT: 'SSH', CONFIGURATION_MANAGEMENT: 'SSH' } as const;

/** By the type that people see. */
const ROLES: Record<number, Role> = {
  2: { keys: managed, ports: [22, 80, 443] },
  3: { internal_type: 11, outlets: ports('ETHERNET'), keys: managed, ports: [22, 443] },
  4: {
    internal_type: 12,
    outlets: ports('POE'),
    keys: managed,
    ports: [22, 443],
    details: { max_power: 65_000 },
  },
  5: ACCESS_POINT,
  10: { keys: { OS_MANAGEMENT: 'SSH', CUSTOM_DRIVER_MANAGEMENT: 'SSH' }, ports: [22, 443, 3389] },
  11: { keys: { DEVICE_MANAGEMENT: 'SSH' }, ports: [22, 80, 443] },
  20: { keys: { OS_MANAGEMENT: 'WINRM' }, ports: [3389] },
  22: { ports: [80] },
  24: { keys: { DEVICE_MANAGEMENT: 'SNMP' }, ports: [80] },
  50: {
    internal_type: 50,
    keys: { DEVICE_MANAGEMENT: 'ONVIF' },
    ports: [80, 443],
    details: {
      profiles: [{ token: 'MainStream' }, { token: 'SubStream' }, { token: 'Recording' }],
      activeSources: {
        MainStream: { width: 1920, height: 1080 },
        SubStream: { width: 640, height: 360 },
      },
      capabilities: {
        VideoSources: 2,
        AudioOutputs: 1,
        extension: { deviceIO: { videoSources: 1, videoOutputs: 0, audioSources: 1 } },
      },
    },
  },
  52: { internal_type: 10, outlets: sockets(8), keys: { DEVICE_MANAGEMENT: 'HTTP' }, ports: [80] },
};

/**
 * Ids follow the order of the names, so Main Zone is 1 and Zone 2 is 2. Putting a name in between
 * would move the ids after it.
 */
const controls = (type: string, ...names: string[]): Outlet[] =>
  names.map((name, index) => ({ id: String(index + 1), type, name }));

/** By what a device is to the service, for those that say more than their type. */
const SPECIAL_ROLES: Record<number, Role> = {
  14: NETWORK_CONTROLLER,
  21: {
    outlets: controls('FIREWALL', 'LAN 1', 'LAN 2'),
    keys: { DEVICE_MANAGEMENT: 'HTTPS' },
    ports: [443],
  },
  60: {
    outlets: controls('AV_ZONE', 'Main Zone', 'Zone 2').map((zone) => ({ ...zone, power: 'ON' })),
  },
  65: {
    outlets: [{ id: '1', type: 'SONOS', wifi_status: 'ON', ethernet_status: 'UP' } as Outlet],
  },
  ...soundAndPictureRoles,
  80: { ...ACCESS_POINT, internal_type: 80 },
  82: { ...ACCESS_POINT, internal_type: 82 },
  83: {
    outlets: controls('WIFI_CONTROLLER', 'Access points'),
    keys: { DEVICE_MANAGEMENT: 'SSH' },
  },
  84: { ...ACCESS_POINT, internal_type: 84, keys: {} },
};

/**
 * The internal type wins over the type that people see, and the two roles are not merged: user
 * type 5 with internal type 83 gets the Wi-Fi controller's outlet and nothing of the access point.
 * When neither is listed the role is empty, so callers have to expect each field to be missing.
 */
export const roleOf = ({
  user_type,
  internal_type,
}: {
  user_type: number;
  internal_type: number;
}) => SPECIAL_ROLES[internal_type] ?? ROLES[user_type] ?? ({} as Role);
