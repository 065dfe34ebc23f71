/*
 * Checks searching at two levels. The tables call `select` and `refuseOddSearch` directly on small
 * inputs, while the last block sends queries to a sample service as its owner and compares what
 * the GraphQL doors and the plain routes answer. The tests of that block share one service, so
 * changes made by one stay visible to those after it.
 */
import { describe, expect, test } from 'vitest';
import { askAs } from '../core/askAs';
import { createSampleService } from '../service';
import { refuseOddSearch } from './refuseOddSearch';
import { type Condition, type Selection, select } from './select';

/**
 * The ids 2, 12 and 20 share a digit, which shows whether numbers are compared whole; the names
 * mix case, an accent, numbers of different length and a null for the sorting cases.
 */
const rows = [
  { id: 1, name: 'Site 10', status: 'OFFLINE', tags: ['a', 'b'], counters: { down: 2 } },
  { id: 2, name: 'site 9', status: 'ONLINE', tags: [], counters: { down: 0 } },
  { id: 12, name: 'Élan', status: 'ONLINE', tags: ['b'], counters: { down: 2 } },
  { id: 20, name: null, status: 'ONLINE', tags: ['c'], counters: { down: 7 } },
];

/**
 * Puts all its conditions into one group, where a row needs to meet just one of them; conditions
 * that must hold together need separate groups.
 */
const where = (...group: Condition[]): Selection => ({ filters: { fields: [group] } });

// The expected ids are in result order. By name that is 20, 12, 2, 1: the missing name comes
// first, "Élan" sorts as if it had no accent, and 9 comes before 10 because digits compare as
// numbers.
test.each<[string, Selection, number[]]>([
  ['a text by any part of it', where({ field: 'name', values: ['SITE'] }), [1, 2]],
  ['a number only as a whole', where({ field: 'id', values: ['2'] }), [2]],
  [
    'whole values, when matching',
    where({ field: 'name', values: ['site'], operation: 'MATCH' }),
    [],
  ],
  ['a status as a whole', where({ field: 'status', values: ['line'] }), []],
  ['members of a list', where({ field: 'tags', values: ['b', 'c'] }), [1, 12, 20]],
  ['what is empty', where({ field: 'tags', operation: 'IS_NULL' }), [2]],
  ['more than', where({ field: 'counters.down', values: ['2'], operation: 'GREATER_THAN' }), [20]],
  ['at most', where({ field: 'counters.down', values: ['0'], operation: 'NOT_GREATER_THAN' }), [2]],
  [
    'alternatives inside a group',
    where({ field: 'id', values: [1] }, { field: 'name', values: ['élan'] }),
    [1, 12],
  ],
  [
    'every group at once',
    {
      filters: {
        fields: [[{ field: 'status', values: ['ONLINE'] }], [{ field: 'tags', values: ['b'] }]],
      },
    },
    [12],
  ],
  ['all words of a free text', { filters: { text_match: ' 10 site ' } }, [1]],
  ['names as people sort them', { sorting: [{ field: 'name' }] }, [20, 12, 2, 1]],
  [
    'a second order inside the first',
    {
      sorting: [
        { field: 'counters.down', direction: 'DESCENDING' },
        { field: 'id', direction: 'DESCENDING' },
      ],
    },
    [20, 12, 1, 2],
  ],
  ['one page', { from: 1, size: 2 }, [2, 12]],
])('finds %s', (_what, selection, ids) => {
  // Free text looks in `name` alone. " 10 site " is split into two words that may stand in any
  // order, so "Site 10" matches and "site 9" doesn't.
  expect(select(rows, selection, ['name']).data.map(({ id }) => id)).toEqual(ids);
});

test.each<[string, Selection, boolean]>([
  ['a list of ids', where({ field: 'id', values: [1], operation: 'MATCH' }), true],
  ['a status to match', where({ field: 'status', values: ['DOWN'], operation: 'MATCH' }), false],
  ['an empty text', { filters: { text_match: '' } }, false],
])('a search with %s is taken or not', (_what, selection, isTaken) => {
  // Wrapped in a function so that `expect` makes the call itself and can catch the refusal.
  const search = expect(() => refuseOddSearch(selection));
  if (isTaken) search.not.toThrow();
  else search.toThrow();
});

