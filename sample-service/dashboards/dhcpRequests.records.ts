import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import type { SiteVariable } from './siteVariables.records';

/** How often a device has asked for an address. */
export interface DhcpRequests {
  device_id: number;
  variable: SiteVariable;
}

declare module '../core/records' {
  interface Records {
    /** By site; those who ask most come first. */
    dhcpRequests: LazyMap<number, readonly DhcpRequests[]>;
  }
}

/** Room for the other variables of the site. */
const AFTER_ITS_SITE = 20;
/** What each device has of all requests; the rest comes from devices that nobody knows. */
const SHARES = [0.4, 0.2, 0.15, 0.1, 0.05];

const readRequests =
  ({ records }: World) =>
  (siteId: number): DhcpRequests[] => {
    const all = records.siteVariables
      .get(siteId)
      .find(({ path }) => path.endsWith('/request-rate'));
    if (!all) return [];
    const devices = [...records.devices.of(siteId).values()].filter((one) => one.protocol === 'IP');
    return devices.slice(-SHARES.length).map((device, place) => {
      const part = (rate: string) => String(Math.ceil(Number(rate) * (SHARES[place] ?? 0)));
      const variable: SiteVariable = {
        id: all.id + AFTER_ITS_SITE + place,
        path: `${all.path}/${device.id}`,
        label: all.label,
        metric: all.metric,
        save_history: all.save_history,
        get value() {
          return part(String(all.value));
        },
        get value_update_time() {
          return all.value_update_time;
        },
        readableFor: all.readableFor,
        valueAt(at) {
          const known = all.valueAt(at);
          return known === null ? null : part(String(known));
        },
      };
      return { device_id: device.id, variable };
    });
  };

export const records = { dhcpRequests: (world: World) => new LazyMap(readRequests(world)) };
