/*
 * Pins two rules of `entriesOf`: which networks get an alert, and what stands in for a missing
 * address.
 */
import { expect, it } from 'vitest';
import { entriesOf } from './watchedNetworks';

const attached = [21, 22, 23, 24].map((netmask) => ({
  name: `eth${netmask}`,
  address: '10.0.0.0',
  netmask,
  allowed: true,
}));

// A limit of 24 flags /21 to /23 but not /24 itself, as the comparison is strict.
it.each([
  [24, true, [21, 22, 23]],
  [22, true, [21]],
  [24, false, []],
])(
  'with /%i watched whole, and a part missing: %s, these are too large: %j',
  (limit, isPartial, large) => {
    const entries = entriesOf({ attached, hosts: [] }, [], { limit, isPartial });
    const flagged = entries.attached_networks.filter(({ alert }) => alert);
    // Names come back as finished badge titles, so the expected strings include address and prefix
    // length.
    expect(flagged.map(({ name }) => name)).toEqual(
      large.map((netmask) => `eth${netmask}: 10.0.0.0/${netmask}`),
    );
  },
);

it('an external host without an address is known by what people entered', () => {
  const host = { name: 'Shop', primary_ip_address: null, details: { user_host: 'shop.example' } };
  const entries = entriesOf({ attached: [], hosts: [host] }, [], { limit: 22, isPartial: true });
  expect(entries.external_hosts).toEqual([{ name: 'Shop: shop.example', alert: false }]);
});
