/*
 * Pins down how a template and its parameters become an address. The first table compares the
 * whole text, so encoding, the order of the query and the leaving out of empty segments are fixed
 * together. The second lists values for which an AddressError must come instead of an address.
 */
import { describe, expect, it } from 'vitest';
import { AddressError, buildAddress } from './address';

describe('an address', () => {
  it.each([
    ['user/:id', { id: 7 }, 'user/7'],
    ['user/:id/', { id: 7 }, 'user/7'],
    ['agent/:id/tag/:tag?', { id: 7 }, 'agent/7/tag'],
    ['cresnet/:controller?/node/:action?', {}, 'cresnet/node'],
    ['tag/:tag', { tag: 'a/b?c#d é' }, 'tag/a%2Fb%3Fc%23d%20%C3%A9'],
    ['variable/:path*', { path: 'disk 1/used' }, 'variable/disk%201/used'],
    ['event', { to: 2, from: 1, skipped: undefined, nothing: null }, 'event?from=1&to=2'],
    ['event', { id: [3, 1], isOpen: false }, 'event?id=3&id=1&isOpen=false'],
    [
      'https://cell.test:8443/user-api/v1/user/:id',
      { id: 7 },
      'https://cell.test:8443/user-api/v1/user/7',
    ],
  ])('%s with %o', (template, parameters, address) => {
    expect(buildAddress(template, parameters)).toBe(address);
  });

  // Each of these would reach another resource than the one that was meant.
  it.each([
    ['device/:id', {}],
    ['device/:id', { id: '' }],
    ['device/:id', { id: Number.NaN }],
    ['contact/:id?', { id: Number.NaN }],
    ['tag/:tag', { tag: '..' }],
    ['variable/:path*', { path: 'disk/../..' }],
    ['variable/:path*', { path: '' }],
  ])('%s refuses %o', (template, parameters) => {
    // A path is checked segment by segment: 'disk/../..' gets past "disk" and is refused at the
    // first "..".
    expect(() => buildAddress(template, parameters)).toThrow(AddressError);
  });
});
