/*
 * Draws the page of all sites, with the address as the only place where search, filters, order and
 * map are kept. Each drawing reads them from there, asks `useExplorerSites` for the matching sites
 * and figures, and groups the rows by keeper if wanted. Controls don't change the rows themselves:
 * they write to the address, and the next drawing follows from it.
 */
import { useMemo } from 'react';
import { useAddressParams } from '@/components/useAddressParams';
import { useIsOffline } from '@/components/useIsOffline';
import type { AgentState } from '@/domain/sites/agentState';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { AgentStatusFilter } from '../list/AgentStatusFilter';
import { AgentsList } from '../list/AgentsList';
import { AgentsSortBar } from '../list/AgentsSortBar';
import { CollaborationRequestsRow } from '../list/CollaborationRequestsRow';
import { groupByKeeper } from '../list/groupByKeeper';
import { OfflineNotice } from '../list/OfflineNotice';
import { SiteRow } from '../list/SiteRow';
import { SitesHeader } from '../list/SitesHeader';
import { SitesLayout } from '../list/SitesLayout';
import { colorOfSite } from '../list/siteHealth';
import { readSort, writeSort } from '../list/sortAddress';
import { allStatuses } from '../list/statusOptions';
import { useStatusPress } from '../list/useStatusPress';
import { useSitesMap } from '../map/useSitesMap';
import { translate } from '../sites.texts';
import { ExplorerPlaceholder } from './ExplorerPlaceholder';
import { afterChoice, getGroupOptions, getSortOptions, initialSort } from './sortOptions';
import { useExplorerSites } from './useExplorerSites';

const keeperOf = ({ keeper }: AgentState) => keeper?.name;

/** All sites of the user: who needs attention, why, and where. */
export function SitesExplorer() {
  const { isSaffron, userName } = useLive(() => {
    const user = inject('userService').getUser();
    return { isSaffron: user.isSaffron(), userName: user.getUsername() };
  });
  const [address, changeAddress] = useAddressParams();
  const searchText: string = address.search ?? '';
  // Going through the known statuses drops unknown words and gives a fixed order, however the
  // address lists them: `status=Healthy&status=Odd` becomes Healthy alone.
  const chosen = allStatuses.filter((id) => address.status?.includes(id));
  // Choosing every status means the same as choosing none. Both become an empty filter, so they
  // ask one and the same question, and `hasFilters` stays false.
  const statusFilter = chosen.length < allStatuses.length ? chosen : [];
  // Without a filter all buttons look pressed, because all statuses are listed.
  const shown = statusFilter.length > 0 ? statusFilter : allStatuses;
  const sortOptions = getSortOptions(isSaffron);
  const groupOptions = getGroupOptions(isSaffron);
  const sort = readSort(address, initialSort(isSaffron), sortOptions, groupOptions);
  // `sites` is undefined until the first answer and an empty array when nothing matches; the code
  // below relies on that difference.
  const { sites, answered, counters, hasFailed, isOutdated, askAgain } = useExplorerSites({
    searchText,
    statusFilter,
    sort,
  });
  const isOffline = useIsOffline();
  // Takes `sites` and not `rows`, which may also hold the headers of groups.
  const map = useSitesMap(sites, colorOfSite, address.map, (map) => changeAddress({ map }));

  const isByKeeper = sort.groupBy === 'keeper';
  // Grouping is done here and not by the service, so a change of grouping alone needs no new
  // answer. Undefined is passed on as it is, to keep loading apart from empty.
  const rows = useMemo(() => {
    if (!sites || !isByKeeper) return sites;
    return groupByKeeper(sites, keeperOf, userName, {
      own: translate('SITES_EXPLORER.MY_SITES'),
      withoutKeeper: translate('SITES_EXPLORER.NO_KEEPER'),
    });
  }, [sites, isByKeeper, userName]);

  // The map shows what was found, wherever it was before.
  const find = (changes: object) => changeAddress({ ...changes, map: '' });
  // A full set is written as an empty one, so the address goes back to plain `#/sites`.
  const onStatusPress = useStatusPress(shown, (statuses) =>
    find({ status: statuses.length < allStatuses.length ? statuses : [] }),
  );
  // The list gets the question that its rows answer, not the one just asked: while former rows are
  // still shown, `answered` stays the former one too. Grouping is added because it changes the
  // rows without changing that answer. The header shows loading only over rows that exist; before
  // the first answer the placeholder does so.
  return (
    <SitesLayout
      map={map}
      header={
        <>
          <SitesHeader
            searchText={searchText}
            isLoading={Boolean(sites) && isOutdated}
            onSearch={(search) => find({ search })}
          >
            <AgentStatusFilter counters={counters} filtersStatus={shown} onClick={onStatusPress} />
          </SitesHeader>
          <CollaborationRequestsRow />
          {sites && <OfflineNotice />}
        </>
      }
    >
      <AgentsSortBar
        count={sites?.length}
        sort={sort}
        sortOptions={sortOptions}
        groupOptions={groupOptions}
        onSort={(next) => changeAddress(writeSort(next))}
        afterChoice={afterChoice}
      />
      {rows && rows.length > 0 ? (
        <AgentsList rows={rows} question={`${answered} ${sort.groupBy}`} isOutdated={isOutdated}>
          {(site) => <SiteRow site={site} color={colorOfSite(site)} searchText={searchText} />}
        </AgentsList>
      ) : (
        <div className="tvx-sites__placeholder">
          <ExplorerPlaceholder
            hasFailed={hasFailed}
            isOffline={isOffline}
            isLoading={!sites}
            hasFilters={searchText !== '' || statusFilter.length > 0}
            onTryAgain={askAgain}
            onClearFilters={() => find({ search: '', status: [] })}
          />
        </div>
      )}
    </SitesLayout>
  );
}
