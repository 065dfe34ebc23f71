/*
 * Runs calculateOverviewStatus over a table of counts, filters and search texts. Each case is
 * repeated without any sites, where noAgents has to win over the rest.
 */
import { expect, it } from 'vitest';
import type { StatusId } from '../list/statusOptions';
import { calculateOverviewStatus } from './overviewStatus';

const all: StatusId[] = ['Healthy', 'Issues', 'Down'];

it.each<[string | undefined, counts: [number, number, number], filters: StatusId[], string?]>([
  ['noFilters', [2, 1, 1], []],
  ['noFilters', [0, 0, 0], [], 'xyz'],
  ['noProblems', [4, 0, 0], ['Issues', 'Down']],
  ['noProblems', [0, 0, 0], ['Issues'], 'xyz'],
  ['noDown', [3, 1, 0], ['Down']],
  ['noIssues', [3, 0, 1], ['Issues']],
  ['someProblems', [0, 1, 3], ['Healthy']],
  ['someProblems', [0, 0, 4], ['Healthy', 'Issues']],
  ['noMatchingAgents', [0, 0, 0], all, 'xyz'],
  [undefined, [2, 1, 1], all],
  [undefined, [2, 0, 0], ['Healthy', 'Down']],
])('says %s with %j sites while %j are shown', (expected, counts, filters, searchText = '') => {
  const [Healthy, Issues, Down] = counts;
  const counters = { Healthy, Issues, Down };
  // Adds up the counts of the chosen statuses: [2, 0, 0] with Healthy and Down lists 2.
  const listed = filters.reduce((sum, id) => sum + counters[id], 0);
  // The number of sites stays 4 even where the counts are zero, as when a search finds none of
  // them.
  const overview = { agentNumber: 4, counters, filters, searchText, listed };
  expect(calculateOverviewStatus(overview)).toBe(expected);
  expect(calculateOverviewStatus({ ...overview, agentNumber: 0 })).toBe('noAgents');
});
