import type { HistoryPoint } from '@/requests/variables/variableRequests';

const timeOf = ({ timestamp }: HistoryPoint): number => Date.parse(timestamp);

/** What a value has been, the latest first, each with the time from which on it was so. */
export function changesAmong(points: readonly HistoryPoint[]): HistoryPoint[] {
  return (
    points
      .toSorted((a, b) => timeOf(a) - timeOf(b))
      // The service writes numbers as texts, a screen may have read them.
      .filter(
        ({ value }, place, all) => place === 0 || String(value) !== String(all[place - 1]?.value),
      )
      .reverse()
  );
}

/** The value on the screen may be newer than what was kept, or the only one that there is. */
export function withLatest(
  points: readonly HistoryPoint[],
  value: HistoryPoint['value'] | undefined,
  timestamp: string | undefined,
): readonly HistoryPoint[] {
  if (value == null || value === '' || !timestamp) return points;
  const latest = { value, timestamp };
  return points.some((point) => timeOf(point) >= timeOf(latest)) ? points : [...points, latest];
}
