/*
 * Follows one snooze past its end by moving the clock, without calling setAlertLevel again.
 */
import { expect, it } from 'vitest';
import { setAlertLevel } from './alertLevel';
import type { SiteSettings } from './sites.records';

it('a snooze ends by itself', () => {
  const settings = { alert_level: 'ALL', wake_up_timestamp: null } as SiteSettings;
  let now = 1_000_000;
  setAlertLevel(settings, 'NONE', 1060, () => now);
  // The spread reads the getters now, and leaves out quietUntil, which is not enumerable.
  expect({ ...settings }).toEqual({ alert_level: 'NONE', wake_up_timestamp: 1060 });
  now = 1_060_000;
  expect({ ...settings }).toEqual({ alert_level: 'ALL', wake_up_timestamp: null });
});
