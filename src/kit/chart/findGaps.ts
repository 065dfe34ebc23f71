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

/** The values that no line leads to, which would not be seen without a point. */
export function findLoneValues(values: readonly (number | null)[], hasBreaks: boolean): number[] {
  const isMeasured = (value: number | null | undefined) => value != null;
  if (hasBreaks) {
    return [...values.keys()].filter(
      (index) =>
        isMeasured(values[index]) &&
        !isMeasured(values[index - 1]) &&
        !isMeasured(values[index + 1]),
    );
  }
  const first = values.findIndex(isMeasured);
  return first >= 0 && first === values.findLastIndex(isMeasured) ? [first] : [];
}
