import { useMemo, useState } from 'react';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { OutcomeCard } from '@/components/outcome/OutcomeCard';
import { SelectionFrame } from '@/components/selection/SelectionFrame';
import { useAddressParams } from '@/components/useAddressParams';
import { useMediaQuery } from '@/components/useMediaQuery';
import { selectionBoxOf } from '@/devices/list/selectionBox';
import { trackOnManage } from '@/devices/row/trackOnManage';
import { DeviceSearch } from '@/devices/search/DeviceSearch';
import { readFilters, writeFilters } from '@/devices/search/filterAddress';
import { LoadingBox } from '@/kit/LoadingBox';
import { Placeholder } from '@/kit/Placeholder';
import { useLive } from '@/platform/live';
import { AgentEditColumn } from '@/sites/bulk/AgentEditColumn';
import { translate as translateSelection } from '@/sites/bulk/bulk.texts';
import { afterChange, type SiteChange } from '@/sites/bulk/siteChange';
import { SEARCH_LIMIT } from '../devices/createDeviceSearch';
import { translate as translateManage } from '../manage.texts';
import { listSites } from './listSites';
import { SiteListFilters } from './SiteListFilters';
import { SiteRows } from './SiteRows';
import { readSiteListOptions, type SiteListOptions, writeSiteListOptions } from './siteListOptions';
import { readSiteRow } from './siteRow';
import { translate } from './sites.texts';
import { useSiteSearch } from './useSiteSearch';
import '@/devices/list/DeviceList.css';

/** Finds sites over the whole account, and changes many of them at once. */
export function ManageSites() {
  const [address, changeAddress] = useAddressParams();
  const searchText = address.siteSearch ?? '';
  const searchFilters = readFilters(address.siteFilter ?? [], 'agent');
  const options = readSiteListOptions(address);
  const change = (changes: Partial<SiteListOptions>) =>
    changeAddress(writeSiteListOptions({ ...options, ...changes }));

  const { sites, hasMore, isEnough, isLoading, hasFailed, searchAgain } = useSiteSearch(
    searchText,
    searchFilters,
  );
  const found = useLive(() => sites.map(readSiteRow));
  const list = listSites(found, options);
  const [ticked, tick] = useState<ReadonlySet<number>>(new Set());
  // What isn't found any more would be changed unseen.
  const selected = found.filter(({ id }) => ticked.has(id));
  const selectedIds = useMemo(() => new Set(selected.map(({ id }) => id)), [selected]);
  const isPhone = useMediaQuery('(max-width: 700px)');
  const isFirst = isLoading && found.length === 0;

  function selectAll() {
    // Only a full box clears: one that is partly ticked takes in everything that is shown.
    const isFull = selectionBoxOf(selected.length, found.length) === 'ticked';
    const operation = isFull ? 'Deselect All' : 'Select All';
    trackOnManage('MANAGE_SELECT_ALL', { page: 'Agents', operation });
    tick(new Set(isFull ? [] : [...selectedIds, ...list.sites.map(({ id }) => id)]));
  }
  function select(id: number, isSelected: boolean) {
    const others = [...selectedIds].filter((one) => one !== id);
    tick(new Set(isSelected ? [...others, id] : others));
  }
  function takeIn(ids: readonly number[], siteChange: SiteChange) {
    for (const site of sites) {
      if (ids.includes(site.id)) site.updateAgentWith(afterChange(site, siteChange));
    }
  }

  return (
    <div className="tvx-device-list">
      <SelectionFrame
        hasSelection={selected.length > 0}
        title={translateSelection('AGENT_SIDE_COLUMN.SELECTED', { count: selected.length })}
        column={<AgentEditColumn agents={selected} onAgentsUpdate={takeIn} />}
        onEnd={() => tick(new Set())}
      >
        <div className="tvx-device-list__tools">
          <DeviceSearch
            entity="agent"
            inputPlaceholder={translate('MANAGE.SITES.SEARCH')}
            searchText={searchText}
            filters={searchFilters}
            isLoading={isLoading}
            onPerformSearch={(text, filters) =>
              changeAddress({ siteSearch: text, siteFilter: writeFilters(filters) })
            }
          />
          <SiteListFilters options={options} counts={list.counts} onChange={change} />
        </div>
        {hasMore && (
          <p role="status">{translate('MANAGE.SITES.HAS_MORE', { count: SEARCH_LIMIT })}</p>
        )}
        <OutcomeCard />
        {list.rows.length > 0 ? (
          <SiteRows
            rows={list.rows}
            options={options}
            question={JSON.stringify([searchText, address.siteFilter, options])}
            selected={selectedIds}
            selectionBox={selectionBoxOf(selected.length, found.length)}
            isMultipleSelectionActive={isPhone && selected.length > 0}
            onSort={change}
            onSelect={select}
            onSelectAll={selectAll}
          />
        ) : (
          placeholder()
        )}
      </SelectionFrame>
    </div>
  );

  function placeholder() {
    if (hasFailed) return <ErrorPlaceholder show onTryAgainClickCallback={searchAgain} />;
    if (isFirst) {
      const text = translate('MANAGE.SITES.LOADING');
      return <LoadingBox loading width="100%" center="both" bottomText={text} />;
    }
    const [title, hint] = !isEnough
      ? [translateManage('MANAGE.SEARCH_FIRST'), translateManage('MANAGE.SEARCH_FIRST_HINT')]
      : found.length === 0
        ? [translate('MANAGE.SITES.NO_MATCH'), translate('MANAGE.SITES.NO_MATCH_HINT')]
        : [translate('MANAGE.SITES.NONE'), translate('MANAGE.SITES.NONE_HINT')];
    return <Placeholder role="status" iconName="search" title={title} hint={hint} />;
  }
}
