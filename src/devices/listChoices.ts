import '@/sites/sites.texts';
import type { Device } from '@/domain/devices/Device';
import type { TextKey } from '@/platform/texts';
import { translate } from './devices.texts';

/** What a device list is sorted by: a dotted path into the device, and its name for people. */
export interface SortChoice {
  property: string;
  name: string;
}

/** What a device list is grouped by; `false` stands for no groups. */
export interface GroupChoice {
  property: string | false;
  name: string;
}

/** A further filter that the screen around a device list brings along. */
export interface DeviceStatusFilter {
  value: string | number;
  label: string;
  filterFn: (device: Device) => boolean;
}

/** Where a search in a device list looks, as dotted paths into the device. */
export const searchKeys = [
  'ip',
  'name',
  'mac',
  'computed_location',
  'enriched_vendor.name',
  'enriched_model',
  'customer_name',
  'ip_addresses',
] as const;

export const defaultCategoryCodes = ['all', 'favorites', 'important', 'indifferent', 'plugged_in'];

const choice = <Property>(property: Property, label: TextKey) => ({
  property,
  name: translate(label),
});

/** Searches over all sites tell the site of a device, but not how often it comes and goes. */
export const getSortChoices = (isInsideSite = true): SortChoice[] => [
  choice('name', 'NAME'),
  ...(isInsideSite ? [] : [choice('agent_name', 'AGENT_LABEL')]),
  choice('ip_blocks', 'IP_ADDRESS'),
  choice('last_status_change', 'LAST_STATUS_CHANGE'),
  ...(isInsideSite ? [choice('count_status_change', 'STATUS_COUNT')] : []),
];

/** What happened last, most often or most slowly is what people look for. */
const HIGHEST_FIRST = ['last_status_change', 'count_status_change', 'rtd.latest_median'];

/** The order in which a list begins that is sorted by something else. */
export const orderBy = (sortBy: SortChoice) => ({
  sortBy,
  sortByReverse: HIGHEST_FIRST.includes(sortBy.property),
});

/** A list of several sites can also be grouped by them. */
export const getGroupChoices = (isInsideSite = true): GroupChoice[] => [
  choice(false, 'DEVICE.LIST.NO_GROUP'),
  ...(isInsideSite ? [] : [choice('agent_name', 'AGENT_LABEL')]),
  choice('enriched_vendor.name', 'MAKE'),
  choice('typeLabel', 'TYPE'),
  choice('typeGroupLabel', 'CATEGORY'),
  choice('details.room', 'LOCATION'),
  choice('details.zone', 'ZONE'),
];

/** What is chosen for a device list. */
export interface ChosenDeviceFilters {
  sortBy: SortChoice;
  sortByReverse: boolean;
  activeCategoryId: number;
  activeStatusFilter: DeviceStatusFilter | undefined;
  groupBy: GroupChoice;
}
