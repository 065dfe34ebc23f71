/*
 * Defines what the list of sites can be sorted, filtered and grouped by, and carries these options
 * to and from the parameters of the address. The choices are the single source: the types are
 * derived from them, the dialog lists them, and reading an address accepts nothing else. Reading
 * and writing belong together, as defaults are written as empty parameters and read back as
 * defaults.
 */
import type { RawParams } from '@uirouter/core';
import { readOrder, writeOrder } from '@/components/orderInAddress';
import type { SiteRow } from './siteRow';
import { translate } from './sites.texts';

/** What the list of sites can be sorted by. */
export const getSortChoices = () =>
  [
    { property: 'display_name', name: translate('MANAGE.SITES.NAME') },
    { property: 'ip_address', name: translate('MANAGE.SITES.ADDRESS') },
    { property: 'last_change', name: translate('MANAGE.SITES.LAST_CHANGE') },
    { property: 'platform', name: translate('MANAGE.SITES.PLATFORM') },
  ] as const;

/**
 * A further property also has to be allowed by `inGroups` in `listSites`, which takes the
 * properties by name.
 */
export const getGroupChoices = () =>
  [
    { property: false, name: translate('MANAGE.SITES.NO_GROUP') },
    { property: 'keeper', name: translate('MANAGE.SITES.KEEPER') },
    { property: 'platform', name: translate('MANAGE.SITES.PLATFORM') },
  ] as const;

/**
 * `has` decides whether a site belongs to the category; `listSites` applies it to each site that
 * was found.
 */
interface SiteCategory {
  category_id: string;
  name: string;
  has: (site: SiteRow) => boolean;
}

/** Sites of other accounts don't take every change. */
export const getCategories = (): readonly [SiteCategory, ...SiteCategory[]] => [
  { category_id: '', name: translate('MANAGE.SITES.ALL'), has: () => true },
  { category_id: 'own', name: translate('MANAGE.SITES.OWN'), has: ({ isShared }) => !isShared },
  {
    category_id: 'shared',
    name: translate('MANAGE.SITES.SHARED'),
    has: ({ isShared }) => isShared,
  },
];

/**
 * Follows the choices above. `listSites` uses the property to read a field of `SiteRow` and
 * compares it as text, so a new choice must name a string field there.
 */
export type SortProperty = ReturnType<typeof getSortChoices>[number]['property'];
export type GroupProperty = ReturnType<typeof getGroupChoices>[number]['property'];
export type StatusFilter = 0 | 'ONLINE' | 'OFFLINE';

/** The same choice turns the order round; another one keeps its direction. */
export const afterSort = (
  { sortBy, sortByReverse }: Pick<SiteListOptions, 'sortBy' | 'sortByReverse'>,
  chosen: SortProperty,
) => ({
  sortBy: chosen,
  sortByReverse: (chosen === sortBy) !== sortByReverse,
});

/** How the sites that were found are listed. */
export interface SiteListOptions {
  /**
   * 0 means that sites are listed whatever their status.
   */
  activeStatusFilter: StatusFilter;
  activeCategory: string;
  sortBy: SortProperty;
  sortByReverse: boolean;
  /**
   * `false` means one plain list without headings.
   */
  groupBy: GroupProperty;
}

/** What an address asks for; what it can't mean counts as not given. */
export function readSiteListOptions(address: RawParams): SiteListOptions {
  // A missing order is read like an empty one.
  const { property, isDescending } = readOrder(address.siteSort ?? '');
  // If the property isn't among the choices, the direction is dropped with it, so an unknown
  // property in descending order ends up as ascending by name.
  const sortBy = getSortChoices().find((choice) => choice.property === property);
  const { siteStatus: status, siteCategory: category } = address;
  return {
    activeStatusFilter: status === 'ONLINE' || status === 'OFFLINE' ? status : 0,
    activeCategory: getCategories().some((one) => one.category_id === category) ? category : '',
    sortBy: sortBy?.property ?? 'display_name',
    sortByReverse: Boolean(sortBy) && isDescending,
    groupBy:
      getGroupChoices().find((choice) => choice.property === address.siteGroup)?.property ?? false,
  };
}

/**
 * Keeps the address short by leaving defaults empty. Ascending by name is written as nothing, but
 * descending by name is written out, as reading would otherwise return it as ascending.
 */
export const writeSiteListOptions = (options: SiteListOptions): RawParams => ({
  siteStatus: options.activeStatusFilter || '',
  siteCategory: options.activeCategory,
  siteSort:
    options.sortBy === 'display_name' && !options.sortByReverse
      ? ''
      : writeOrder(options.sortBy, options.sortByReverse),
  siteGroup: options.groupBy || '',
});
