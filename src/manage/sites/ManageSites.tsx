/*
 * Shows the sites found over the whole account, with a column beside them to change those
 * selected. Search, filters and list options live in the address. The search brings site objects,
 * which are read into plain rows, then narrowed, ordered and counted by the options, and the
 * selection works on the result. Accepted changes go back into the site objects, from which the
 * rows are read anew.
 */
import { OutcomeCard } from '@/components/outcome/OutcomeCard';
import { SelectionFrame } from '@/components/selection/SelectionFrame';
import { useAddressParams } from '@/components/useAddressParams';
import { SelectionNotes } from '@/devices/list/SelectionNotes';
import { DeviceSearch } from '@/devices/search/DeviceSearch';
import { readFilters, writeFilters } from '@/devices/search/filterAddress';
import { useLive } from '@/platform/live';
import { AgentEditColumn } from '@/sites/bulk/AgentEditColumn';
import { translate as translateSelection } from '@/sites/bulk/bulk.texts';
import { afterChange, type SiteChange } from '@/sites/bulk/siteChange';
import { SEARCH_LIMIT } from '../searchLimits';
import { listSites } from './listSites';
import { SiteListFilters } from './SiteListFilters';
import { SiteRows } from './SiteRows';
import { SitesPlaceholder } from './SitesPlaceholder';
import { readSiteListOptions, type SiteListOptions, writeSiteListOptions } from './siteListOptions';
import { readSiteRow } from './siteRow';
import { translate } from './sites.texts';
import { useSiteSearch } from './useSiteSearch';
import { useSiteSelection } from './useSiteSelection';
import '@/devices/list/DeviceList.css';

/** Finds sites over the whole account, and changes many of them at once. */
export function ManageSites() {
  // Both tabs share one address; this one uses only the parameters that begin with "site".
  const [address, changeAddress] = useAddressParams();
  const searchText = address.siteSearch ?? '';
  const searchFilters = readFilters(address.siteFilter ?? [], 'agent');
  const options = readSiteListOptions(address);
  // Laid over all current options, so that choosing a status keeps order and groups. Search text
  // and filters are written separately.
  const change = (changes: Partial<SiteListOptions>) =>
    changeAddress(writeSiteListOptions({ ...options, ...changes }));

  const search = useSiteSearch(searchText, searchFilters);
  // The rows are read from the site objects inside useLive, so that what takeIn writes into them
  // shows without another search.
  const found = useLive(() => search.sites.map(readSiteRow));
  // The counts go to the status buttons, the sites to the selection, and the rows to the list;
  // without rows the placeholder stands there.
  const { sites, rows, counts } = listSites(found, options);
  // Gets everything found as well as what the options leave, since a selected site may not be
  // among the rows that show.
  const selection = useSiteSelection(found, sites);
  const { selected, selectedIds, deselect } = selection;

  // Takes over what the service has accepted, so that list and column show it at once. If seven of
  // eight sites accept a new e-mail, only those seven ids may be passed, and the eighth keeps its
  // old value.
  function takeIn(ids: readonly number[], siteChange: SiteChange) {
    for (const site of search.sites) {
      // Worked out for each site from its own values, since one change can meet sites that differ
      // in everything else.
      if (ids.includes(site.id)) site.updateAgentWith(afterChange(site, siteChange));
    }
  }

  return (
    <div className="tvx-device-list" aria-busy={search.isFormer}>
      <SelectionFrame
        hasSelection={selected.length > 0}
        title={translateSelection('AGENT_SIDE_COLUMN.SELECTED', { count: selected.length })}
        detail={
          <SelectionNotes
            rows={sites.map(({ id }) => id)}
            selectedDevices={selectedIds}
            onDeselect={deselect}
          />
        }
        column={<AgentEditColumn agents={selected} onAgentsUpdate={takeIn} />}
        onEnd={() => deselect(selectedIds)}
      >
        <div className="tvx-device-list__tools">
          <DeviceSearch
            entity="agent"
            inputPlaceholder={translate('MANAGE.SITES.SEARCH')}
            searchText={searchText}
            filters={searchFilters}
            isLoading={search.isLoading}
            cutAfter={search.hasMore ? SEARCH_LIMIT : undefined}
            onPerformSearch={(text, filters) =>
              changeAddress({ siteSearch: text, siteFilter: writeFilters(filters) })
            }
          />
          <SiteListFilters
            options={options}
            counts={search.isEnough ? counts : undefined}
            onChange={change}
          />
        </div>
        <OutcomeCard />
        {rows.length > 0 ? (
          <SiteRows
            rows={rows}
            options={options}
            question={JSON.stringify([searchText, address.siteFilter, options])}
            searchText={searchText}
            selection={selection}
            onSort={change}
          />
        ) : (
          <SitesPlaceholder {...search} />
        )}
      </SelectionFrame>
    </div>
  );
}
