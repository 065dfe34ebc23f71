import { inject } from '@/platform/injector';
import { translate } from '@/platform/texts';
import type { Sort, SortOption } from '../list/sort';
import { CHAT } from './overviewSorting';

export const sortOptionsFor = (isSaffron: boolean, hasScans: boolean): SortOption[] => [
  { id: 'status', label: translate('SITES_EXPLORER.SORT_FIELD.STATUS') },
  { id: 'display_name', label: translate('NAME') },
  { id: 'creation_time', label: translate('CREATION_DATE') },
  { id: 'status.last_change', label: translate('LAST_STATUS_CHANGE') },
  ...(isSaffron ? [{ id: CHAT, label: 'Chat Status change' }] : []),
  ...(hasScans ? [{ id: 'discovered_issues_count', label: 'Security issues' }] : []),
];

export const groupOptions = (): SortOption[] => [
  { id: 'no_grouping', label: translate('SITES_EXPLORER.GROUP_BY.NO_GROUP') },
  { id: 'KEEPER', label: translate('SITES_EXPLORER.GROUP_BY.KEEPER') },
];

/** The newest sites come first; any other order keeps the direction that it had. */
export const afterChoice = (sort: Sort, chosen: Pick<Sort, 'sortBy' | 'groupBy'>): Sort => ({
  ...chosen,
  sortDesc:
    sort.sortBy !== chosen.sortBy && chosen.sortBy === 'creation_time' ? true : sort.sortDesc,
});

const storedName = (what: 'sorting' | 'grouping') =>
  `tarvex.user${inject('userService').getUserId()}.agent_${what}_options`;

/** As the user last left it, in any session. */
export function readStoredSort(isSaffron: boolean): Sort {
  const { getObject } = inject('$localStorage');
  const sorting = getObject(storedName('sorting'), { orderBy: 'status', reverse: '' });
  const grouping = getObject(storedName('grouping'), {
    groupBy: isSaffron ? 'KEEPER' : 'no_grouping',
  });
  return {
    sortBy: sorting.orderBy,
    sortDesc: sorting.reverse === '-',
    groupBy: grouping.groupBy,
  };
}

export function storeSort({ sortBy, sortDesc, groupBy }: Sort): void {
  const { setObject } = inject('$localStorage');
  setObject(storedName('sorting'), { orderBy: sortBy, reverse: sortDesc ? '-' : '' });
  setObject(storedName('grouping'), { groupBy });
}
