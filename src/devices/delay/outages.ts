import type { Stretch } from '@/kit/chart/timeSeriesData';
import type { DelaySample, DeviceEvent } from '@/requests/devices/deviceMonitoringHandlers';
import type { Period } from './period';

const MINUTE = 60;
/** Minutes between two measurements of a device that was there. */
const LONGEST_PAUSE = 125;

export const secondsOf = (timestamp: string): number => Math.floor(Date.parse(timestamp) / 1000);

/** Two parts of one history, which may overlap; the latest event first. */
export function joinEvents(...parts: readonly (readonly DeviceEvent[])[]): DeviceEvent[] {
  const events = new Map(parts.flat().map((event) => [`${event.timestamp} ${event.event}`, event]));
  return [...events.values()].sort((a, b) => secondsOf(b.timestamp) - secondsOf(a.timestamp));
}

/**
 * When the device was away, the oldest first: as its history tells it, so that list and chart agree.
 * Where the history is silent, a long pause between two measurements tells it.
 */
export function findOutages(
  samples: readonly DelaySample[],
  events: readonly DeviceEvent[],
  { from, to }: Period,
): Stretch[] {
  const told = toldOutages(events, to);
  const isTold = (pause: Stretch) => told.some((one) => one.from < pause.to && one.to > pause.from);
  return [...told, ...findPauses(samples).filter((pause) => !isTold(pause))]
    .filter((one) => one.to > from && one.from < to)
    .map((one) => ({ from: Math.max(one.from, from), to: Math.min(one.to, to) }))
    .sort((a, b) => a.from - b.from);
}

function toldOutages(events: readonly DeviceEvent[], now: number): Stretch[] {
  const outages: Stretch[] = [];
  let end = now;
  for (const { event, timestamp } of events) {
    const time = secondsOf(timestamp);
    if (event === 'DOWN') outages.push({ from: time, to: end });
    // An outage may be told twice; it lasted only once.
    if (event === 'DOWN' || event === 'UP') end = time;
  }
  return outages;
}

/** Each from a minute after the measurement before to a minute before the one after. */
function findPauses(samples: readonly DelaySample[]): Stretch[] {
  return samples.slice(1).flatMap((sample, index) => {
    const before = secondsOf(sample.timestamp);
    const after = secondsOf((samples[index] as DelaySample).timestamp);
    const isLong = Math.floor((after - before) / MINUTE) > LONGEST_PAUSE;
    return isLong ? [{ from: before + MINUTE, to: after - MINUTE }] : [];
  });
}
