import { HOUR } from '../core/time';
import type { Device } from '../devices/devices.records';
import type { Timeline } from './Timeline';

export interface NetworkEvent {
  event: string;
  timestamp: string;
  details?: object;
}

/** A site that is back by then was only disconnected. */
export const SITE_PATIENCE = 5 * 60_000;

export const eventAt = (event: string, at: number, details?: object): NetworkEvent => ({
  event,
  timestamp: new Date(at).toISOString(),
  ...(details && { details }),
});

/**
 * What else befell a device in the days before the service began: new addresses and conflicts. What
 * belongs together is told together, or not at all where the service could not know of it.
 */
export function networkEvents(timeline: Timeline, device: Device, start: number): NetworkEvent[] {
  const { id, hw_address, ip_addresses } = device;
  const [ip] = ip_addresses ?? [];
  const before = (hours: number) => start - hours * HOUR;
  const stories: NetworkEvent[][] = [];
  if (ip && id % 3 === 0) {
    const old = ip.replace(/\d+$/, String(200 + (id % 50)));
    const addresses = { ip_addresses: { new: [ip], old: [old] } };
    stories.push([eventAt('IP_CHANGE', before(20 + (id % 90)), addresses)]);
  }
  if (ip && id % 6 === 0) {
    const rivals = [{ mac: hw_address, id }, { mac: '3c:a6:f6:10:7b:02' }];
    const conflict = [{ ip, conflicting_devices: rivals }];
    stories.push([
      eventAt('IP_CONFLICT_DETECTION', before(24 + (id % 90)), conflict),
      eventAt('IP_CONFLICT_RESOLUTION', before(22 + (id % 90))),
    ]);
  }
  const couldKnow = ({ timestamp }: NetworkEvent) =>
    timeline.isHeard(device, Date.parse(timestamp));
  return stories.filter((story) => story.every(couldKnow)).flat();
}
