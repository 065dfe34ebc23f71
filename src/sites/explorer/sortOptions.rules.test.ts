/*
 * Checks by examples how `afterChoice` turns the sort before and a choice in the menu into the
 * sort after.
 */
import { expect, it } from 'vitest';
import { afterChoice } from './sortOptions';

const noGroup = 'noGroup';
const keeper = 'keeper';

// In the first case `sortDesc` turns true by the default of `creationTime`. In the second it stays
// false although the grouping changes. In the third the chosen `creationTime` gives way to
// `displayName`.
it.each([
  {
    rule: 'another order starts in its own direction',
    before: { sortBy: 'displayName', groupBy: noGroup, sortDesc: false },
    chosen: { sortBy: 'creationTime', groupBy: noGroup },
    after: { sortBy: 'creationTime', groupBy: noGroup, sortDesc: true },
  },
  {
    rule: 'the same order keeps its direction',
    before: { sortBy: 'creationTime', groupBy: keeper, sortDesc: false },
    chosen: { sortBy: 'creationTime', groupBy: noGroup },
    after: { sortBy: 'creationTime', groupBy: noGroup, sortDesc: false },
  },
  {
    rule: 'groups by keeper start by name',
    before: { sortBy: 'creationTime', groupBy: noGroup, sortDesc: true },
    chosen: { sortBy: 'creationTime', groupBy: keeper },
    after: { sortBy: 'displayName', groupBy: keeper, sortDesc: false },
  },
])('$rule', ({ before, chosen, after }) => {
  expect(afterChoice(before, chosen)).toEqual(after);
});
