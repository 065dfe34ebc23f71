import { toMegabits } from '@/alerts/site/speeds';
import { createLabelsAndData } from '@/kit/chart/createLabelsAndData';
import type { PingHistory, Series, SpeedHistory } from '../../diagnostics/diagnosticsHandler';
import { calculateTimeSeriesAverage } from '../../diagnostics/timeSeriesFigures';

/** Unix seconds. */
export interface Period {
  from: number;
  to: number;
}

type Points = Series<number>['series'];

const DAY = 86_400;
const QUARTER = DAY / 4;
const MEGABIT = 1_000_000;

/** Whether points that were read before reach, within 6 hours, from one end of a period to the other. */
export function coversPeriod(points: Points, { from, to }: Period): boolean {
  const first = points.findIndex(({ time }) => time < from + QUARTER);
  return first >= 0 && points.slice(first + 1).some(({ time }) => time > to - QUARTER);
}

/** A test of this visit, in bits per second. */
export interface MeasuredSpeed {
  time: number;
  download: number;
  upload: number;
  server: string | undefined;
}

/** The service may take a while until its history knows the latest tests. */
export function withMeasured(
  { speedtest: { download, upload, server } }: SpeedHistory,
  measured: readonly MeasuredSpeed[],
): SpeedHistory {
  const known = timesOf(download, upload);
  const last = known.at(-1) ?? 0;
  const tests = measured.filter(({ time }) => time > last);
  const add = <Value>(series: Series<Value>['series'], read: (test: MeasuredSpeed) => Value) => ({
    series: [...series, ...tests.map((test) => ({ time: test.time, value: read(test) }))],
  });
  const serverAt = valuesByTime(server);
  const servers = known.map((time) => ({ time, value: serverAt.get(time) ?? null }));
  return {
    speedtest: {
      download: add(download.series, (test) => test.download),
      upload: add(upload.series, (test) => test.upload),
      server: add(servers, (test) => test.server ?? null),
    },
  };
}

const timesOf = (...all: Series<number>[]): number[] => {
  const times = all.flatMap(({ series }) => series.map(({ time }) => time));
  return [...new Set(times)].sort((a, b) => a - b);
};

/** A series may lack a point that the others have, or all of them. */
const valuesByTime = <Value>(series: Series<Value> | null | undefined) =>
  new Map(series?.series.map(({ time, value }) => [time, value]));

export interface SpeedRows {
  times: number[];
  /** Mbps; null where nothing was measured, which breaks the line. */
  download: (number | null)[];
  upload: (number | null)[];
  /** Empty at the ends of the lines, which are no tests. */
  servers: string[];
}

/** The tests of a period, up to its end. Where they begin later, the lines start at zero. */
export function speedRows({ speedtest }: SpeedHistory, period: Period): SpeedRows {
  const { download, upload, server } = speedtest;
  const serverAt = valuesByTime(server);
  const speedsAt = [download, upload].map(valuesByTime);
  const tests = timesOf(download, upload).flatMap((time) => {
    if (!isWithin(time, period)) return [];
    // Some collectors send their figures as texts.
    const measured = speedsAt.map((at) => (at.has(time) ? Number(at.get(time)) : null));
    // A test that has failed in one direction is none.
    const isWhole = measured.every((bits) => bits === null || Boolean(bits));
    const speeds = measured.map((bits) => (isWhole && bits !== null ? inMegabits(bits) : null));
    return { time, speeds, server: serverAt.get(time) || '-' };
  });
  const first = tests[0]?.time;
  if (first !== undefined && Math.round((first - period.from) / DAY) > 0) {
    const zero = { speeds: [0, 0], server: '' };
    tests.unshift({ ...zero, time: period.from }, { ...zero, time: first - 1 });
  }
  if (first !== undefined) {
    tests.push({ time: period.to, speeds: [null, null], server: '' });
  }
  return {
    times: tests.map(({ time }) => time),
    download: tests.map(({ speeds }) => speeds[0] ?? null),
    upload: tests.map(({ speeds }) => speeds[1] ?? null),
    servers: tests.map((test) => test.server),
  };
}

/** They run over the whole period; empty where nothing was measured. */
export function pingRows({ mtr }: PingHistory, period: Period) {
  const points = mtr.ping_average.series.filter(({ time }) => isWithin(time, period));
  if (points.length === 0) return { times: [], pings: [] };
  const { labels, data } = createLabelsAndData({
    data: points,
    from: new Date(period.from * 1000),
    to: new Date(period.to * 1000),
    getTimestampSecFn: ({ time }) => time,
    getValueFn: ({ value }) => (Number(value) ? Math.round(value * 100) / 100 : null),
  });
  return { times: labels, pings: data };
}

const isWithin = (time: number, { from, to }: Period) => time > from && time < to;
const inMegabits = (bits: number) => Math.round(bits / (MEGABIT / 100)) / 100;

/** An average with one decimal; "--" when nothing was measured. */
export function averageText(points: Points, { from, to }: Period, unit: 'Mbps' | 'ms'): string {
  const average = Number(calculateTimeSeriesAverage(points, from * 1000, to * 1000));
  const shown = unit === 'Mbps' ? toMegabits(average) : Math.round(average * 10) / 10;
  return shown === 0 ? '--' : `${shown.toFixed(1)} ${unit}`;
}
