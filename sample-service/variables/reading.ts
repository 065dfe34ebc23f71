import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import type { Measure } from '../timeline/measures';

type Value = string | number | boolean;
/** What is read on a device: always the same, or another value from time to time. */
export type Reading = Value | ((at: number) => Value);
/** Readings by the parts of their path. */
export interface Readings {
  [name: string]: Reading | Readings;
}

/** Follows what is measured on the device. */
export type Follow = (measure: Measure) => (at: number) => number;

/** What a `*.readings.ts` file exports as `readings`: values that its area reads on devices. */
export interface AreaReadings {
  of(device: Device, follow: Follow, world: World): Readings;
  /** How long they have been readable, in milliseconds; without it they always were. */
  readableFor?(device: Device, path: string, now: number): number;
}

/** Milliseconds. */
export const READ_EVERY = 5 * 60_000;

export const GIB = 1024 ** 3;

export const listed = (rows: readonly Readings[]): Readings =>
  Object.fromEntries(rows.map((row, place) => [String(place), row]));

/** Each reading with its whole path. */
export function flatten(readings: Readings, path = ''): [path: string, reading: Reading][] {
  return Object.entries(readings).flatMap(([name, one]) =>
    typeof one === 'object' ? flatten(one, `${path}${name}/`) : [[path + name, one] as const],
  ) as [string, Reading][];
}
