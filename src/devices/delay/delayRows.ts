import type { Stretch } from '@/kit/chart/timeSeriesData';
import type { DelaySample } from '@/requests/devices/deviceMonitoringHandlers';
import { secondsOf } from './outages';
import { DAY, isBeyondMonth, type Period } from './period';
import { samplesByDay } from './samplesByDay';

export const delaySeries = ['avg_rtd', 'worst_rtd', 'best_rtd', 'loss'] as const;
export type DelaySeries = (typeof delaySeries)[number];

const measured = { avg_rtd: 'median', worst_rtd: 'max', best_rtd: 'min' } as const;

/** What a chart draws of a period: one row for each time, one value of each series for each row. */
export interface DelayRows extends Record<DelaySeries, (number | null)[]> {
  /** Unix seconds. */
  times: number[];
  /**
   * What was measured, of long periods day by day. Missing at the ends of the period and of outages,
   * where the lines end.
   */
  samples: (DelaySample | undefined)[];
}

export function delayRows(
  measurements: readonly DelaySample[],
  outages: readonly Stretch[],
  period: Period,
): DelayRows {
  const { from, to } = period;
  const isByDay = isBeyondMonth(period);
  const samples = isByDay ? samplesByDay(measurements) : measurements;
  const breaks = isByDay ? outages.filter((outage) => outage.to - outage.from > DAY) : outages;
  const ends = [from, to, ...breaks.flatMap((outage) => [outage.from, outage.to])];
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
