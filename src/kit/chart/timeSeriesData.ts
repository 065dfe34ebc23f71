import type { Zone } from '@/platform/timeZones';
import type { ColorName } from '../colors';
import { unitParser } from '../values/unitParser';

/** Values over time. Times are Unix seconds, ascending; every dataset has one value for each. */
export interface TimeSeriesData {
  labels: readonly number[];
  datasets: readonly Dataset[];
  /** More about each time, for who points at it. */
  notes?: readonly (string | undefined)[] | undefined;
}

export interface Dataset {
  label: string;
  /** Null where nothing was measured. */
  data: readonly (number | null)[];
  /** Its value axis, the first one unless told otherwise. */
  yAxisID?: string | undefined;
  type?: 'line' | 'bar' | undefined;
  color?: ColorName | undefined;
  /** Pixels of the line. */
  width?: number | undefined;
  isDashed?: boolean | undefined;
  /** The line ends where values are missing, instead of running across. */
  hasBreaks?: boolean | undefined;
  /** The label of the dataset below, down to which the area is tinted. */
  areaDownTo?: string | undefined;
  /** Switched off for now. The others keep their place, and the zoom stays. */
  isHidden?: boolean | undefined;
}

export interface ValueAxis {
  id: string;
  /** The title beside it. */
  name?: string | undefined;
  /** Stands below the other values, on the same time axis, instead of at the right. */
  isBelow?: boolean | undefined;
  /**
   * Values that are in sight in any case, such as 0 or a limit. With them a percentage doesn't reach up
   * to 100 either.
   */
  covers?: readonly number[] | undefined;
  /** Where it ends, given the highest value in sight; else at a round value some way above. */
  endsAt?: ((highest: number) => number) | undefined;
}

/** A tinted stretch of time, such as an outage. */
export interface Stretch {
  from: number;
  to: number;
  color?: ColorName | undefined;
}

/** A dashed line across, such as the value from which on somebody is alerted. */
export interface Limit {
  value: number;
  label?: string | undefined;
  yAxisID?: string | undefined;
  /** The label of the dataset that changes its colour above the line. */
  warns?: string | undefined;
}

export interface TimeSeriesOptions {
  yAxes?: readonly ValueAxis[] | undefined;
  /** The title of the time axis. */
  xAxis?: string | undefined;
  /** The unit of each value axis by its id; "%" makes an axis from 0 to 100. */
  unitOfMeasure?: Readonly<Record<string, string>> | undefined;
  unitParser?: ((value: number, unit: string | undefined) => string) | undefined;
  /** How the times below the chart are written; else as the shown period needs it. */
  dateFormat?: string | undefined;
  /** The zone of all times; without one, this device's own. */
  timezone?: Zone;
}

export const firstAxis: ValueAxis = { id: 'y' };

type Values = ArrayLike<number | null | undefined>;

/** How many times are told of: a last one without any value only says where the chart ends. */
export function countTold(times: ArrayLike<number>, values: readonly Values[]): number {
  const last = times.length - 1;
  return last > 0 && values.every((one) => one[last] == null) ? last : times.length;
}

/** A value with its unit, or a dash where there is none. */
export function valueText(
  { data, yAxisID = firstAxis.id }: Dataset,
  index: number,
  { unitOfMeasure, unitParser: parse = unitParser }: TimeSeriesOptions,
): string {
  const value = data[index];
  return value == null ? '-' : parse(value, unitOfMeasure?.[yAxisID]);
}
