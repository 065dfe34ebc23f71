import type { Stretch } from '@/kit/chart/timeSeriesData';
import type { DelaySample } from '@/requests/devices/deviceMonitoringHandlers';
import { secondsOf } from './outages';
import type { Period } from './period';

export const delaySeries = ['avg_rtd', 'worst_rtd', 'best_rtd', 'loss'] as const;
export type DelaySeries = (typeof delaySeries)[number];

const measured = { avg_rtd: 'median', worst_rtd: 'max', best_rtd: 'min' } as const;

/** What a chart draws of a period: one row for each time, one value of each series for each row. */
export interface DelayRows extends Record<DelaySeries, (number | null)[]> {
  /** Unix seconds. */
  times: number[];
  /** What was measured. Missing at the ends of the period and of outages, where the lines end. */
  samples: (DelaySample | undefined)[];
}

export function delayRows(
  samples: readonly DelaySample[],
  outages: readonly Stretch[],
  { from, to }: Period,
): DelayRows {
  const ends = [from, to, ...outages.flatMap((outage) => [outage.from, outage.to])];
  const rows = new Map<number, DelaySample | undefined>(ends.map((time) => [time, undefined]));
  for (const sample of samples) {
    const time = secondsOf(sample.timestamp);
    if (time >= from && time <= to) rows.set(time, sample);
  }
  const times = [...rows.keys()].sort((a, b) => a - b);
  const inOrder = times.map((time) => rows.get(time));
  return {
    times,
    samples: inOrder,
    avg_rtd: inOrder.map((sample) => drawn(sample?.median)),
    worst_rtd: inOrder.map((sample) => drawn(sample?.max)),
    best_rtd: inOrder.map((sample) => drawn(sample?.min)),
    loss: inOrder.map(lossOf),
  };
}

/** Whole milliseconds; what is faster than one is drawn as one. */
const drawn = (value: number | string | null | undefined) =>
  value == null ? null : Math.max(1, Math.trunc(Number(value)));

function lossOf(sample: DelaySample | undefined): number | null {
  if (sample?.lost == null || !sample.sent) return null;
  return (sample.lost / sample.sent) * 100;
}

const NOTHING = 'N/A';

/** A measured value in words. */
export function delayText(sample: DelaySample, series: DelaySeries): string {
  if (series === 'loss') {
    const loss = lossOf(sample);
    return loss === null ? NOTHING : `${loss.toFixed(2)}%`;
  }
  const value = sample[measured[series]];
  if (value == null) return NOTHING;
  return `${series !== 'worst_rtd' && Number(value) < 1 ? '<1' : drawn(value)} ms`;
}
