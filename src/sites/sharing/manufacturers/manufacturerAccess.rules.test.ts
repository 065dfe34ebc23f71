/*
 * Checks which state and end accessOfManufacturer() finds at a fixed time, noon UTC, and how
 * sortedManufacturers() orders the makers.
 */
import { expect, it } from 'vitest';
import { accessOfManufacturer, sortedManufacturers } from './manufacturerAccess';

const axis = { name: 'Axis', user: { name: 'support@axis.test' } };
const at = (time: string) => `2026-12-24T${time}:00Z`;
const access = (status: string, update: string, expiration?: string) => ({
  user: axis.user,
  status,
  update_time: at(update),
  expiration_time: expiration ? at(expiration) : null,
});

// In the last row the update at 12:05 is past the planned 12:00, so the plan counts. Without a
// planned end the comparison is with NaN, which is false, so the access was stopped.
it.each([
  ['still runs', access('GRANTED', '09:00', '12:30'), 'GRANTED', '12:30'],
  ['ran out since it was asked for', access('GRANTED', '08:00', '11:30'), 'EXPIRED', '11:30'],
  ['was taken back', access('REVOKED', '10:00', '09:00'), 'STOPPED', '10:00'],
  ['ended early', access('TERMINATED', '11:00', '12:00'), 'STOPPED', '11:00'],
  ['ended without a planned end', access('TERMINATED', '11:00'), 'STOPPED', '11:00'],
  ['ended as planned', access('TERMINATED', '12:05', '12:00'), 'EXPIRED', '12:00'],
])('an access that %s', (_case, latest, state, end) => {
  // The older access of the same user stands first, so taking the first match instead of the last
  // would fail.
  const accesses = [access('REVOKED', '01:00'), latest];
  expect(accessOfManufacturer(axis, accesses, Date.parse(at('12:00')))).toEqual({
    state,
    endTime: Date.parse(at(end)),
  });
});

it('lists makers by name, those without support last', () => {
  const makers = [{ name: 'APC' }, { name: 'Yealink', user: { name: 'y' } }, axis];
  expect(sortedManufacturers(makers).map(({ name }) => name)).toEqual(['Axis', 'Yealink', 'APC']);
});
