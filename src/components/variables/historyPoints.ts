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

/**
 * The same as a line: each value holds until the next one, and the last one until the end. It stands once
 * more right before it changes, so that nobody reads what lies between two values.
 */
export function heldPoints(points: readonly HistoryPoint[], end: number): HistoryPoint[] {
  const inOrder = points.toSorted((a, b) => timeOf(a) - timeOf(b));
  return inOrder.flatMap((point, place) => {
    const next = inOrder[place + 1];
    const until = next ? timeOf(next) - 1000 : end;
    const isHeld = until > timeOf(point) && String(point.value) !== String(next?.value);
    return isHeld ? [point, { ...point, timestamp: new Date(until).toISOString() }] : [point];
  });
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
