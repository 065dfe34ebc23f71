import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import { gracePeriodOf } from '../devices/gracePeriod';
import type { Site } from '../sites/sites.records';

declare module '../devices/devices.records' {
  interface Device {
    /** Changing it takes the device down or brings it back, as of now. */
    status: 'ONLINE' | 'OFFLINE' | 'DOWN';
    readonly last_status_change: string;
    /** In the last seven days. */
    readonly count_status_change: number;
    /** Goes off and comes back. */
    restart(): void;
    /** Has power again, or was woken. */
    start(): void;
  }
}

declare module '../sites/sites.records' {
  interface Site {
    /** The value can be changed, as of now. */
    status: { value: 'ONLINE' | 'OFFLINE'; readonly last_change: string };
    /** Follows from the status, the important devices and the discovered issues. */
    readonly health_status: 'HEALTHY' | 'ISSUES' | 'DOWN';
  }
}

const TIME_TO_START = 30_000;
/** Whatever has been away for a day is given up. */
const PATIENCE = 86_400_000;

const time = (milliseconds: number) => new Date(milliseconds).toISOString();

export const siteFields = (site: Site, { records }: World) => ({
  get health_status() {
    if (site.status.value === 'OFFLINE') return 'DOWN';
    const { security_issues, important_devices_offline } = site.counters;
    return security_issues.total + important_devices_offline > 0 ? 'ISSUES' : 'HEALTHY';
  },
  status: {
    get value() {
      return records.timeline.conditionOf(site).isUp ? 'ONLINE' : 'OFFLINE';
    },
    set value(value) {
      if (value === 'ONLINE') records.timeline.bringBack(site);
      else records.timeline.takeDown(site);
    },
    get last_change() {
      return time(records.timeline.conditionOf(site).since);
    },
  },
});

export const deviceFields = (device: Device, { records, now }: World) => ({
  get status() {
    const { isUp, since } = records.timeline.conditionOf(device);
    if (isUp) return 'ONLINE';
    const site = records.sites.get(device.agent_id);
    const lastHeard = site ? records.timeline.lastHeardOf(site) : now();
    return lastHeard - since < patienceWith(device) ? 'OFFLINE' : 'DOWN';
  },
  set status(value) {
    if (value === 'ONLINE') records.timeline.bringBack(device);
    else {
      const from = now() - (value === 'DOWN' ? patienceWith(device) : 0);
      records.timeline.takeDown(device, { from });
    }
  },
  get last_status_change() {
    return time(records.timeline.conditionOf(device).since);
  },
  get count_status_change() {
    return records.timeline.conditionOf(device).changes;
  },
  restart() {
    const back = now() + TIME_TO_START;
    records.timeline.takeDown(device, { to: back });
    // One that hung works again as well.
    records.timeline.bringBack(device, back);
  },
  start: () => records.timeline.bringBack(device, now() + TIME_TO_START),
});

const patienceWith = (device: Device): number => gracePeriodOf(device) ?? PATIENCE;
