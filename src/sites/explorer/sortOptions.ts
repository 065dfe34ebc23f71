/*
 * Offers the orders and groupings of the explorer and decides what a choice among them leads to.
 * The lists depend on whether the user is a Saffron user, and each order carries its own first
 * direction, which `afterChoice` looks up.
 */
import type { TextKey } from '@/platform/texts';
import type { Sort, SortOption } from '../list/sort';
import { translate } from '../sites.texts';

interface ExplorerSortOption extends SortOption {
  defaultSortByDesc: boolean;
}

/**
 * The label is translated at each call, so the lists are built by functions and not once on
 * import.
 */
const option = (id: string, key: TextKey, defaultSortByDesc = false): ExplorerSortOption => ({
  id,
  label: translate(key),
  defaultSortByDesc,
});

/** Saffron users also keep sites for others and chat about them. */
export const getSortOptions = (isSaffron: boolean): ExplorerSortOption[] => [
  option('displayName', 'SITES_EXPLORER.SORT_FIELD.NAME'),
  option('creationTime', 'SITES_EXPLORER.SORT_FIELD.CREATION_DATE', true),
  option('lastStatusChange', 'SITES_EXPLORER.SORT_FIELD.LAST_STATUS_CHANGE'),
  ...(isSaffron ? [option('chatStatus', 'SITES_EXPLORER.SORT_FIELD.CHAT_STATUS')] : []),
  option('importantOfflineDevices', 'SITES_EXPLORER.SORT_FIELD.IMPORTANT_OFFLINE_DEVICES', true),
  option('securityIssues', 'SITES_EXPLORER.SORT_FIELD.SECURITY_ISSUES', true),
];

export const getGroupOptions = (isSaffron: boolean): SortOption[] => [
  { id: 'noGroup', label: translate('SITES_EXPLORER.GROUP_BY.NO_GROUP') },
  ...(isSaffron ? [{ id: 'keeper', label: translate('SITES_EXPLORER.GROUP_BY.KEEPER') }] : []),
];

export const initialSort = (isSaffron: boolean): Sort => ({
  sortBy: 'displayName',
  groupBy: isSaffron ? 'keeper' : 'noGroup',
  sortDesc: false,
});

/** Each order starts in the direction that people look for first; keepers are read by name. */
export function afterChoice(
  sort: Sort,
  { sortBy, groupBy }: Pick<Sort, 'sortBy' | 'groupBy'>,
): Sort {
  // Holds only on entering the grouping. Once sites are grouped by keeper, another order can be
  // chosen as usual.
  if (groupBy === 'keeper' && sort.groupBy !== 'keeper') {
    return { groupBy, sortBy: 'displayName', sortDesc: false };
  }
  // Looks in the full list, chat status included, so the kind of user needn't be known here. An
  // unknown id finds nothing and sorts ascending.
  const chosen = getSortOptions(true).find(({ id }) => id === sortBy);
  const sortDesc = sortBy === sort.sortBy ? sort.sortDesc : Boolean(chosen?.defaultSortByDesc);
  return { sortBy, groupBy, sortDesc };
}
