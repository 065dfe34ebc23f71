import { HOUR } from '../core/time';
import { roll } from '../timeline/roll';
import type { Timeline } from '../timeline/Timeline';
import type { Device } from './devices.records';

/** In an hour. */
const PINGS = 60;
const PINGS_AS_ONE_IS_LOST = 15;

/** How fast a device answered its collector, in milliseconds; null while it was away. */
export function delayOf(timeline: Timeline, device: Device, at: number) {
  const high = device.id % 20 === 0 ? 200 : 2 + ((device.id * 7) % 16);
  const median = timeline.valueOf(device, { name: 'delay', low: 1, high, rhythm: 'EVENING' }, at);
  if (median === null) return null;
  // Now and then something else keeps the line busy.
  const jam = roll(PINGS, device.id, Math.floor(at / HOUR)) ** 8;
  const usual = median * (0.9 + 0.2 * roll(HOUR, device.id, Math.floor(at / HOUR)));
  return {
    min: round(usual * 0.7),
    median: round(usual),
    max: round(usual * (1.3 + 2 * jam) + 2),
    sent: PINGS,
    lost: Math.floor(median / PINGS_AS_ONE_IS_LOST),
  };
}

const round = (value: number) => Math.round(value * 10) / 10;

/** One measurement an hour, the latest first; none while the device was away. */
export function delaysBetween(timeline: Timeline, device: Device, from: number, to: number) {
  const last = to - (to % HOUR);
  const count = Math.max(0, Math.floor((last - from) / HOUR) + 1);
  return Array.from({ length: count }, (_, index) => last - index * HOUR).flatMap((at) => {
    const delay = delayOf(timeline, device, at);
    return delay ? [{ timestamp: new Date(at).toISOString(), ...delay }] : [];
  });
}
