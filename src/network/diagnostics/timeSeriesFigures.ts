interface Point {
  /** Seconds since 1970. */
  time: number;
  value: number | string;
}

/** Both ends in milliseconds and included. A test without a result counts 0, and is no measurement. */
export function calculateTimeSeriesAverage(
  series: readonly Point[],
  from: number,
  to: number,
): string | 0 {
  const first = Math.round(from / 1000);
  const last = Math.round(to / 1000);
  const values = series
    .filter(({ time }) => time >= first && time <= last)
    .map(({ value }) => Number(value))
    .filter((value) => value !== 0);
  if (values.length === 0) return 0;
  return (values.reduce((sum, value) => sum + value, 0) / values.length).toFixed(2);
}

export const calculateTimeSeriesMax = (series: readonly Point[]): number =>
  series.reduce((most, { value }) => Math.max(most, Number(value)), Number.NEGATIVE_INFINITY);
