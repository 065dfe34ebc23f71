/*
 * Checks that a former ranking is only a head start for `rankRows`: the result must equal one
 * worked out from nothing.
 */
import { expect, it } from 'vitest';
import type { Column } from './column';
import { rankRows } from './rankRows';

type Row = { name: string | undefined };
const byName: Column<Row> = { id: 'name', title: 'Name', value: ({ name }) => name };
const rows: Row[] = Array.from({ length: 60 }, (_, at) => ({
  name: at % 9 === 0 ? undefined : `port ${(at * 37) % 50}`,
}));

// "PORT 7" must tie with "port 7" despite its capitals, and a row that came makes the lengths
// differ, so the former ranks can't be used.
it.each([
  ['that changed', rows.with(3, { name: 'PORT 7' }).with(20, { name: undefined })],
  ['that came', [{ name: 'port 7' }, ...rows]],
  ['that got a value', rows.with(0, { name: 'port 11' })],
])('finds the same order with a former one as without, for rows %s', (_, next) => {
  const former = rankRows(rows, byName);
  expect(rankRows(next, byName, former)).toEqual(rankRows(next, byName));
  // An order of its own leaves no `values` behind, so its ranks serve merely as a starting order,
  // here a very wrong one.
  const backwards: Column<Row> = {
    ...byName,
    sort: (one, other) => (other.name ?? '').localeCompare(one.name ?? ''),
  };
  expect(rankRows(rows, byName, rankRows(rows, backwards))).toEqual(former);
});
