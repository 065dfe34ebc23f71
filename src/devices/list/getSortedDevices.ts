import type { Device } from '@/domain/devices/Device';
import { workedOut } from '@/domain/devices/openSite/workedOut';
import { inject } from '@/platform/injector';
import { searchKeys } from '../choices';
import { createFilterTest } from '../search/createFilterTest';
import { belongsTo } from './belongsTo';
import type { CountedChoices } from './countDevices';
import { type DeviceRow, filterRows, groupDevices } from './deviceGrouping';
import { inDirection, orderSiteDevices } from './deviceSorting';
import type { SearchedListOptions } from './listAddress';

type Search = Pick<SearchedListOptions, 'searchText' | 'searchFilters'>;

/** The devices of the open site that a person has searched for. */
export const findDevices = ({ searchText, searchFilters }: Search): readonly Device[] =>
  workedOut('found devices', [searchText, searchFilters], () => {
    // What is pasted often has blanks around it.
    const text = searchText.trim();
    const matches = inject('filtersService').generateObjectMatchingFunction(text, searchKeys);
    const devices = inject('entitiesService').getDevicesWithRules().filter(matches);
    return searchFilters.length > 0 ? devices.filter(createFilterTest(searchFilters)) : devices;
  });

/** The rows of the open site's device list. The spreadsheet export writes what it finds there. */
export function getSortedDevices(
  options: SearchedListOptions,
  { categories }: CountedChoices,
): DeviceRow[] {
  const { activeCategoryId, activeStatusFilter, sortBy, sortByReverse, groupBy } = options;
  const { searchText, searchFilters } = options;
  const { property } = sortBy;
  const order = workedOut(`devices by ${property}`, [searchText, searchFilters], () =>
    orderSiteDevices(findDevices(options), property),
  );
  const currentCategory = categories.find(({ category_id }) => category_id === activeCategoryId);
  const sorted = inDirection(order, sortByReverse).filter(belongsTo(currentCategory));
  const all = groupBy.property ? groupDevices(sorted, groupBy.property) : sorted;
  const rows = activeStatusFilter ? filterRows(all, activeStatusFilter.filterFn) : all;
  inject('deviceService').data.filteredDevices = rows;
  return rows;
}
