import type { DeviceFilter } from '@/requests/devices/deviceFilters';

/** The most that one search asks for. */
export const SEARCH_LIMIT = 300;

const MIN_CHAR_TO_SEARCH = 3;

/** A shorter text would find half of the account. */
export const isEnoughToSearch = (text: string, filters: readonly DeviceFilter[]): boolean =>
  text.length >= MIN_CHAR_TO_SEARCH || filters.length > 0;
