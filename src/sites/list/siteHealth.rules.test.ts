/*
 * Pins down which colour a health status and a number of problems give, and which badge goes with
 * it. The number matters only for ISSUES, and a missing status counts as offline.
 */
import { expect, it } from 'vitest';
import { healthStatusToColorMapping, statusColorToBadgeColorMapping } from './siteHealth';

it.each([
  ['HEALTHY', 3, 'online', 'neutral'],
  ['ISSUES', 3, 'favourites', 'favourite'],
  ['ISSUES', 0, 'online', 'neutral'],
  ['DOWN', 0, 'offline', 'negative'],
  [undefined, 0, 'offline', 'negative'],
])('a site that is %s with %i problems is %s', (status, count, color, badge) => {
  const shown = healthStatusToColorMapping(status, count);
  expect(shown).toBe(color);
  expect(statusColorToBadgeColorMapping[shown]).toBe(badge);
});
