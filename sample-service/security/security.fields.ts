import type { World } from '../core/records';
import { HOUR } from '../core/time';
import type { Device } from '../devices/devices.records';
import type { Site } from '../sites/sites.records';
import { discoveriesOf } from './discoveries';

interface Period {
  /** Both ends in seconds since 1970. */
  from: number;
  to: number;
}

declare module '../sites/sites.records' {
  interface SiteSettings {
    /** Asks the gateway which of its ports it opens for devices. */
    upnp_igd_scanner?: boolean;
    periodical_tasks?: { tcp_ports_scan: { enabled: boolean } };
    /** A function, so that only queries tell it in this form. */
    alert?(): { level: string; wake_up_timestamp: number | null };
  }
  interface Site {
    readonly security: { device_discovery(period: Period): { count: number } };
  }
}

/** What a collector looks for by itself. On some sites somebody has paused a scan. */
export const siteFields = (site: Site, world: World) => ({
  settings: {
    upnp_igd_scanner: site.id % 12 !== 7,
    periodical_tasks: { tcp_ports_scan: { enabled: site.id % 12 !== 5 } },
    alert() {
      const { alert_level, wake_up_timestamp } = site.settings;
      return { level: alert_level, wake_up_timestamp };
    },
  },
  security: {
    device_discovery({ from, to }: Period) {
      return { count: discoveriesOf(world, site.id, from * 1000, to * 1000).length };
    },
  },
});

/** On most sites something joins the network every few days. */
export const deviceFields = (device: Device, { records, start, random }: World) => {
  const joining = random(`joining of ${device.id}`);
  if (device.importance === 'VITAL' || !joining.chance(0.04)) return {};
  const joined = start - joining.between(1, 72) * HOUR;
  // Nothing is found while the collector is away.
  const found = records.timeline.lastHeardOf({ id: device.agent_id }, joined);
  const first = Math.max(found, Date.parse(device.first_seen_on));
  return { first_seen_on: new Date(first).toISOString() };
};
