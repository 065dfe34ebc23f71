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
 * The same as a line over a period, both ends in milliseconds: each value holds until the next one, and
 * the last one until the end. It stands once more right before it changes, so that nobody reads what lies
 * between two values. What was so before the period begins with it.
 */
export function heldPoints(
  points: readonly HistoryPoint[],
  from: number,
  to: number,
): HistoryPoint[] {
  const inOrder = points.toSorted((a, b) => timeOf(a) - timeOf(b));
  const first = inOrder.findLastIndex((point) => timeOf(point) < from);
  const shown = inOrder.slice(Math.max(first, 0));
  const at = (point: HistoryPoint, time: number) => ({
    ...point,
    timestamp: new Date(time).toISOString(),
  });
  return shown.flatMap((point, place) => {
    const next = shown[place + 1];
    const start = timeOf(point) < from ? at(point, from) : point;
    const until = next ? timeOf(next) - 1000 : to;
    const isHeld = until > timeOf(start) && String(point.value) !== String(next?.value);
    return isHeld ? [start, at(point, until)] : [start];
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
