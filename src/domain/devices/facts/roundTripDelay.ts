/*
 * Lays a fresh measurement over the known delays of a device and judges by the timestamp whether a
 * measurement is recent. The known delays are copied, not changed.
 */
import { now, ONE_DAY } from '@/platform/dates';
import type { RoundTripDelayRecord } from '@/requests/devices/deviceMonitoringHandlers';

const SEVEN_DAYS = 7 * ONE_DAY;

/** How long the device takes to answer, from the last measurement; milliseconds. */
export interface RoundTripDelay {
  latest_median?: number;
  latest_sent?: number;
  latest_lost?: number;
  latest_lost_percent?: number;
  avg_min?: number;
  avg_max?: number;
  avg_median?: number;
  timestamp?: string | number;
}

/**
 * These are cut to whole numbers; avg_median is not among them because it keeps its fraction.
 */
const WHOLE = ['latest_median', 'latest_sent', 'latest_lost', 'avg_min', 'avg_max'] as const;

export function isRecent({ timestamp }: RoundTripDelayRecord, at = now()): boolean {
  // An unreadable date gives NaN, and since no comparison with NaN holds, it counts as not recent.
  return Boolean(timestamp) && at - new Date(timestamp ?? 0).getTime() < SEVEN_DAYS;
}

export function mergeDelay(
  known: RoundTripDelay | undefined,
  record: RoundTripDelayRecord,
): RoundTripDelay {
  const merged: RoundTripDelay = { ...known };
  for (const field of WHOLE) {
    const value = record[field];
    if (value !== null && value !== undefined) merged[field] = Math.trunc(Number(value));
  }
  if (record.avg_median !== null && record.avg_median !== undefined) {
    merged.avg_median = Number(record.avg_median);
  }
  const { latest_sent, latest_lost } = merged;
  // Both counts come from the merged result, so one that the record leaves out is taken from
  // before. With nothing sent there is no division.
  if (latest_sent && latest_lost !== undefined) {
    merged.latest_lost_percent = Math.trunc((latest_lost / latest_sent) * 100);
  }
  if (record.timestamp) merged.timestamp = record.timestamp;
  return merged;
}
