/*
 * Draws the sites screen from the sites the user may open and from the address, which carries the
 * search, the filters, the order and the map. Each render reads these anew, passes them through
 * useOverviewList and hands the results to the counters, the map, the list and the placeholder.
 * Input travels the other way: the handlers write to the address, and the screen follows from what
 * is read there on the next render. The order is also stored for the user, to start from when the
 * address gives none.
 */
import { useMemo } from 'react';
import { useAddressParams } from '@/components/useAddressParams';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { AgentStatusFilter } from '../list/AgentStatusFilter';
import { AgentsList } from '../list/AgentsList';
import { AgentsSortBar } from '../list/AgentsSortBar';
import { CollaborationRequestsRow } from '../list/CollaborationRequestsRow';
import { OfflineNotice } from '../list/OfflineNotice';
import { SitesHeader } from '../list/SitesHeader';
import { SitesLayout } from '../list/SitesLayout';
import type { Sort } from '../list/sort';
import { readSort, writeSort } from '../list/sortAddress';
import { useStatusPress } from '../list/useStatusPress';
import { useSitesMap } from '../map/useSitesMap';
import { OverviewPlaceholder } from './OverviewPlaceholder';
import { OverviewRow } from './OverviewRow';
import { readFilters, writeFilters } from './overviewAddress';
import {
  afterChoice,
  groupOptions,
  readStoredSort,
  sortOptionsFor,
  storeSort,
} from './overviewOptions';
import { bucketColor } from './siteBuckets';
import { useOverviewList } from './useOverviewList';
import { useOverviewSites } from './useOverviewSites';

/** The same sites for users without the explorer: here this device searches, sorts and counts them. */
export function SitesOverview() {
  const { isSaffron, userName } = useLive(() => {
    const user = inject('userService').getUser();
    return { isSaffron: user.isSaffron(), userName: user.getUsername() };
  });
  const all = useOverviewSites();
  // One site with the security capability is enough to offer the order by findings. A site that
  // agentService does not know counts as one without it.
  const hasScans = useMemo(
    () => all.some(({ id }) => inject('agentService').getAgent(id)?.hasSecurityCapability()),
    [all],
  );
  const [address, changeAddress] = useAddressParams();
  const searchText: string = address.search ?? '';
  const filters = readFilters(address.status);
  // Needed before the sort is read, because both the stored order and the one in the address are
  // checked against these options.
  const sortOptions = sortOptionsFor(isSaffron, hasScans);
  const sort = readSort(
    address,
    readStoredSort(isSaffron, sortOptions),
    sortOptions,
    groupOptions(),
  );
  const { sites, rows, counters, status } = useOverviewList(all, {
    searchText,
    filters,
    sort,
    userName,
  });
  // The map gets the filtered sites, not all of them. Inside the callback, map is the new value
  // for the address and hides the outer name.
  const map = useSitesMap(sites, bucketColor, address.map, (map) => changeAddress({ map }));

  // The map shows what was found, wherever it was before.
  const find = (changes: object) => changeAddress({ ...changes, map: '' });
  const onStatusPress = useStatusPress(filters, (statuses) =>
    find({ status: writeFilters(statuses) }),
  );
  // Changing the order leaves the map as it is, since the same sites stay listed.
  function onSort(next: Sort) {
    storeSort(next);
    changeAddress(writeSort(next));
  }

  return (
    <SitesLayout
      map={map}
      header={
        <>
          <SitesHeader searchText={searchText} onSearch={(search) => find({ search })}>
            <AgentStatusFilter
              counters={counters}
              filtersStatus={filters}
              onClick={onStatusPress}
            />
          </SitesHeader>
          <CollaborationRequestsRow />
          <OfflineNotice />
        </>
      }
    >
      <AgentsSortBar
        count={sites.length}
        sort={sort}
        sortOptions={sortOptions}
        groupOptions={groupOptions()}
        onSort={onSort}
        afterChoice={afterChoice}
      />
      {sites.length > 0 ? (
        <AgentsList rows={rows} question={JSON.stringify([searchText, filters, sort])}>
          {(site) => <OverviewRow site={site} searchText={searchText} />}
        </AgentsList>
      ) : (
        <div className="tvx-sites__placeholder">
          <OverviewPlaceholder
            status={status ?? 'noMatchingAgents'}
            onShowAll={() => find({ search: '', status: [] })}
          />
        </div>
      )}
    </SitesLayout>
  );
}
