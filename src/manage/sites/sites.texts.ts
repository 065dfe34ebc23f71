/*
 * Holds the English texts of the list of sites and makes them known twice: to the compiler, by
 * adding their keys to `Texts`, and at run time, through `withTexts`. Components here import the
 * resulting `translate`, so the texts are handed over before one of them is looked up.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

type ManageSitesTexts = typeof manageSitesTexts;
/**
 * Merges the keys into the shared interface; this affects types alone and leaves nothing to run.
 */
declare module '@/platform/texts' {
  interface Texts extends ManageSitesTexts {}
}

/**
 * `SitesPlaceholder` puts the keys of `NO_MATCH` and `NONE` together from parts, each with a
 * `_HINT`, so a search for the full key won't lead to their use.
 */
export const manageSitesTexts = {
  'MANAGE.SITES.SEARCH': 'Search by name, address, customer',
  'MANAGE.SITES.LOADING': 'Looking for sites',
  'MANAGE.SITES.NO_MATCH': 'No site matches',
  'MANAGE.SITES.NO_MATCH_HINT': 'Only sites are searched here. Devices have a tab of their own.',
  'MANAGE.SITES.NONE': 'None at the moment',
  'MANAGE.SITES.NONE_HINT': 'No site that was found fits these filters.',
  'MANAGE.SITES.OPTIONS': 'Sort, filter and group',
  'MANAGE.SITES.SORT': 'Sort by',
  'MANAGE.SITES.FILTER': 'Show',
  'MANAGE.SITES.GROUP': 'Group by',
  'MANAGE.SITES.ALL': 'All sites',
  'MANAGE.SITES.OWN': 'Own sites',
  'MANAGE.SITES.SHARED': 'Shared by others',
  'MANAGE.SITES.NO_GROUP': 'No group',
  'MANAGE.SITES.NAME': 'Name',
  'MANAGE.SITES.ADDRESS': 'IP address',
  'MANAGE.SITES.LAST_CHANGE': 'Last status change',
  'MANAGE.SITES.PLATFORM': 'Platform',
  'MANAGE.SITES.KEEPER': 'Keeper',
  'MANAGE.SITES.NO_KEEPER': 'No keeper',
  'MANAGE.SITES.SITE': 'Site',
  'MANAGE.SITES.STATUS': 'Status',
  'MANAGE.SITES.CUSTOMER': 'Customer',
  'MANAGE.SITES.CUSTOMER_TAG': 'Customer tag',
  'MANAGE.SITES.MAC': 'MAC address',
  'MANAGE.SITES.SELECT_ALL': 'Select all',
  'MANAGE.SITES.COUNT': counted('site', 'sites'),
};

export const translate = withTexts(manageSitesTexts);
