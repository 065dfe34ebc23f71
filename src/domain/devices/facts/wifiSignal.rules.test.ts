/*
 * Checks the strength for plain figures, text with a unit and unreadable input, and that the
 * reported value comes back unchanged.
 */
import { expect, it } from 'vitest';
import { wifiSignalOf } from './wifiSignal';

it.each([
  [50, 'excellent'],
  [30, 'excellent'],
  ['29.5 dB', 'healthy'],
  [18, 'healthy'],
  [10, 'warning'],
  [5, 'empty'],
  [0, 'empty'],
  [-70, 'empty'],
  ['?', 'empty'],
  [undefined, 'empty'],
])('a signal of %s is %s', (rssi, strength) => {
  expect(wifiSignalOf(rssi)).toEqual({ rssi, rssiClass: `tvx-rssi-${strength}` });
});
