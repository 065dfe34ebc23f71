/*
 * Says which orders and groupings the list offers, what a choice among them leads to, and how the
 * last choice is kept in $localStorage. storeSort writes order and grouping as two entries, and
 * readStoredSort joins them again and has them checked against the options on offer.
 */
import { inject } from '@/platform/injector';
import type { Sort, SortOption } from '../list/sort';
import { readSort } from '../list/sortAddress';
import { translate } from '../sites.texts';
import { CHAT } from './overviewSorting';

/**
 * Each id has to be CHAT or a key that overviewSorting knows, because sorted falls back to the
 * name for others.
 */
export const sortOptionsFor = (isSaffron: boolean, hasScans: boolean): SortOption[] => [
  { id: 'display_name', label: translate('NAME') },
  { id: 'creation_time', label: translate('CREATION_DATE') },
  { id: 'status.last_change', label: translate('LAST_STATUS_CHANGE') },
  ...(isSaffron ? [{ id: CHAT, label: translate('SITES.OVERVIEW.CHAT') }] : []),
  ...(hasScans
    ? [{ id: 'discovered_issues_count', label: translate('SITES.OVERVIEW.FINDINGS') }]
    : []),
];

export const groupOptions = (): SortOption[] => [
  { id: 'no_grouping', label: translate('SITES_EXPLORER.GROUP_BY.NO_GROUP') },
  { id: 'KEEPER', label: translate('SITES_EXPLORER.GROUP_BY.KEEPER') },
];

/** The newest sites come first; any other order keeps the direction that it had, and the same one turns it round. */
export function afterChoice(sort: Sort, chosen: Pick<Sort, 'sortBy' | 'groupBy'>): Sort {
  // From name ascending, choosing creation_time gives descending; going back to the name then
  // stays descending. A new grouping with the same order keeps the direction.
  const isSame = chosen.sortBy === sort.sortBy;
  if (isSame && chosen.groupBy === sort.groupBy) return { ...sort, sortDesc: !sort.sortDesc };
  return { ...chosen, sortDesc: (!isSame && chosen.sortBy === 'creation_time') || sort.sortDesc };
}

interface StoredSorting {
  orderBy?: string;
  reverse?: '' | '-';
}

/**
 * The user's id is part of the name, so users of one browser keep separate choices.
 */
const storedName = (what: 'sorting' | 'grouping') =>
  `tarvex.user${inject('userService').getUserId()}.agent_${what}_options`;

/** As the user last left it, in any session. An order that is no longer offered does not count. */
export function readStoredSort(isSaffron: boolean, sortOptions: readonly SortOption[]): Sort {
  const { getObject } = inject('$localStorage');
  const sorting = getObject<StoredSorting | null>(storedName('sorting'));
  const grouping = getObject<{ groupBy?: string } | null>(storedName('grouping'));
  // A stored '-' and 'creation_time' become '-creation_time'. With nothing stored the text is
  // 'undefined', which is no option's id.
  const stored = { sort: `${sorting?.reverse ?? ''}${sorting?.orderBy}`, group: grouping?.groupBy };
  const initial = {
    sortBy: 'display_name',
    sortDesc: false,
    groupBy: isSaffron ? 'KEEPER' : 'no_grouping',
  };
  return readSort(stored, initial, sortOptions, groupOptions());
}

export function storeSort({ sortBy, sortDesc, groupBy }: Sort): void {
  const { setObject } = inject('$localStorage');
  setObject(storedName('sorting'), { orderBy: sortBy, reverse: sortDesc ? '-' : '' });
  setObject(storedName('grouping'), { groupBy });
}
