import { now } from '@/platform/dates';

interface Samples<Sample> {
  data: readonly Sample[];
  from: Date;
  /** Now unless told otherwise. */
  to?: Date | null | undefined;
  getTimestampSecFn: (sample: Sample) => number;
  getValueFn: (sample: Sample) => number | null;
}

/**
 * The times and values of a chart out of a list of samples in any order. Both ends of the period belong
 * to it, so that the chart shows the whole period where the samples don't fill it.
 */
export function createLabelsAndData<Sample>({
  data,
  from,
  to,
  getTimestampSecFn,
  getValueFn,
}: Samples<Sample>): { labels: number[]; data: (number | null)[] } {
  const samples = data.map((sample) => ({
    time: getTimestampSecFn(sample),
    value: getValueFn(sample),
  }));
  const measured = new Set(samples.map(({ time }) => time));
  const ends = [from, to ?? new Date(now())]
    .map((end) => Math.floor(end.getTime() / 1000))
    .filter((time) => !measured.has(time))
    .map((time) => ({ time, value: null }));
  const entries = [...ends, ...samples].sort((a, b) => a.time - b.time);
  return { labels: entries.map(({ time }) => time), data: entries.map(({ value }) => value) };
}