describe('the two doors', () => {
  // Made once for the whole block; a test that needs untouched records has to make its own.
  const service = createSampleService();

  test('agree about health, and follow a site that goes offline', async () => {
    const askOwner = await askAs(service, 'owner');
    const query = `query ($filtering: AgentSearchFilters) {
      agents(size: 1000, filters: $filtering) { hits_count data { id health_status } }
    }`;
    const count = async (status: string) => {
      const filtering = { fields: [[{ field: 'health_status', values: [status] }]] };
      const body = { query, variables: { filtering } };
      return (await askOwner('71001/search', { body })).body.data.agents.hits_count;
    };
    const counts = [await count('HEALTHY'), await count('ISSUES'), await count('DOWN')];
    // Together these make 300 sites, each counted under one status.
    expect(counts).toEqual([270, 21, 9]);

    // Changes the stored record itself, so both the search and the status route have to read it
    // afresh. If the site were missing, the count would stay at 9 and the next check would fail.
    const site = service.records.sites.get(107_002);
    if (site) site.status.value = 'OFFLINE';
    expect(await count('DOWN')).toBe(10);
    expect((await askOwner('71001/agent/107002/status')).body.status).toBe('offline');
  });

  test('keep a bulk edit and name what could not be changed', async () => {
    const askOwner = await askAs(service, 'owner');
    // 20001 is a device of the site and 5 is none, so one request covers both a kept change and a
    // named failure.
    const body = {
      query: `mutation ($ids: [Int]!, $changes: DeviceInput!) {
        update_devices(device_ids: $ids, device_data: $changes) {
          errors { property reason ... on UpdateDeviceError { device_id } }
        }
      }`,
      variables: {
        ids: [20_001, 5],
        changes: {
          details: { room: 'Attic' },
          personal_alert_id: 0,
          snmp_authentication: {
            version: 'V3_AUTH_NO_PRIV',
            username: 'a',
            authentication_key: 'b',
          },
        },
      },
    };
    const { errors } = (await askOwner('71001/graphql', { body })).body.data.update_devices;
    // The error carries the first property of the change, here `details`, and the device that was
    // changed adds no entry.
    expect(errors).toEqual([{ property: 'details', reason: 'NOT_FOUND', device_id: 5 }]);
    const device = await askOwner('71001/agent/107001/device/20001');
    // Sending only `room` must leave `zone` in place, so nested objects are merged and not
    // replaced. An alert id of 0 reads back as no alert.
    expect(device.body).toMatchObject({
      details: { room: 'Attic', zone: expect.any(String) },
      personal_alert: null,
    });
    // `toEqual` allows no further keys, so the test fails if the authentication key itself is ever
    // sent back beside its fingerprint.
    expect(device.body.snmp_authentication).toEqual({
      version: 'V3_AUTH_NO_PRIV',
      username: 'a',
      fingerprint: expect.any(String),
    });
  });

  test('find only sites whose collector offers a feature', async () => {
    const askOwner = await askAs(service, 'owner');
    const find = async (features: string[]): Promise<number[]> => {
      const query = `query sites($filters: AgentFilters) { agents(filters: $filters) { data { id } } }`;
      const body = { query, variables: { filters: { features } } };
      const { data } = (await askOwner('71001/graphql', { body })).body.data.agents;
      return data.map(({ id }: { id: number }) => id);
    };
    // Features narrow the result together: asking for a second one must leave fewer sites than
    // `security` alone, and an unknown one leaves none.
    const able = await find(['security', 'custom_drivers']);
    expect(able.length).toBeGreaterThan(0);
    expect(able.length).toBeLessThan((await find(['security'])).length);
    expect(await find(['security', 'nonsense'])).toEqual([]);
  });
});
