/*
 * Checks which searches find a record through a dotted path.
 */
import { expect, it } from 'vitest';
import { filtersService } from './filtersService';

const device = {
  name: 'Reception PRINTER',
  room: 'İzmir',
  ports: 0,
  enriched_vendor: { name: 'Apple' },
  ip_addresses: ['192.168.1.20', '10.0.0.5'],
  interfaces: [{ name: 'eth0' }, null, { name: 'wlan0' }],
  // A getter is read like a plain field, and its no-break space has to match a typed space.
  get computed_location() {
    return 'First\u00a0floor';
  },
};

// A 0 in a field counts as no value, so even a search for 0 misses it.
it.each<[searched: unknown, path: string, isMatch: boolean]>([
  ['printer', 'name', true],
  ['izmir', 'room', true],
  ['AP', 'enriched_vendor.name', true],
  ['0.5', 'ip_addresses', true],
  ['wlan', 'interfaces.name', true],
  ['first floor', 'computed_location', true],
  ['first\u202ffloor', 'computed_location', true],
  [192, 'ip_addresses', true],
  ['', 'name', true],
  [undefined, 'nothing.there', true],
  [0, 'ports', false],
  ['apple', 'name', false],
  ['object', 'enriched_vendor', false],
  ['a', 'nothing.there', false],
])('%j in %s: %s', (searched, path, isMatch) => {
  expect(filtersService.isObjectMatching(device, searched, [path])).toBe(isMatch);
  // The record has no "mac", so a path that leads nowhere must not change what the other one
  // gives.
  expect(filtersService.isObjectMatching(device, searched, ['mac', path])).toBe(isMatch);
});
