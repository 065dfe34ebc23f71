import type { Stretch } from './timeSeriesData';

/** The stretches without a value, each from the value before to the value after. */
export function findGaps(times: readonly number[], values: readonly (number | null)[]): Stretch[] {
  const gaps: Stretch[] = [];
  const last = times.length - 1;
  for (let index = 0; index <= last; index++) {
    if (values[index] != null) continue;
    const start = Math.max(index - 1, 0);
    while (index < last && values[index + 1] == null) index++;
    gaps.push({ from: times[start] as number, to: times[Math.min(index + 1, last)] as number });
  }
  return gaps;
}

/** A line over less of the chart can't be seen. */
const SHORTEST = 1 / 500;

/** The values that would not be seen without a point: the ends of lines that are too short, or none. */
export function findLoneValues(
  times: readonly number[],
  values: readonly (number | null)[],
  hasBreaks: boolean,
): number[] {
  const shortest = ((times.at(-1) ?? 0) - (times[0] ?? 0)) * SHORTEST;
  const last = values.findLastIndex((value) => value != null);
  const lone: number[] = [];
  let start: number | undefined;
  values.forEach((value, index) => {
    const time = times[index] ?? 0;
    if (value != null) start ??= time;
    const isEnd = value != null && (hasBreaks ? values[index + 1] == null : index === last);
    if (!isEnd || start === undefined) return;
    if (time - start <= shortest) lone.push(index);
    start = undefined;
  });
  return lone;
}
