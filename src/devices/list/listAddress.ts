import type { RawParams } from '@uirouter/core';
import { readOrder, writeOrder } from '@/components/orderInAddress';
import type { Rules } from '@/domain/core/matchesRules';
import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import type { ChosenDeviceFilters, GroupChoice, SortChoice } from '../listChoices';
import { readFilters, writeFilters } from '../search/filterAddress';
import type { CountedChoices } from './countDevices';

export interface SearchedListOptions extends ChosenDeviceFilters {
  searchText: string;
  /** What single fields must hold besides. */
  searchFilters: readonly DeviceFilter[];
}

/** What the screen around a list asks of its devices; people can't change it. */
export interface DeviceRules {
  filterRules?: Rules | undefined;
  /** All rules must hold; else one is enough. */
  useAndOperator?: boolean | undefined;
  compareToLowercase?: boolean | undefined;
  /** Never a candidate for an outlet, such as the device that has the outlets. */
  blackListDeviceId?: number | undefined;
}

/** All that can be chosen for a list of devices. */
export interface ListChoices extends CountedChoices {
  sortChoices: readonly SortChoice[];
  groupChoices: readonly GroupChoice[];
}

/** What an address asks for; what it can't mean counts as not given. */
export function readListAddress(address: RawParams, choices: ListChoices): SearchedListOptions {
  const { categories, statusFilters, sortChoices, groupChoices } = choices;
  const { search, filter, category, status } = address;
  const { property, isDescending } = readOrder(address.sort ?? '');
  const sortBy = sortChoices.find((choice) => choice.property === property);
  return {
    searchText: search ?? '',
    searchFilters: readFilters(filter ?? []),
    activeCategoryId: categories.find(({ code }) => code === category)?.category_id ?? 0,
    activeStatusFilter: statusFilters.find(({ value }) => value === status),
    sortBy: sortBy ?? (sortChoices[0] as SortChoice),
    sortByReverse: Boolean(sortBy) && isDescending,
    groupBy:
      groupChoices.find((choice) => choice.property === address.group) ??
      (groupChoices[0] as GroupChoice),
  };
}

export function writeListAddress(
  options: SearchedListOptions,
  { categories, sortChoices }: ListChoices,
): RawParams {
  const { activeCategoryId, activeStatusFilter, sortBy, sortByReverse, groupBy } = options;
  const category = categories.find(({ category_id }) => category_id === activeCategoryId);
  const isUsualOrder = sortBy === sortChoices[0] && !sortByReverse;
  return {
    search: options.searchText,
    filter: writeFilters(options.searchFilters),
    category: activeCategoryId ? category?.code : '',
    status: activeStatusFilter?.value ?? '',
    sort: isUsualOrder ? '' : writeOrder(sortBy.property, sortByReverse),
    group: groupBy.property || '',
  };
}
