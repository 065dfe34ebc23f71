/*
 * Checks the wording of `offlineSpan` on both sides of its limit of 45 seconds.
 */
import { expect, it } from 'vitest';
import { now } from '@/platform/dates';
import { offlineSpan } from './offlineSpan';

// Both zone abbreviations are accepted, because summer time depends on the day of the run.
it.each([
  [20, /^just now\.$/],
  [60, /^for 1 min, since /],
  [3 * 3600, /^for 3 hrs, since .+ \((CET|CEST)\)\.$/],
])('a site that went away %i seconds ago', (seconds, words) => {
  expect(offlineSpan(now() - seconds * 1000, 'Europe/Rome')).toMatch(words);
});
