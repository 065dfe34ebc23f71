/*
 * Checks how a list view becomes the variables of a search: paging, text, filters and order.
 */
import { expect, it } from 'vitest';
import { searchVariables } from './searchVariables';

/**
 * One column for each route: a bare id, a `toRule` that may give no condition, and `sortFields`
 * with a leading minus.
 */
const columns = [
  { id: 'name' },
  {
    id: 'keeper',
    toRule: (value: unknown) =>
      value === 'NOT_SET' ? [[{ field: 'keeper.name', operation: 'IS_NULL' as const }]] : [],
  },
  { id: 'status', sortFields: ['-last_change', 'name'] },
];

it('asks what the columns say, else by their id', () => {
  const view = {
    text: 'lab',
    filters: [
      { id: 'name', value: 'A' },
      { id: 'keeper', value: 'NOT_SET' },
    ],
    sortBy: [
      { id: 'status', desc: false },
      { id: 'name', desc: true },
    ],
    page: 2,
  };
  // Page 2 starts at 2 × 100 = 200. `status` is sorted ascending, so its `-last_change` turns into
  // DESCENDING and its `name` stays ASCENDING; the second rule then adds `name` again in its own
  // direction.
  expect(searchVariables(view, columns)).toEqual({
    from: 200,
    size: 100,
    filters: {
      text_match: 'lab',
      fields: [
        [{ field: 'name', values: ['A'] }],
        [{ field: 'keeper.name', operation: 'IS_NULL' }],
      ],
    },
    sorting: [
      { field: 'last_change', direction: 'DESCENDING' },
      { field: 'name', direction: 'ASCENDING' },
      { field: 'name', direction: 'DESCENDING' },
    ],
  });
});

it('leaves out what asks for nothing', () => {
  const view = { text: '', filters: [{ id: 'keeper', value: 'ALL' }], sortBy: [], page: 0 };
  // The round trip through JSON drops undefined keys, so this compares what would be sent.
  expect(JSON.parse(JSON.stringify(searchVariables(view, columns)))).toEqual({
    from: 0,
    size: 100,
  });
});
