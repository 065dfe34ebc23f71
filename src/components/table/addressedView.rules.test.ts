/*
 * Checks that a list view written into link parameters reads back as the same view, and that
 * damaged parameters are read without an error.
 */
import { expect, it } from 'vitest';
import { paramsOf, viewOf } from './addressedView';
import type { ListView } from './useServedList';

it.each<[string, Partial<ListView>, object]>([
  ['nothing', {}, { search: '', filter: [], sort: [], page: '' }],
  ['the first page', { page: 0 }, { page: '' }],
  ['the third page', { page: 2 }, { page: '3' }],
  [
    'an order',
    {
      sortBy: [
        { id: 'name', desc: false },
        { id: 'loss', desc: true },
      ],
    },
    { sort: ['name', '-loss'] },
  ],
  ['a text', { filters: [{ id: 'ip', value: 'fe80::1' }] }, { filter: ['ip:fe80::1'] }],
  ['a figure as text', { filters: [{ id: 'room', value: '7' }] }, { filter: ['room:"7"'] }],
  ['several', { filters: [{ id: 'type', value: [7, 9] }] }, { filter: ['type:[7,9]'] }],
])('a link says %s, and shows it again', (_, view, params) => {
  // `{ page: 0 }` comes back without a page, since `viewOf` leaves out an index that isn't above
  // 0.
  const { page, ...rest } = view;
  expect(paramsOf(view)).toMatchObject(params);
  expect(viewOf(paramsOf(view))).toEqual(page ? view : rest);
});

it('a link that was cut or written by hand still opens', () => {
  // `name` has no colon and `:x` no id, so both are dropped. `[7,` isn't valid JSON and stays a
  // text; `x` parses to NaN, which isn't above 0.
  const broken = { filter: ['name', ':x', 'type:[7,'], page: 'x' };
  expect(viewOf(broken)).toEqual({ filters: [{ id: 'type', value: '[7,' }] });
});
