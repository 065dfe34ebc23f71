/*
 * Writes a value with its unit by looking up a formatter for that unit; the formatters scale sizes
 * and bit rates, split durations into words or add a degree sign. A unit without a formatter is
 * put behind the value as it stands.
 */
import { humanFileBitRate, humanFileSize } from './humanFileSize';
import { isNumeric } from './isNumeric';
import { scaleToClosestTime } from './scaleToClosestTime';

type Formatter = (value: number | string) => string;

const asDegrees =
  (unit: string): Formatter =>
  (value) =>
    `${value} °${unit}`;
const asSize: Formatter = (value) => String(humanFileSize(value));
const asSizePerSecond: Formatter = (value) => `${humanFileSize(value)}/s`;
const asBits: Formatter = (value) => String(humanFileBitRate(value));
const asBitRate: Formatter = (value) => `${humanFileBitRate(value, 2, true)}/s`;

/**
 * Keys must match exactly: "seconds" is split into words, "Seconds" is not. A `Map` has no
 * inherited keys, so a unit named "constructor" finds nothing.
 */
const formatters = new Map<string, Formatter>([
  ['F', asDegrees('F')],
  ['C', asDegrees('C')],
  ['bytes', asSize],
  ['byte', asSize],
  ['B', asSize],
  ['Bytes', asSize],
  ['byte/s', asSizePerSecond],
  ['B/s', asSizePerSecond],
  ['b', asBits],
  ['bit', asBits],
  ['b/s', asBitRate],
  ['bit/s', asBitRate],
  ['second', scaleToClosestTime],
  ['Second', scaleToClosestTime],
  ['seconds', scaleToClosestTime],
]);

/** A monitored value with its unit, as people and exported tables read it. */
export function unitParser(value: unknown, unit?: string | null): string {
  // Without a unit or a number the value is written alone: "-" in "B" stays "-", and null or
  // undefined gives an empty text.
  if (!unit || !isNumeric(value)) return String(value ?? '');
  return formatters.get(unit)?.(value) ?? `${value} ${unit}`;
}
