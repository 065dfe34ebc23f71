/*
 * Turns the site's devices into the rows on screen. findDevices applies the rules and the search;
 * getSortedDevices then sorts, narrows to the category, groups and at last filters by status. The
 * result is also stored in the device service, so a call does more than return rows.
 */
import type { Device } from '@/domain/devices/Device';
import { workedOut } from '@/domain/devices/openSite/workedOut';
import { inject } from '@/platform/injector';
import { searchKeys } from '../listChoices';
import { createFilterTest } from '../search/createFilterTest';
import { belongsTo } from './belongsTo';
import type { CountedChoices } from './countDevices';
import { type DeviceRow, filterRows, groupDevices } from './deviceGrouping';
import { inDirection, orderSiteDevices } from './deviceSorting';
import type { DeviceRules, SearchedListOptions } from './listAddress';

type Search = Pick<SearchedListOptions, 'searchText' | 'searchFilters'>;

/** The devices of the open site that a person has searched for. */
export const findDevices = (
  { searchText, searchFilters }: Search,
  { filterRules, useAndOperator, compareToLowercase }: DeviceRules = {},
): readonly Device[] => {
  // A tuple in the order in which getDevicesWithRules gets its arguments, since it is spread into
  // that call below.
  const rules = [filterRules, useAndOperator, compareToLowercase] as const;
  return workedOut('found devices', [searchText, searchFilters, rules], () => {
    // What is pasted often has blanks around it.
    const text = searchText.trim();
    const matches = inject('filtersService').generateObjectMatchingFunction(text, searchKeys);
    const devices = inject('entitiesService')
      .getDevicesWithRules(...rules)
      .filter(matches);
    return searchFilters.length > 0 ? devices.filter(createFilterTest(searchFilters)) : devices;
  });
};

/** The category of devices that no outlet powers. */
const NOT_PLUGGED = 5;

/** The rows of the open site's device list. The spreadsheet export writes what it finds there. */
export function getSortedDevices(
  options: SearchedListOptions,
  { categories }: CountedChoices,
  rules: DeviceRules = {},
): DeviceRow[] {
  const { activeCategoryId, activeStatusFilter, sortBy, sortByReverse, groupBy } = options;
  const { searchText, searchFilters } = options;
  const { property } = sortBy;
  // Direction, category, status and grouping are no part of this step; they are applied to its
  // result further down.
  const order = workedOut(`devices by ${property}`, [searchText, searchFilters, rules], () =>
    orderSiteDevices(findDevices(options, rules), property),
  );
  const currentCategory = categories.find(({ category_id }) => category_id === activeCategoryId);
  // Outside that category this is undefined, which no id equals, so the filter below drops
  // nothing.
  const leftOut = activeCategoryId === NOT_PLUGGED ? rules.blackListDeviceId : undefined;
  const sorted = inDirection(order, sortByReverse)
    .filter(belongsTo(currentCategory))
    .filter(({ id }) => id !== leftOut);
  // Grouping comes before the status filter, so headers count the whole group: with just offline
  // devices shown, a header can still say 1 online and 1 offline. filterRows then drops headers
  // left without devices.
  const all = groupBy.property ? groupDevices(sorted, groupBy.property) : sorted;
  const rows = activeStatusFilter ? filterRows(all, activeStatusFilter.filterFn) : all;
  // Each call replaces what the one before has stored, headers included.
  inject('deviceService').data.filteredDevices = rows;
  return rows;
}
