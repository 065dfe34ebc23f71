/*
 * Pins down the form that records take in the store: which keys change and how, what is dropped,
 * and what happens to lists and instances of classes. The values have to come through untouched.
 */
import { expect, test } from 'vitest';
import { createDtoMapper, groomDto } from './groomDto';

// 'IP_address' is split at the underscore and its first word lowered as a whole, which gives 'ip'
// and 'Address'. 'ipv4Address' is split before the capital and comes out the same.
test.each([
  ['first_seen_on', 'firstSeenOn'],
  ['ip-blocks', 'ipBlocks'],
  ['Display Name', 'displayName'],
  ['first_2', 'first2'],
  ['IP_address', 'ipAddress'],
  ['macAddress', 'macAddress'],
  ['ipv4Address', 'ipv4Address'],
  ['_id', 'id'],
  ['42', '42'],
])('the key %s becomes %s', (key, groomed) => {
  expect(groomDto({ [key]: 'kept_as_is' })).toEqual({ [groomed]: 'kept_as_is' });
});

test('records are groomed at any depth, without what only the transport needs', () => {
  const record = {
    __typename: 'Site',
    $promise: {},
    ip_blocks: [{ first_2: '10.0', $$hashKey: 1 }, null, 'text_stays'],
    access_right: { valid_until: null },
  };
  const before = structuredClone(record);
  expect(groomDto([record])).toEqual([
    { ipBlocks: [{ first2: '10.0' }, null, 'text_stays'], accessRight: { validUntil: null } },
  ]);
  // Grooming makes a copy; the record passed in must still equal its earlier clone.
  expect(record).toEqual(before);
});

test('a list is groomed record by record, and each turned into something else', () => {
  const records = [{ display_name: 'Padua' }, { display_name: 'Pisa' }];
  expect(createDtoMapper()(records)).toEqual([{ displayName: 'Padua' }, { displayName: 'Pisa' }]);
  const names = createDtoMapper(null, (site: { displayName: string }) => site.displayName, true);
  expect(names(records)).toEqual(['Padua', 'Pisa']);
});

test('an instance of a class keeps its keys and its class', () => {
  class Site {
    display_name = 'Padua';
    access_right = { valid_until: 7 };
  }
  const site = groomDto<Site>(new Site());
  expect(site).toBeInstanceOf(Site);
  expect({ ...site }).toEqual({ display_name: 'Padua', access_right: { validUntil: 7 } });
  // A date has no fields to copy, so it needs a way of its own to keep its time.
  expect(groomDto<Date>(new Date(7)).getTime()).toBe(7);
});
