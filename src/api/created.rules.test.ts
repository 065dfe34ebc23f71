/*
 * Checks that an address in the headers wins over the record: the second row gives 42, although
 * the record beside it has the id 7.
 */
import { expect, it } from 'vitest';
import { createdId } from './created';

it.each([
  ['its address', '/user-api/v1/user/7/contact/42', ''],
  ['its address, also beside a record', '/user-api/v1/user/7/contact/42', { id: 7 }],
  ['the record, where no address is told', undefined, { id: 42, name: 'Ann' }],
  ['a record that has it as a text', undefined, { id: '42' }],
])('the id of what was created is read from %s', (_, address, data) => {
  const headers = new Headers(address ? { Location: address } : {});
  expect(createdId({ headers, data })).toBe(42);
});
