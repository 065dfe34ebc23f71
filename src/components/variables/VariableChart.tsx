/*
 * Turns history points into a line in which each value holds until the next one, and draws it from
 * the given start until now.
 */
import { useMemo } from 'react';
import { createLabelsAndData } from '@/kit/chart/createLabelsAndData';
import { TimeSeries } from '@/kit/chart/TimeSeries';
import { isNumeric } from '@/kit/values/isNumeric';
import { now } from '@/platform/dates';
import type { Zone } from '@/platform/timeZones';
import type { HistoryPoint } from '@/requests/variables/variableRequests';
import { heldPoints } from './historyPoints';

interface VariableChartProps {
  label: string;
  /** Milliseconds. */
  from: number;
  points: readonly HistoryPoint[];
  unit: string | null | undefined;
  timezone: Zone;
}

export function VariableChart({ label, from, points, unit, timezone }: VariableChartProps) {
  const { labels, data } = useMemo(() => {
    // Read inside the memo, so the right end of the chart stays put across renders and moves only
    // with new points or another start.
    const to = now();
    return createLabelsAndData({
      data: heldPoints(points, from, to),
      from: new Date(from),
      to: new Date(to),
      // Timestamps are cut to whole seconds: 90,500 milliseconds become 90.
      getTimestampSecFn: ({ timestamp }) => Math.floor(Date.parse(timestamp) / 1000),
      // Texts among the numbers become null, where `Number` alone could give NaN.
      getValueFn: ({ value }) => (isNumeric(value) ? Number(value) : null),
    });
  }, [from, points]);
  return (
    <TimeSeries
      aria-label={label}
      height={320}
      timezone={timezone}
      unitOfMeasure={unit ? { y: unit } : undefined}
      data={{ labels, datasets: [{ label, data, hasBreaks: true }] }}
    />
  );
}
