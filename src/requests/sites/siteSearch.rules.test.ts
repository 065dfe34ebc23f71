/*
 * Checks how a text, filters and a sort choice become the variables of the site search. Each row
 * gives the input and the part of the result that matters for it; the size is 5 throughout. The
 * rows for the latest change and for important devices show that the same flag can lead to
 * opposite directions, depending on the field.
 */
import { expect, it } from 'vitest';
import { buildAgentsSearchVariables, type SiteSearch } from './siteSearch';

const ascending = (field: string) => ({ field, direction: 'ASCENDING' });
const descending = (field: string) => ({ field, direction: 'DESCENDING' });
/**
 * The order expected whenever no sort is given.
 */
const byName = [ascending('display_name')];

it.each<[string, SiteSearch, object]>([
  ['nothing', {}, { filtering: undefined, sorting: byName }],
  ['a text', { textMatch: 'clinic' }, { filtering: { text_match: 'clinic' }, sorting: byName }],
  ['no status', { filters: { status: [] } }, { filtering: { fields: [] }, sorting: byName }],
  [
    'statuses, another field and a text',
    { textMatch: 'a', filters: { status: ['Healthy', 'Down'], platform: 'win' } },
    {
      filtering: {
        fields: [
          [{ field: 'health_status', values: ['HEALTHY', 'DOWN'] }],
          [{ field: 'platform', values: ['win'] }],
        ],
        text_match: 'a',
      },
      sorting: byName,
    },
  ],
  [
    'the latest change first',
    { sort: { lastStatusChange: false } },
    { sorting: [descending('status.last_change')] },
  ],
  [
    'the most important devices offline',
    { sort: { importantOfflineDevices: true, displayName: false } },
    { sorting: ['status.value', 'counters.important_devices_offline'].map(descending) },
  ],
  ['an order that the service does not know', { sort: { color: true } }, { sorting: [] }],
])('searches for %s', (_, { textMatch, filters, sort }, variables) => {
  // toMatchObject compares only the members that a row names. The sorting rows leave out
  // filtering, so they say nothing about it, whereas the first row names it as undefined and so
  // does check it.
  expect(buildAgentsSearchVariables(textMatch, filters, sort, 5)).toMatchObject({
    ...variables,
    size: 5,
  });
});
