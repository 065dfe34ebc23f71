import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import type { Outlet } from './outlets';

declare module '../core/records' {
  interface Records {
    /** What hangs on what, by site. The outlets are those of the hosts. */
    links: LazyMap<number, Link[]>;
  }
}

/** A device that gets its power, network or commands from an outlet of another one, its host. */
export interface Link {
  attached_device_id: number;
  host_device_id: number;
  last_update?: string;
  is_fresh: boolean;
  outlet: Outlet;
  /** Of a radio link. */
  details?: { rssi: number; channel?: number };
}

export const records = {
  links: (world: World) => new LazyMap((siteId: number) => createLinks(world, siteId)),
};

/** Who goes where, by the type that people see: the rest has a cable. */
const WIRELESS = [21, 30, 31, 32, 42, 55];
const POWERED_BY_SWITCH = [5, 23, 50];
const IN_THE_RACK = [2, 3, 4, 10, 11];
const ENDPOINTS: Record<number, number> = { 71: 70, 72: 70, 74: 73, 75: 73, 84: 83 };

/** Spreads the devices over the ports, networks and sockets that the site has. */
function createLinks({ records, random }: World, siteId: number): Link[] {
  const devices = [...records.devices.of(siteId).values()].filter(({ main_id }) => !main_id);
  const signal = random(`signal on ${siteId}`);
  const places = {
    POE: placesOf(devices, 'POE'),
    ETHERNET: placesOf(devices, 'ETHERNET'),
    WIFI: placesOf(devices, 'WIFI'),
    POWER: placesOf(devices, 'POWER'),
  };
  const controllers = [
    ...placesOf(devices, 'WIFI_CONTROLLER'),
    ...placesOf(devices, 'AV_CONTROLLER'),
  ];

  return devices.flatMap((device, index) => {
    const { id, user_type, internal_type, protocol } = device;
    if (index === 0 || !['IP', 'CLUSTER'].includes(protocol)) return [];
    const isWireless = WIRELESS.includes(user_type) && places.WIFI.length > 0;
    const network = isWireless
      ? places.WIFI
      : POWERED_BY_SWITCH.includes(user_type) || places.ETHERNET.length === 0
        ? places.POE
        : places.ETHERNET;
    const hosts = [
      network[index % network.length],
      IN_THE_RACK.includes(user_type) && places.POWER[index % places.POWER.length],
      controllers.find(({ host }) => host.internal_type === ENDPOINTS[internal_type]),
    ];
    return hosts.flatMap((place) => {
      if (!place || place.host === device) return [];
      const radio = {
        rssi: signal.between(4, 46),
        channel: place.outlet.details?.channel,
      };
      return {
        attached_device_id: id,
        host_device_id: place.host.id,
        last_update: device.last_status_change,
        is_fresh: device.status === 'ONLINE',
        outlet: place.outlet,
        ...(place.outlet.type === 'WIFI' && { details: radio }),
      };
    });
  });
}

interface Place {
  host: Device;
  outlet: Outlet;
}

const placesOf = (devices: Device[], type: string): Place[] =>
  devices.flatMap((host) =>
    host.outlet.flatMap((outlet) => (outlet.type === type ? { host, outlet } : [])),
  );
