/*
 * Checks how an address and a mask become a range, and which network a warning names.
 */
import { expect, it } from 'vitest';
import { addressRange } from './addressRange';
import { rangeWarningOf } from './watchedNetwork';

// 22 leaves the third byte's last two bits to hosts: 5 & 252 = 4, so the range spans 4 to 7. The
// dotted mask must give the same.
it.each([
  ['10.1.5.7', 22, '10.1.4.0 - 10.1.7.255'],
  ['10.1.5.7', 16, '10.1.0.0 - 10.1.255.255'],
  ['10.1.5.7', '255.255.252.0', '10.1.4.0 - 10.1.7.255'],
  ['10.1.5.7', 32, '10.1.5.7 - 10.1.5.7'],
  ['10.1.5.7', 0, '0.0.0.0 - 255.255.255.255'],
])('%s/%s goes from %s', (address, mask, range) => {
  expect(addressRange(address, mask).join(' - ')).toBe(range);
});

const network = (name: string, netmask: number, allowed = true) => ({
  name,
  address: '10.1.5.7',
  netmask,
  allowed,
});

// The limit is 22 throughout: 16 and 20 are wider and warn, 22 itself does not. With 20 attached
// and 16 routed, the wider one is named.
it.each([
  ['a wide one', { attached: [network('a', 16)] }, 'a', true],
  [
    'a wide one that people know of',
    { attached: [network('a', 16)], big_networks_alert: 'SILENT' },
    'a',
    false,
  ],
  ['one at the limit', { attached: [network('a', 22)] }, 'a', false],
  [
    'a wide one that is not watched at all',
    { attached: [network('a', 16, false), network('b', 24)] },
    'b',
    false,
  ],
  [
    'a wider one behind a router',
    { attached: [network('a', 20)], routed: [network('b', 16)] },
    'b',
    true,
  ],
  ['none', { attached: null }, '', false],
])('warns of %s', (_what, networks, name, show) => {
  expect(rangeWarningOf(networks, 22)).toMatchObject({ interface: name, show });
});
