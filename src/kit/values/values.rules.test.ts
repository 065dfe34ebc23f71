/*
 * Pins down how values, units, durations, booleans and column widths are turned into what a table
 * shows, mostly as rows of input and expected result. Many rows sit at the edge of a rule, where
 * rounding, spelling or a limit decides.
 */
import { expect, it } from 'vitest';
import { adaptColumnsWidth } from './adaptColumnsWidth';
import { convertBoolean } from './convertBoolean';
import { humanFileBitRate, humanFileSize } from './humanFileSize';
import { scaleToClosestTime } from './scaleToClosestTime';
import { unitParser } from './unitParser';
import { getUnitScale, sanitizeScalableUnit } from './unitScales';
import { withUnit } from './withUnit';

// The step is chosen by the whole part, but the value itself is rounded: 1023.7 counts as 1023 and
// stays in bytes, then rounds to 1024 B. Above the last unit the figure just grows, so 3 * 1024 **
// 5 is 3072.00 TiB.
it.each([
  [0, '0 B'],
  [1.9, '1 B'],
  [2, '2 B'],
  [1023, '1023 B'],
  [1023.7, '1024 B'],
  [1024, '1.00 KiB'],
  ['2048', '2.00 KiB'],
  [1536, '1.50 KiB'],
  [1024 ** 2, '1.00 MiB'],
  [3 * 1024 ** 5, '3072.00 TiB'],
  ['-', '-'],
  ['', ''],
  [undefined, undefined],
  [null, null],
])('writes a size of %s as %s', (value, expected) => {
  expect(humanFileSize(value)).toBe(expected);
});

it('rounds bit rates as their callers ask', () => {
  expect(humanFileBitRate(999)).toBe('999 b');
  // 1500 / 1000 is 1.5, which rounds to 2 without decimals; with two and trimming, "1.50" becomes
  // 1.5.
  expect(humanFileBitRate(1500)).toBe('2 Kb');
  expect(humanFileBitRate(1500, 2, true)).toBe('1.5 Kb');
});

it.each([
  [21.5, 'C', '21.5 °C'],
  [2048, 'Bytes', '2.00 KiB'],
  [2048, 'B/s', '2.00 KiB/s'],
  [1500, 'bit', '2 Kb'],
  [1_500_000, 'b/s', '1.5 Mb/s'],
  [2_000_000, 'bit/s', '2 Mb/s'],
  [3661, 'seconds', '1 Hour, 1 Minute'],
  [5, 'ms', '5 ms'],
  [5, 'Seconds', '5 Seconds'],
  [5, 'constructor', '5 constructor'],
  [5, '', '5'],
  ['5', undefined, '5'],
  ['-', 'B', '-'],
  [undefined, 'B', ''],
])('writes %s in "%s" as %s', (value, unit, expected) => {
  expect(unitParser(value, unit)).toBe(expected);
});

// Unlike `unitParser`, this scales nothing and puts % directly behind the figure.
it.each([
  ['80', '%', '80%'],
  ['26', 'C', '26 °C'],
  ['5', 'ms', '5 ms'],
  ['5', null, '5'],
])('a condition names %s in "%s" as %s', (value, unit, expected) => {
  expect(withUnit(value, unit)).toBe(expected);
});

// 90,061 is 86,400 + 3600 + 60 + 1; the last second is dropped because larger parts exist.
it.each([
  [0, '0 Second'],
  [1, '1 Second'],
  [59.9, '59 Seconds'],
  [90_061, '1 Day, 1 Hour, 1 Minute'],
  [31_536_000 + 2 * 2_628_000, '1 Year, 2 Months'],
])('writes a duration of %s seconds as %s', (seconds, expected) => {
  expect(scaleToClosestTime(seconds)).toBe(expected);
});

// `Object('false')` is a boxed text. As an object it would count as true, so its text has to be
// read.
it.each([
  ['TRUE', 'True'],
  ['yes', 'False'],
  ['', 'False'],
  [1, 'True'],
  [0, 'False'],
  [null, 'False'],
  [Object('false'), 'False'],
])('reads %j as %s', (value, expected) => {
  expect(convertBoolean(value)).toBe(expected);
});

// 414 is the last width that counts as a phone's; three columns get the same widths on any screen.
it.each([
  [3, 375, 130, 400],
  [2, 414, 200, 200],
  [2, 415, 295, 295],
])('gives %i columns on %i px their width', (count, screenWidth, width, maxWidth) => {
  expect(adaptColumnsWidth(count, screenWidth)).toEqual({ width, maxWidth });
});

// Scales are found by the exact unit a value comes in, so "KiB", which is only a choice within
// one, finds none.
it.each([
  ['Bytes', 'B KiB MiB GiB TiB'],
  ['byte/s', 'B/s KiB/s MiB/s GiB/s TiB/s'],
  ['bit/s', 'b/s Kb/s Mb/s Gb/s Tb/s'],
  ['KiB', undefined],
  ['bytes', undefined],
  [undefined, undefined],
])('offers the units of a value in %s', (unit, expected) => {
  expect(
    getUnitScale(unit)
      ?.map(({ value }) => value)
      .join(' '),
  ).toBe(expected);
});

// The reverse holds here: "Bytes" leads to a scale but is not one of its units, so it becomes
// null.
it('stores only units that can be chosen', () => {
  expect(['KiB', 'Tb/s', '%', 'Bytes', undefined].map(sanitizeScalableUnit)).toEqual([
    'KiB',
    'Tb/s',
    null,
    null,
    null,
  ]);
});
