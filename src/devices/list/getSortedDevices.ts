import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { type ChosenDeviceFilters, searchKeys } from '../choices';
import { createFilterTest } from '../search/createFilterTest';
import { belongsTo } from './belongsTo';
import type { CountedChoices } from './countDevices';
import { type DeviceRow, filterRows, groupDevices } from './deviceGrouping';
import { sortSiteDevices } from './deviceSorting';
import type { SearchedListOptions } from './listAddress';

/** The devices of the open site that a person has searched for. */
export function findDevices({
  searchText,
  searchFilters,
}: Pick<SearchedListOptions, 'searchText' | 'searchFilters'>): Device[] {
  // What is pasted often has blanks around it.
  const text = searchText.trim();
  const matches = inject('filtersService').generateObjectMatchingFunction(text, searchKeys);
  const devices = inject('entitiesService').getDevicesWithRules().filter(matches);
  return searchFilters.length > 0 ? devices.filter(createFilterTest(searchFilters)) : devices;
}

/** The rows of the open site's device list. The spreadsheet export writes what it finds there. */
export function getSortedDevices(
  found: readonly Device[],
  { activeCategoryId, activeStatusFilter, sortBy, sortByReverse, groupBy }: ChosenDeviceFilters,
  { categories }: CountedChoices,
): DeviceRow[] {
  const currentCategory = categories.find(({ category_id }) => category_id === activeCategoryId);
  const inCategory = found.filter(belongsTo(currentCategory));
  const sorted = sortSiteDevices(inCategory, sortBy.property, sortByReverse);
  const all = groupBy.property ? groupDevices(sorted, groupBy.property) : sorted;
  const rows = activeStatusFilter ? filterRows(all, activeStatusFilter.filterFn) : all;
  inject('deviceService').data.filteredDevices = rows;
  return rows;
}
