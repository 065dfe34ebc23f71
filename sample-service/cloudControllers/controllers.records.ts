import { LazyMap } from '../core/LazyMap';
import { deviceAt } from '../devices/deviceIds';
import { HARBOUR_CLINIC } from '../sites/harbourClinic';

export type Status = 'ACTIVE' | 'UNAUTHENTICATED' | 'DISABLED' | 'INCOMPLETE';

interface Connection {
  id: number;
  status: Status;
}

/** One for each site: the account of its networks in the cloud. */
export interface MerakiConnection extends Connection {
  configuration_data: {
    organization?: { id: string; name: string; networks: { id: string; name: string }[] };
  };
}

/** One for each controller of a site. */
export interface UnifiConnection extends Connection {
  /** The site's device that is the controller. */
  device_id: number;
  configuration_data: {
    controller: { hostname: string; id: string; name: string };
    sites?: { name: string; description: string }[];
  };
}

declare module '../core/records' {
  interface Records {
    /** By site, then by id. Keys and passwords are never kept: nobody could read them back. */
    merakiConnections: LazyMap<number, Map<number, MerakiConnection>>;
    unifiConnections: LazyMap<number, Map<number, UnifiConnection>>;
    /** Ids, by site and connection. */
    learnedDevices: LazyMap<string, number[]>;
  }
}

const meraki = (id: number, status: Status): MerakiConnection => ({
  id,
  status,
  configuration_data:
    status === 'INCOMPLETE'
      ? {}
      : {
          organization: {
            id: '549236',
            name: 'Alder Networks',
            networks: [
              { id: 'N_24329156', name: 'Front of house' },
              { id: 'N_24329157', name: 'Back office' },
            ],
          },
        },
});

/** Some sites have a connection from the start, each with another fate. */
const MERAKI: Record<number, Status> = {
  107003: 'UNAUTHENTICATED',
  107004: 'INCOMPLETE',
  107006: 'DISABLED',
};

/** Its place among the devices of the site. */
const WIFI_CONTROLLER = 134;

export const records = {
  learnedDevices: () => new LazyMap((): number[] => []),
  merakiConnections: () =>
    new LazyMap((siteId: number) => {
      const status = MERAKI[siteId];
      return new Map(status && [[1, meraki(1, status)]]);
    }),
  unifiConnections: () =>
    new LazyMap((siteId: number) => {
      const connections = new Map<number, UnifiConnection>();
      if (siteId !== HARBOUR_CLINIC) return connections;
      return connections.set(1, {
        id: 1,
        status: 'DISABLED',
        device_id: deviceAt(siteId, WIFI_CONTROLLER),
        configuration_data: {
          controller: { hostname: '192.168.4.144', id: 'c1', name: 'Cloud Key' },
          sites: [
            { name: 'default', description: 'Clinic' },
            { name: 'k2x9', description: '' },
          ],
        },
      });
    }),
};
