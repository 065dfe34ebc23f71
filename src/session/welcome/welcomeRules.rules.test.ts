/*
 * Checks two plain functions behind the welcome screen, row by row: how long the sign-in waits,
 * and which logo belongs to a collector.
 */
import { expect, test } from 'vitest';
import { getPlatformLogoName } from './platformLogo';
import { signInDelay } from './signInDelay';

test.each([
  ['a browser', { isNative: false, isRetry: false, from: '' }, 0],
  ['a phone that shows the product first', { isNative: true, isRetry: false, from: '' }, undefined],
  ['a phone after a sign-out', { isNative: true, isRetry: false, from: 'app.overview' }, 500],
  ['a phone that did not reach the service', { isNative: true, isRetry: true, from: '' }, 0],
])('on %s the sign-in opens after %o: %s', (_case, arrival, delay) => {
  expect(signInDelay(arrival)).toBe(delay);
});

// The box needs both the platform raspberry and a known start of the address: the same F0:23:B9 on
// syno stays synology. An unknown platform has no logo.
test.each([
  ['raspberry', 'F0:23:B9:01:02:03', 'tarvex-box'],
  ['raspberry', 'B8:27:EB:01:02:03', 'raspberry-pi'],
  ['syno', 'F0:23:B9:01:02:03', 'synology'],
  ['toaster', '', undefined],
])('a collector on %s with %s shows the logo %s', (platform, mac_address, logo) => {
  expect(getPlatformLogoName({ platform, mac_address })).toBe(logo);
});
