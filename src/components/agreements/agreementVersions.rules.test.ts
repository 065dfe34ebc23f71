/*
 * Pins down when an accepted agreement is still enough, and when a region counts as having none in
 * force.
 */
import { expect, test } from 'vitest';
import { getCurrentVersions, hasAccepted } from './agreementVersions';

/**
 * Only the leading digits count, so the versions in force here are TC 10 and PP 3.
 */
const current = getCurrentVersions('eu', { eu: { tc_version: '10-2026', pp_version: '3-b' } });
const accepted = (version: string | number, creation_time = '2025-01-01T00:00:00Z') => ({
  type: 'TC' as const,
  version,
  creation_time,
});

// Compared as text, "9-2025" would come after "10-2026"; as numbers, 9 is below 10. The rows with
// two agreements show that the newest date decides, not the highest version or the place in the
// list.
test.each([
  ['the one in force', [accepted('10-2026')], true],
  ['an older one, of which the number has fewer digits', [accepted('9-2025')], false],
  ['an older one, told as a number', [accepted(9)], false],
  ['an older one first, the one in force later', [accepted('10'), accepted('9', '2020')], true],
  ['the one in force, then an older one again', [accepted('9', '2026'), accepted('10')], false],
  ['none', [], true],
])('whoever accepted %s', (_case, agreements, isEnough) => {
  // If the region had no versions, current would be undefined and match neither true nor false.
  expect(current && hasAccepted('TC', agreements, current)).toBe(isEnough);
});

test('a region without agreements has none in force', () => {
  expect(getCurrentVersions('moon', { eu: { tc_version: '1', pp_version: '1' } })).toBeUndefined();
  expect(getCurrentVersions('eu', { eu: { tc_version: '1' } })).toBeUndefined();
});
