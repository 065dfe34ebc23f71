/*
 * Draws the page of sites: tiles on top, then a table of searched rows with a filter bar and a
 * panel for the rows selected. What the user may do decides which columns are declared.
 * useInventoryList takes these with the tiles and the search, and hands back the list, the columns
 * and the saved filter that header, table and filter bar share. Tiles and filter bar both report a
 * choice through the same choose. Bulk edits go back through showChange, which patches the answers
 * of the search.
 */
import '../columns.texts';
import { useMemo } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { useRowPanels } from '@/components/sidePanel/useRowPanels';
import { SelectionPanel } from '@/components/table/SelectionPanel';
import { type ServedColumn, ServedTable } from '@/components/table/ServedTable';
import { useMediaQuery } from '@/components/useMediaQuery';
import { maySaveFilters, maySeeOrganizations } from '@/domain/people/userRights';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { AgentEditColumn } from '@/sites/bulk/AgentEditColumn';
import { afterChange, type SiteChange } from '@/sites/bulk/siteChange';
import { translate } from '../inventory.texts';
import { organizationCounters } from '../organizations/organizationQueries';
import { columnsOf } from '../rules/columnsOf';
import { InventoryFilterBar, SavableFilters } from '../savedFilters/InventoryFilterBar';
import { nothingLeft } from '../savedFilters/nothingLeft';
import { useInventoryList } from '../useInventoryList';
import { plainSiteColumns } from './plainSiteColumns';
import { SiteActionsCell } from './SiteActionsCell';
import { SiteTilesHeader } from './SiteTilesHeader';
import { siteCells } from './siteCells';
import { siteColumns } from './siteColumns';
import { changeSites, searchedSites } from './siteQueries';
import { siteTiles } from './siteTiles';

/**
 * Stays out of the declared columns, so useInventoryList gets neither its id nor its empty title.
 * It is appended to what that hook returns and brings its own cell instead of one from siteCells.
 */
const actionsColumn: ServedColumn<SearchedSite> = {
  id: 'actions',
  title: '',
  label: translate('SITE_ACTIONS.TITLE'),
  width: 56,
  pinned: 'right',
  cell: (site) => <SiteActionsCell site={site} />,
};

/** A phone shows both whole, between the box and the actions of a row. */
const widthsOnPhone: Record<string, number> = { display_name: 160, status: 108 };

/**
 * Sorting goes by column id, not by search field: siteColumns ties importantDevicesOffline to
 * counters.important_devices_offline.
 */
const initial = { sortBy: [{ id: 'importantDevicesOffline', desc: true }] };

/** All sites of the account. */
export function SitesTab() {
  // The result is a dependency of the memo below, so each new object from here rebuilds the
  // declared columns.
  const kind = useLive(() => {
    const user = inject('userService').getUser();
    return {
      isSaffron: user.isSaffron(),
      isMinion: user.isMinion(),
      isCorporate: user.isCorporate(),
      mayOrganize: maySeeOrganizations(user) === true,
      mayFilter: Boolean(user.features.can_create_custom_filter),
      maySave: maySaveFilters(user) === true,
    };
  });
  const { answer: organizations } = useAnswer(
    kind.mayOrganize ? organizationCounters() : undefined,
  );
  // A known total of 0 is what hides the column. While there is no answer, undefined !== 0 holds
  // and the column stays.
  const hasOrganizations = organizations?.total !== 0;
  const isPhone = useMediaQuery('(max-width: 700px)');
  const declared = useMemo(
    () =>
      [...siteColumns(kind), ...plainSiteColumns]
        .filter(({ id }) => hasOrganizations || id !== 'organization.name')
        .map((column) => {
          // On a phone display_name shrinks from 200 to 160 and status from 165 to 108. Other ids
          // find nothing in widthsOnPhone and keep their declared width.
          const width = (isPhone && widthsOnPhone[column.id]) || column.width;
          // A column without a width gets no width key at all. The cell is undefined for ids that
          // siteCells lacks, such as keeper.name.
          return { ...column, ...(width && { width }), cell: siteCells[column.id] };
        }),
    [kind, hasOrganizations, isPhone],
  );
  const { list, columns, onColumnsChange, tile, savedFilter, choose } = useInventoryList({
    entity: 'agent',
    columns: declared,
    tiles: siteTiles,
    initial,
    search: searchedSites,
  });
  // Memoized so that the table gets the same array until the columns change.
  const shown = useMemo(() => [...columns, actionsColumn], [columns]);

  return (
    <>
      <SiteTilesHeader
        list={list}
        rule={savedFilter?.rule_filter}
        tile={tile}
        savedFilter={savedFilter}
        mayFilter={kind.mayFilter}
        onChoose={choose}
      />
      <SavableFilters>
        <ServedTable
          aria-label={translate('INVENTORY_DASHBOARD.SITES.HEADER.TOTAL')}
          search={translate('INVENTORY_DASHBOARD.SEARCH_SITES')}
          list={list}
          columns={shown}
          onColumnsChange={onColumnsChange}
          openRow={useRowPanels().openRow}
          empty={
            <Placeholder
              iconName="site-explorer"
              title={translate('INVENTORY_DASHBOARD.NO_SITES')}
            />
          }
          notFound={nothingLeft(savedFilter, list.view.filters, columnsOf('AGENT'))}
          actions={
            <SelectionPanel
              list={list}
              title={translate('INVENTORY_DASHBOARD.SITES_SELECTED', {
                count: list.selected.length,
              })}
            >
              <AgentEditColumn agents={list.selected} onAgentsUpdate={showChange} />
            </SelectionPanel>
          }
          tools={
            <InventoryFilterBar
              entity="AGENT"
              columns={columnsOf('AGENT')}
              view={list.view}
              savedFilter={savedFilter}
              maySave={kind.maySave}
              onChoose={choose}
            />
          }
        />
      </SavableFilters>
    </>
  );
}

/**
 * One change goes to many sites, but afterChange works out the new fields for each site from its
 * own present state.
 */
const showChange = (ids: readonly number[], change: SiteChange) =>
  changeSites(ids, (site) => afterChange(site, change));
