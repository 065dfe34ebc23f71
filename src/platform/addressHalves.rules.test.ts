/*
 * Checks the split after the second dot and the dash for an empty or null address.
 */
import { expect, it } from 'vitest';
import { computeIPBlocksProp } from './addressHalves';

it('shows an address in halves, and a dash without one', () => {
  expect(computeIPBlocksProp('192.168.1.20')).toEqual({ first_2: '192.168', last_2: '1.20' });
  expect([computeIPBlocksProp(''), computeIPBlocksProp(null)]).toEqual(['-', '-']);
});
