import type { Timeline } from '../timeline/Timeline';
import type { Device } from './devices.records';

const PINGS = 20;
const PINGS_AS_ONE_IS_LOST = 45;

/** How fast a device answered its collector, in milliseconds; null while it was away. */
export function delayOf(timeline: Timeline, device: Device, at: number) {
  const high = device.id % 20 === 0 ? 200 : 2 + ((device.id * 7) % 16);
  const median = timeline.valueOf(device, { name: 'delay', low: 1, high, rhythm: 'EVENING' }, at);
  if (median === null) return null;
  return {
    min: Math.max(1, median * 0.7),
    median,
    max: median * 1.6 + 2,
    sent: PINGS,
    lost: Math.floor(median / PINGS_AS_ONE_IS_LOST),
  };
}
