/*
 * Shows the devices found over the whole account and lets many be edited at once. The address is
 * the one place where search, filters, status, sorting and grouping are kept: they are read from
 * it on each render, handed to the search, and every change is written back to it. The list draws
 * what the search returns, and the edit column reports deletions and merges, which the search has
 * to take in.
 */
import { useMemo } from 'react';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { useAddressParams } from '@/components/useAddressParams';
import { DeviceEditColumn } from '@/devices/bulk/DeviceEditColumn';
import { DeviceList } from '@/devices/list/DeviceList';
import { type ListChoices, readListAddress, writeListAddress } from '@/devices/list/listAddress';
import { getStatusFilters } from '@/devices/list/siteChoices';
import { getGroupChoices, getSortChoices } from '@/devices/listChoices';
import { DeviceSearch } from '@/devices/search/DeviceSearch';
import { endSelection } from '@/devices/selection/deviceEdits';
import { inject } from '@/platform/injector';
import { SearchFirst } from '../SearchFirst';
import { SEARCH_LIMIT } from '../searchLimits';
import { useDeviceSearch } from './useDeviceSearch';

/**
 * One array serves both the choices read from the address and the list, so the two can't come to
 * differ.
 */
const CATEGORIES = ['all'];

const getChoices = (): ListChoices => ({
  categories: inject('categoryService').getCategories(CATEGORIES),
  statusFilters: getStatusFilters(false),
  sortChoices: getSortChoices(false),
  groupChoices: getGroupChoices(false),
});

/** Finds devices over the whole account, and changes many of them at once. */
export function ManageDevices() {
  // Built once while the screen is mounted; reading and writing the address must use the same
  // choices.
  const choices = useMemo(getChoices, []);
  const [address, changeAddress] = useAddressParams();
  const options = readListAddress(address, choices);
  const { searchText, searchFilters } = options;
  const found = useDeviceSearch(options);
  // A change is laid over the complete options before they are written, so a new status doesn't
  // drop the search text.
  const change = (changes: Partial<typeof options>) =>
    changeAddress(writeListAddress({ ...options, ...changes }, choices));

  return (
    <DeviceList
      devices={found.devices}
      filters={options}
      filterByCategories={CATEGORIES}
      sortingByProperties={choices.sortChoices}
      groupByOptions={choices.groupChoices}
      statusFilterProperties={choices.statusFilters}
      filterUpdatedCallback={change}
      question={JSON.stringify(['manage', writeListAddress(options, choices)])}
      isLoading={found.isFirst}
      isFormer={found.isFormer}
      isCut={found.isCut}
      showsSites
      navigateOnClick
      placeholder={placeholder()}
      pickAnAction={(deviceIds) => (
        <DeviceEditColumn
          deviceIds={deviceIds}
          onDevicesDeleted={(gone, hasFailed) => {
            // Deleted devices go at once, without a search. Only if some deletion failed is the
            // service asked again how things stand.
            found.forget(gone);
            if (hasFailed) found.searchAgain();
          }}
          onDevicesMerged={() => {
            // The ids are looked up in the search, since no open site holds these devices.
            endSelection(deviceIds, found.getDevice);
            void found.searchMerged();
          }}
        />
      )}
    >
      <DeviceSearch
        searchText={searchText}
        filters={searchFilters}
        isLoading={found.isLoading}
        cutAfter={found.hasMore ? SEARCH_LIMIT : undefined}
        onPerformSearch={(text, filters) => change({ searchText: text, searchFilters: filters })}
      />
    </DeviceList>
  );

  function placeholder() {
    // A failure comes before the other cases, since it needs the button to try again. With enough
    // entered the list gets no placeholder from here; otherwise people are asked to search first.
    if (found.hasFailed)
      return <ErrorPlaceholder show onTryAgainClickCallback={found.searchAgain} />;
    if (found.isEnough) return undefined;
    return <SearchFirst />;
  }
}
