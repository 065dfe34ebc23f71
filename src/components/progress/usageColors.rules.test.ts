/*
 * Checks `usageColors` against worked values, with scales in three notations.
 */
import { expect, it } from 'vitest';
import { usageColors } from './usageColors';

const scales = {
  startGradientTop: 'rgb(0, 200, 10)',
  endGradientTop: 'rgb(99, 101, 10)',
  startGradientBottom: '10 20 30',
  endGradientBottom: 'rgba(208, 20, 30, 0.5)',
};

it.each([
  [0, '0, 200, 10', '10, 20, 30'],
  [1, '0, 200, 10', '10, 20, 30'],
  [20, '19, 181, 10', '48, 20, 30'],
  [100, '99, 101, 10', '208, 20, 30'],
  [150, '99, 101, 10', '208, 20, 30'],
])('moves both colours of a bar with the usage: %i', (usage, top, bottom) => {
  // Usage 20 is step 19 of 99: 200 falls by 19 to 181, and 10 rises by 38 to 48.
  expect(usageColors(usage, scales)).toEqual({ top, bottom });
});
