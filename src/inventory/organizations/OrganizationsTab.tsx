/*
 * Puts together the organizations tab: tiles with counts on top, below them a searchable table
 * with a panel for the selected rows. The service decides which organizations are listed and in
 * which order, while the store supplies their current contents. The selection lives in the list:
 * the name cells set it through a context, the edit column reads its ids, and a deletion empties
 * it.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import { useRowPanels } from '@/components/sidePanel/useRowPanels';
import { SelectionPanel } from '@/components/table/SelectionPanel';
import { ServedTable } from '@/components/table/ServedTable';
import type { RootState } from '@/domain/core/store';
import type { Organization } from '@/domain/organizations/organizationTable';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { openLayer } from '@/kit/layers/openLayer';
import { Placeholder } from '@/kit/Placeholder';
import { SvgIcon } from '@/kit/SvgIcon';
import { track } from '@/platform/track';
import { translate as translateInventory } from '../inventory.texts';
import { FilterTile } from '../tiles/FilterTile';
import { HeaderTile } from '../tiles/HeaderTile';
import { trackInTable } from '../tracking';
import { useInventoryList } from '../useInventoryList';
import { CreateOrganizationPopup } from './CreateOrganizationPopup';
import { OrganizationsEditColumn } from './OrganizationsEditColumn';
import { EditOrganizationContext, organizationCells } from './organizationCells';
import { organizationColumns } from './organizationColumns';
import { organizationCounters, searchedOrganizations } from './organizationQueries';
import { translate } from './organizations.texts';
import { organizationTiles } from './organizationTiles';

/**
 * Joins each column with its cell by id; a column without one gets undefined and shows its text.
 * Built once outside the component, so the array stays the same from render to render.
 */
const declared = organizationColumns.map((column) => ({
  ...column,
  cell: organizationCells[column.id],
}));
/**
 * Starts sorted by name, from A to Z.
 */
const initial = { sortBy: [{ id: 'organizationName', desc: false }] };
/**
 * Shared by the plus button in the header and the button shown when the table is empty.
 */
const create = () => openLayer(CreateOrganizationPopup, {});

/** The customers of the account, with their sites and the people to turn to. */
export function OrganizationsTab() {
  // The chosen tile and the function that chooses one come from the same hook as the list, so the
  // tile can take part in the search.
  const { list, columns, onColumnsChange, tile, choose } = useInventoryList<Organization>({
    entity: 'organization',
    columns: declared,
    tiles: organizationTiles,
    initial,
    search: searchedOrganizations,
  });
  // Changes that people make show at once, and what was deleted is gone.
  const known = useSelector(({ orm }: RootState) => orm.Organization.entities);
  // Keeps the order of the answer but takes each entry from the store. If the answer lists 4, 9
  // and 2, and 9 has left the store, the rows are 4 and 2. While there is no answer, rows stays
  // undefined, which differs from an empty list. The memo keeps the array the same until one of
  // its two sources changes.
  const rows = useMemo(() => list.rows?.flatMap(({ id }) => known[id] ?? []), [list.rows, known]);
  // Counted from the sites in the store, so this tile needs neither a loading state nor a text for
  // failure.
  const unlinked = useSelector(agentsSelectors.selectAllUnlinked).length;
  const { answer: counters, hasFailed } = useAnswer(organizationCounters());
  // Takes the place of a figure only when there are no counters. If an answer is at hand it is
  // shown, even with hasFailed set.
  const notCounted = hasFailed ? translateInventory('INVENTORY_DASHBOARD.NOT_COUNTED') : undefined;

  // The table gets the list with its rows replaced by those from the store, while the selection
  // panel works on the list itself. The call of useRowPanels among the props is a hook, so it must
  // not move into a condition or a callback. Selecting from a name cell passes an array of one,
  // which replaces what was ticked before.
  return (
    <>
      <Card className="tvx-tile-strip">
        <HeaderTile
          value={counters?.total ?? notCounted}
          isLoading={!counters && !hasFailed}
          title={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.HEADER.TOTAL_COUNT')}
        >
          <Button
            type="option"
            variant="positive"
            height="small"
            aria-label={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.CREATE_ORGANIZATION')}
            onClick={() => {
              // Tracked here and not in the shared function, so the event stands for the plus
              // button alone.
              track('INVENTORY_DASHBOARD_ORGANIZATIONS_ADD_ORG');
              create();
            }}
          >
            <SvgIcon iconName="plus" />
          </Button>
        </HeaderTile>
        <FilterTile
          tile={organizationTiles.withSitesOffline}
          title={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.WITH_OFFLINE_SITES')}
          count={counters?.withSitesOffline ?? notCounted}
          chosen={tile}
          onChoose={choose}
          event="INVENTORY_DASHBOARD_ORGANIZATIONS_HEADER_FILTER"
        />
        <HeaderTile
          value={unlinked}
          title={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.SITES_WITHOUT_ORGANIZATION')}
        />
      </Card>
      <EditOrganizationContext value={(organization) => list.select([organization])}>
        <ServedTable
          aria-label={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.HEADER.TOTAL_COUNT')}
          search={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.SEARCH')}
          list={{ ...list, rows }}
          columns={columns}
          onColumnsChange={onColumnsChange}
          openRow={useRowPanels().openRow}
          onTick={(ticked) => trackInTable(`SELECT_${ticked}_CHECKBOX`)}
          empty={
            <Placeholder
              iconName="organization"
              title={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.NONE')}
              hint={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.NONE_HINT')}
            >
              <Button variant="positive" onClick={create}>
                {translate('INVENTORY_DASHBOARD.ORGANIZATIONS.CREATE_ORGANIZATION')}
              </Button>
            </Placeholder>
          }
          actions={
            <SelectionPanel
              list={list}
              title={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.SELECTED', {
                count: list.selected.length,
              })}
            >
              <OrganizationsEditColumn
                ids={list.selected.map(({ id }) => id)}
                onDeleted={() => list.select([])}
              />
            </SelectionPanel>
          }
        />
      </EditOrganizationContext>
    </>
  );
}
