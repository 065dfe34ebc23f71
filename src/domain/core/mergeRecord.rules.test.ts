/*
 * Checks how `mergeRecord` treats partial records, whole records, the answer it copies from and a
 * field named `__proto__`. The tests change a fresh object from `known()` in place and compare it
 * with another fresh one, so none sees what another changed.
 */
import { expect, it } from 'vitest';
import { mergeRecord } from './mergeRecord';

const known = () => ({
  name: 'Printer',
  details: { room: 'Lobby', zone: 'Ground Floor' },
  ip_addresses: ['10.0.0.1', '10.0.0.2'],
  keys: [{ purpose: 'A', username: 'admin' }, { purpose: 'B' }],
});

it('merges a partial record field by field', () => {
  const device = known();
  mergeRecord(device, {
    name: undefined,
    details: { room: null },
    ip_addresses: ['10.0.0.9'],
    keys: [],
  });
  // The name stays because undefined is skipped, and `keys` stays because an empty partial list
  // covers no old item.
  expect(device).toEqual({
    ...known(),
    details: { room: null, zone: 'Ground Floor' },
    ip_addresses: ['10.0.0.9', '10.0.0.2'],
  });
});

it('forgets what the lists of a whole record no longer have', () => {
  const device = known();
  mergeRecord(device, { ip_addresses: [], keys: [{ purpose: 'B' }] }, { isWhole: true });
  expect(device).toEqual({ ...known(), ip_addresses: [], keys: [{ purpose: 'B' }] });
});

it('leaves the answer as it came', () => {
  const answer = { details: { room: 'Lobby' }, keys: [{ purpose: 'A' }] };
  const device: ReturnType<typeof known> = Object.assign({}, known());
  mergeRecord(device, answer, { isWhole: true });
  // This merge writes "C" into the first item of `keys` in place, which would reach `answer` if
  // the items were shared.
  mergeRecord(device, { details: { room: 'Terrace' }, keys: [{ purpose: 'C' }] });
  expect(answer).toEqual({ details: { room: 'Lobby' }, keys: [{ purpose: 'A' }] });
});

it('does not let a record change what the object is', () => {
  const device = known();
  // `JSON.parse` makes `__proto__` an ordinary own field, so the loop of `merge` does meet it; an
  // object literal would set the prototype instead.
  mergeRecord(device, JSON.parse('{"__proto__": {"isAdmin": true}}'));
  expect(device).not.toHaveProperty('isAdmin');
});
