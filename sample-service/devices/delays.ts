import type { Timeline } from '../timeline/Timeline';
import type { Device } from './devices.records';

const PINGS = 20;
const PINGS_AS_ONE_IS_LOST = 45;
const SLOW = { every: 20, high: 200 };

/** How fast a device answered its collector, in milliseconds; null while it was away. */
export function delayOf(timeline: Timeline, device: Device, at: number) {
  const high = device.id % SLOW.every === 0 ? SLOW.high : 12;
  const median = timeline.valueOf(device, { name: 'delay', low: 1, high, rhythm: 'EVENING' }, at);
  if (median === null) return null;
  const worst = timeline.valueOf(device, { name: 'delay at worst', low: 1, high: 12 }, at) ?? 0;
  return {
    min: Math.max(1, median * 0.7),
    median,
    max: median + worst,
    sent: PINGS,
    lost: Math.floor(median / PINGS_AS_ONE_IS_LOST),
  };
}
