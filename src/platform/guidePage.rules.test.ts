/*
 * Checks the addresses of guide pages, and searches the source of all text files for fixed hosts.
 */
import { afterEach, expect, it, test } from 'vitest';
import { guidePage } from './guidePage';
import { settings } from './settings';

const texts = import.meta.glob<string>('/src/**/*.texts.ts', {
  eager: true,
  query: '?raw',
  import: 'default',
});

// The settings are shared by all tests here, so the address is emptied again.
afterEach(() => {
  settings.HELP_CENTER_URL = '';
});

test.each([
  ['https://help.test', 'https://help.test/user-guide/scripts/#first'],
  ['https://help.test/', 'https://help.test/user-guide/scripts/#first'],
  ['', ''],
  ['help.test', ''],
])('the guide of "%s" has its page at "%s"', (helpCenter, address) => {
  settings.HELP_CENTER_URL = helpCenter;
  // The second call reads the setting; "help.test" has no scheme, can't serve as a base and gives
  // an empty text.
  expect(guidePage('scripts/#first')()).toBe(address);
});

it('no text leads to a host that a deployment may not have', () => {
  const fixed = Object.values(texts).flatMap((text) => text.match(/'https?:\/\/[^' ]+'/g) ?? []);
  expect(fixed).toEqual(["'https://insight.netgear.com/'"]);
});
