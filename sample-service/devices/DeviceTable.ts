import type { World } from '../core/records';
import { createDevice } from './createDevice';
import type { Device } from './devices.records';
import { isMissed } from './isMissed';

interface DeviceCount {
  all: number;
  online: number;
  important: number;
  importantOffline: number;
}

const FIRST_SITE = 107_000;
const IDS_OF_A_SITE = 20_000;

/** Ids tell the site, so that one device can be found without making all the others. */
export const siteOfDevice = (id: number): number => FIRST_SITE + Math.floor(id / IDS_OF_A_SITE);
export const placeOnSite = (id: number): number => (id % IDS_OF_A_SITE) - 1;

/**
 * The devices of all sites. Those of a site are made when somebody looks at them; until then the
 * site's counters come from what was planned for it.
 */
export class DeviceTable {
  private readonly plans = new Map<number, DeviceCount>();
  private readonly sites = new Map<number, Map<number, Device>>();

  constructor(private readonly world: World) {}

  plan(siteId: number, count: DeviceCount): void {
    this.plans.set(siteId, count);
  }

  /** By id. Adding to it and deleting from it changes the site. */
  of(siteId: number): Map<number, Device> {
    const devices = this.sites.get(siteId) ?? this.create(siteId);
    this.sites.set(siteId, devices);
    return devices;
  }

  count(siteId: number): DeviceCount {
    const devices = this.sites.get(siteId);
    if (!devices)
      return this.plans.get(siteId) ?? { all: 0, online: 0, important: 0, importantOffline: 0 };
    const count = { all: devices.size, online: 0, important: 0, importantOffline: 0 };
    for (const device of devices.values()) {
      if (device.status === 'ONLINE') count.online++;
      if (device.importance !== 'VITAL') continue;
      count.important++;
      if (isMissed(device)) count.importantOffline++;
    }
    return count;
  }

  private create(siteId: number): Map<number, Device> {
    const devices = new Map<number, Device>();
    const site = this.world.records.sites.get(siteId);
    const plan = this.plans.get(siteId);
    if (!site || !plan) return devices;
    const random = this.world.random(`devices of ${siteId}`);
    const firstId = (siteId - FIRST_SITE) * IDS_OF_A_SITE + 1;
    const importantOnline = plan.important - plan.importantOffline;
    for (let index = 0; index < plan.all; index++) {
      // Important devices come first, those that are down at the end of each group.
      const isImportant = index < plan.important;
      const isOnline = isImportant
        ? index < importantOnline
        : index - plan.important < plan.online - importantOnline;
      const device = createDevice(
        this.world,
        site,
        { id: firstId + index, index, isImportant, isOnline },
        random,
      );
      devices.set(device.id, device);
    }
    return devices;
  }
}
