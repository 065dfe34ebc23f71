import type { RawParams } from '@uirouter/core';
import { readOrder, writeOrder } from '@/components/orderInAddress';
import type { GroupChoice, SortChoice } from '../choices';
import { readFilters, writeFilters } from '../search/filterAddress';
import type { SiteListOptions } from './getSortedDevices';
import type { SiteChoices } from './siteChoices';

/** Other screens lead to these devices; they hold until a person chooses something else. */
interface Preset {
  display_vital?: boolean;
  display_offline?: boolean;
  display_online?: boolean;
}

const withoutPreset: Required<Preset> = {
  display_vital: false,
  display_offline: false,
  display_online: false,
};

/** What an address asks for; what it can't mean counts as not given. */
export function readAddress(address: RawParams, choices: SiteChoices): SiteListOptions {
  const { categories, statusFilters, sortChoices, groupChoices } = choices;
  const { search, filter, category, status } = presetOf(address) ?? address;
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

export function writeAddress(
  options: SiteListOptions,
  { categories, sortChoices }: SiteChoices,
): RawParams {
  const { activeCategoryId, activeStatusFilter, sortBy, sortByReverse, groupBy } = options;
  const category = categories.find(({ category_id }) => category_id === activeCategoryId);
  const isUsualOrder = sortBy === sortChoices[0] && !sortByReverse;
  return {
    ...withoutPreset,
    search: options.searchText,
    filter: writeFilters(options.searchFilters),
    category: activeCategoryId ? category?.code : '',
    status: activeStatusFilter?.value ?? '',
    sort: isUsualOrder ? '' : writeOrder(sortBy.property, sortByReverse),
    group: groupBy.property || '',
  };
}

function presetOf({ display_vital, display_offline, display_online }: Preset) {
  if (!display_vital && !display_offline && !display_online) return undefined;
  return {
    search: '',
    filter: [],
    category: display_vital ? 'important' : '',
    status: display_offline ? 'offline' : display_online ? 'online' : '',
  };
}
