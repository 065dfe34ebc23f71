import '../columns.texts';
import { useMemo } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { useRowPanels } from '@/components/sidePanel/useRowPanels';
import { SelectionPanel } from '@/components/table/SelectionPanel';
import { type ServedColumn, ServedTable } from '@/components/table/ServedTable';
import { Card } from '@/kit/Card';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { AgentEditColumn } from '@/sites/bulk/AgentEditColumn';
import { afterChange, type SiteChange } from '@/sites/bulk/siteChange';
import { AddSiteButton } from '@/sites/list/AddSiteButton';
import { translate } from '../inventory.texts';
import { FilterTile } from '../tiles/FilterTile';
import { HeaderTile } from '../tiles/HeaderTile';
import { SavedFilterTile } from '../tiles/SavedFilterTile';
import { useInventoryList } from '../useInventoryList';
import { plainSiteColumns } from './plainSiteColumns';
import { SiteActionsCell } from './SiteActionsCell';
import { isOnline, siteCells } from './siteCells';
import { siteColumns } from './siteColumns';
import { changeSites, searchedSites, siteCounters } from './siteQueries';
import { siteTiles } from './siteTiles';

const actionsColumn: ServedColumn<SearchedSite> = {
  id: 'actions',
  title: '',
  width: 56,
  pinned: 'right',
  cell: (site) => <SiteActionsCell site={site} />,
};

const initial = { sortBy: [{ id: 'importantDevicesOffline', desc: true }] };

/** All sites of the account. */
export function SitesTab() {
  const kind = useLive(() => {
    const user = inject('userService').getUser();
    return {
      isSaffron: user.isSaffron(),
      isMinion: user.isMinion(),
      isCorporate: user.isCorporate(),
      mayFilter: Boolean(user.features.can_create_custom_filter),
    };
  });
  const declared = useMemo(
    () =>
      [...siteColumns(kind), ...plainSiteColumns].map((column) => ({
        ...column,
        cell: siteCells[column.id],
      })),
    [kind],
  );
  const { list, columns, onColumnsChange, tile, savedFilter, choose } = useInventoryList({
    entity: 'agent',
    columns: declared,
    tiles: siteTiles,
    initial,
    search: searchedSites,
  });
  const shown = useMemo(() => [...columns, actionsColumn], [columns]);
  const counters = useAnswer(siteCounters(), { since: list.rows });
  const countOf = (name: keyof typeof siteTiles | 'total') =>
    counters.answer?.[name] ??
    (counters.hasFailed ? translate('INVENTORY_DASHBOARD.NOT_COUNTED') : undefined);
  const filterTile = {
    chosen: tile,
    onChoose: choose,
    event: 'INVENTORY_DASHBOARD_SITES_HEADER_FILTER',
  };

  return (
    <>
      <Card className="tvx-tile-strip">
        <HeaderTile
          value={countOf('total')}
          isLoading={countOf('total') === undefined}
          title={translate('INVENTORY_DASHBOARD.SITES.HEADER.TOTAL')}
        >
          <AddSiteButton isSmall />
        </HeaderTile>
        <FilterTile
          {...filterTile}
          tile={siteTiles.offline}
          title={translate('INVENTORY_DASHBOARD.SITES.HEADER.OFFLINE')}
          count={countOf('offline')}
        />
        <FilterTile
          {...filterTile}
          tile={siteTiles.withImportantOffline}
          title={translate('INVENTORY_DASHBOARD.SITES.HEADER.IMPORTANT_OFFLINE')}
          count={countOf('withImportantOffline')}
        />
        <FilterTile
          {...filterTile}
          tile={siteTiles.securityIssues}
          title={translate('INVENTORY_DASHBOARD.SITES.HEADER.SECURITY_ISSUES')}
          count={countOf('securityIssues')}
        />
        {kind.mayFilter && (
          <SavedFilterTile
            entity="AGENT"
            chosen={savedFilter}
            count={list.count}
            onChoose={choose}
          />
        )}
      </Card>
      <ServedTable
        aria-label={translate('INVENTORY_DASHBOARD.SITES.HEADER.TOTAL')}
        search={translate('INVENTORY_DASHBOARD.SEARCH_SITES')}
        list={list}
        columns={shown}
        onColumnsChange={onColumnsChange}
        openRow={useRowPanels().openRow}
        isDimmed={(site) => !isOnline(site)}
        empty={
          <Placeholder iconName="site-explorer" title={translate('INVENTORY_DASHBOARD.NO_SITES')} />
        }
        actions={
          <SelectionPanel
            list={list}
            title={translate('INVENTORY_DASHBOARD.SITES_SELECTED', { count: list.selected.length })}
          >
            <AgentEditColumn agents={list.selected} onAgentsUpdate={showChange} />
          </SelectionPanel>
        }
      />
    </>
  );
}

const showChange = (ids: readonly number[], change: SiteChange) =>
  changeSites(ids, (site) => afterChange(site, change));
