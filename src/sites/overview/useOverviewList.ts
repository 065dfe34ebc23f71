/*
 * Turns all sites into what the screen shows, in steps that feed each other: search, counts,
 * filter and order, then groups. The first steps are memoized, so a new order does not repeat the
 * search. Counting comes before filtering, so a status that is switched off still shows its
 * number.
 */
import { useMemo } from 'react';
import type { AgentState } from '@/domain/sites/agentState';
import { groupByKeeper } from '../list/groupByKeeper';
import type { Sort } from '../list/sort';
import type { StatusId } from '../list/statusOptions';
import { translate } from '../sites.texts';
import { matches } from './matches';
import { sorted } from './overviewSorting';
import { calculateOverviewStatus } from './overviewStatus';
import { bucketOf, countBuckets } from './siteBuckets';

interface OverviewQuestion {
  searchText: string;
  filters: readonly StatusId[];
  sort: Sort;
  userName: string | undefined;
}

/** Not every service tells the roles with the sites. */
const keeperOf = ({ roles, keeper }: AgentState) =>
  roles?.findLast(({ role, user }) => role === 'KEEPER' && user?.name)?.user.name ?? keeper?.name;

/** Searches, counts, filters, sorts and groups the sites; the figures are those of the search. */
export function useOverviewList(
  all: readonly AgentState[],
  { searchText, filters, sort: { sortBy, sortDesc, groupBy }, userName }: OverviewQuestion,
) {
  const found = useMemo(
    () => (searchText ? all.filter(matches(searchText)) : all),
    [all, searchText],
  );
  const counters = useMemo(() => countBuckets(found), [found]);
  // readFilters may return a new array on each render; as a text the filters compare by value, and
  // the sites are not sorted again without need.
  const shown = filters.join();
  const sites = useMemo(() => {
    // A site without a status becomes '-', which no filter matches. Without filters the text is
    // empty and splits into one empty string, so nothing is shown.
    const isShown = (site: AgentState) => shown.split(',').includes(bucketOf(site) ?? '-');
    return sorted(found.filter(isShown), sortBy, sortDesc);
  }, [found, shown, sortBy, sortDesc]);
  const rows = useMemo(
    () =>
      groupBy === 'KEEPER'
        ? groupByKeeper(sites, keeperOf, userName, {
            own: translate('SITES.OVERVIEW.OWN'),
            withoutKeeper: translate('SITES.OVERVIEW.NO_KEEPER'),
          })
        : sites,
    [sites, groupBy, userName],
  );
  const status = calculateOverviewStatus({
    agentNumber: all.length,
    listed: sites.length,
    counters,
    filters,
    searchText,
  });
  return { sites, rows, counters, status };
}
