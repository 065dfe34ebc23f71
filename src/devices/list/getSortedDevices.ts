import type { DeviceFilter } from '@/api/deviceFilters';
import type { Device } from '@/entities/Device';
import { inject } from '@/platform/injector';
import type { DeviceCategory } from '@/services/categoryService';
import { type DeviceListFilters, type DeviceStatusFilter, searchKeys } from '../choices';
import { createFilterTest } from '../search/createFilterTest';
import { belongsTo } from './belongsTo';
import { type DeviceRow, filterRows, groupDevices } from './deviceGrouping';
import { sortSiteDevices } from './deviceSorting';

export interface SiteListOptions extends DeviceListFilters {
  searchText: string;
  /** What single fields must hold besides. */
  searchFilters: readonly DeviceFilter[];
}

interface Choices {
  categories: readonly DeviceCategory[];
  statusFilters: readonly DeviceStatusFilter[];
}

interface SiteRows {
  rows: DeviceRow[];
  /** How many devices each choice would show while the others stay. */
  counts: DeviceCounts;
}

export interface DeviceCounts {
  categories: Record<DeviceCategory['category_id'], number>;
  statuses: Record<DeviceStatusFilter['value'], number>;
}

/** The rows of the open site's device list. The spreadsheet export writes what it finds there. */
export function getSortedDevices(options: SiteListOptions, choices: Choices): SiteRows {
  const { sortBy, sortByReverse, groupBy, activeStatusFilter } = options;
  const found = findDevices(options);
  const currentCategory = choices.categories.find(
    ({ category_id }) => category_id === options.activeCategoryId,
  );
  const inCategory = found.filter(belongsTo(currentCategory));
  const sorted = sortSiteDevices(inCategory, sortBy.property, sortByReverse);
  const rows = groupBy.property ? groupDevices(sorted, groupBy.property) : sorted;
  const shown = activeStatusFilter ? filterRows(rows, activeStatusFilter.filterFn) : rows;
  inject('deviceService').data.filteredDevices = shown;

  const withStatus = activeStatusFilter ? found.filter(activeStatusFilter.filterFn) : found;
  return {
    rows: shown,
    counts: {
      categories: countEach(choices.categories, 'category_id', withStatus, belongsTo),
      statuses: countEach(choices.statusFilters, 'value', inCategory, ({ filterFn }) => filterFn),
    },
  };
}

function findDevices({ searchText, searchFilters }: SiteListOptions): Device[] {
  const matches = inject('filtersService').generateObjectMatchingFunction(searchText, searchKeys);
  const devices = inject('entitiesService').getDevicesWithRules().filter(matches);
  return searchFilters.length > 0 ? devices.filter(createFilterTest(searchFilters)) : devices;
}

function countEach<Choice, Key extends keyof Choice>(
  choices: readonly Choice[],
  key: Key,
  devices: readonly Device[],
  testOf: (choice: Choice) => (device: Device) => boolean,
): Record<string, number> {
  return Object.fromEntries(
    choices.map((choice) => [choice[key], devices.filter(testOf(choice)).length]),
  );
}
