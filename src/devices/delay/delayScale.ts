import type { RoundTripDelay } from '@/domain/devices/facts/roundTripDelay';

/** Percent of lost pings from which on the loss tells more than the delay. */
const PACKET_LOSS_THRESHOLD = 15;
/** Milliseconds at the right end. */
const END = 650;

type Value = number | undefined;

/** A place on the scale, which is logarithmic: most devices answer within a few milliseconds. */
const placeOf = (delay: Value): Value =>
  delay === undefined
    ? undefined
    : Math.min(100, Math.trunc((100 * Math.log10(Math.max(delay, 1))) / Math.log10(END)));

function classOf(delay: Value): 'tvx-ok-value' | 'tvx-avg-value' | 'tvx-ko-value' {
  if (delay === undefined || delay > 100) return 'tvx-ko-value';
  return delay > 50 ? 'tvx-avg-value' : 'tvx-ok-value';
}

/** Where an axis ends whose highest delay this is: most devices answer within a few milliseconds. */
export const delayAxisEnd = (highest: number): number => (highest <= 2 ? highest : highest + 1);

const written = (delay: number) => (delay < 1 ? '<1' : String(delay));

/** What is usual for the device; nothing as long as too little is known. */
export function usualRange({ avg_min: min, avg_median: median, avg_max: max }: RoundTripDelay) {
  if (min === undefined || median === undefined || max === undefined) return undefined;
  const [start = 0, middle = 0, end = 0] = [min, median, max].map(placeOf);
  const left = Math.min(middle - start, 100);
  return {
    start,
    left,
    // A range whose median is its lower end still shows a stub.
    right: Math.min(Math.max(end - middle, left === 0 ? 2 : 0), 100),
    middle: start + (end - start) / 2,
    label: max <= 1 ? '~1ms' : `${written(min)}ms - ${max}ms`,
    style: classOf(median),
  };
}

/** What the latest pings say, beside what is usual. */
export function latestPing(rtd: RoundTripDelay, isOnline: boolean, isScanned: boolean) {
  const { latest_median: median, latest_lost_percent: lost = 0 } = rtd;
  const isKnown = isOnline && median !== undefined;
  const isAllLost = isOnline && isScanned && median === undefined && rtd.avg_median !== undefined;
  const ping = {
    place: placeOf(median),
    value: isKnown ? `${written(median)}ms` : 'N/A',
    isDisabled: !isKnown && !isAllLost,
    style: classOf(median),
    label: 'Latest Ping RTD',
    notice: '',
  };
  if (!isOnline || !isScanned) return ping;
  if (isAllLost) return { ...ping, label: `${ping.label} - `, notice: '100% packet loss' };
  if (lost > PACKET_LOSS_THRESHOLD) {
    return { ...ping, label: `${ping.label} - `, notice: `${lost}% packet loss` };
  }
  return { ...ping, label: ping.label + comparison(ping.place, rtd) };
}

function comparison(place: Value, { avg_min, avg_max }: RoundTripDelay): string {
  const [start, end] = [placeOf(avg_min), placeOf(avg_max)];
  if (place === undefined || start === undefined || end === undefined || place < start) return '';
  return place > end ? ' - out of usual range' : ' - in range';
}
