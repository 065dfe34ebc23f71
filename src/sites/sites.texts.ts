/*
 * Holds the words for the list of sites, its map and the older overview, and makes the translate
 * function that serves them. A value is either a plain string, a form made by counted from a
 * singular and a plural, or a function of its own. The type is taken from the object and merged
 * into Texts, so a new key needs no second entry elsewhere. Loading the module runs withTexts.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

type SiteTexts = typeof siteTexts;
/**
 * Declarations of one interface merge, so this adds to what other modules, such as the one with
 * the labels, put into Texts. The same key with a different type in two of them does not compile.
 */
declare module '@/platform/texts' {
  interface Texts extends SiteTexts {}
}

/**
 * Names in double braces, such as time and span, are part of the contract with the callers:
 * renaming one here means renaming the value passed there. There is no "as const", so plain texts
 * have the type string and may be reworded without changing any type.
 */
export const siteTexts = {
  'SITES.SEARCH': 'Search sites, organizations, addresses',
  'SITES.LOADING': 'Loading the sites',
  'SITES.EMPTY': 'No sites yet',
  'SITES.EMPTY_HINT':
    'Install a collector in the network that you look after: its site then appears here by itself.',
  'SITES.EMPTY_HINT_TEAM':
    'Whoever manages your team gives you sites: they then appear here by themselves.',
  'SITES.NO_MATCH': 'No site matches',
  'SITES.NO_MATCH_HINT':
    'Only sites are searched here, not their devices. Check the spelling, or show all sites.',
  'SITES.CLEAR_FILTERS': 'Show all sites',
  'SITES.NO_FILTERS': 'Nothing is chosen',
  'SITES.NO_FILTERS_HINT': 'Choose above which sites to show: healthy, with issues or down.',
  'SITES.NO_PROBLEMS': 'No site has a problem',
  'SITES.NO_DOWN': 'No site is down',
  'SITES.NO_ISSUES': 'No site has issues',
  'SITES.SOME_PROBLEMS': 'Every site needs attention',
  'SITES.OTHERS_HINT': 'Your filters hide the other sites.',
  'SITES.CHAT_PENDING': 'Somebody asks for a chat',
  'SITES.CHAT_WAITS_FOR_OPERATOR': 'A chat waits for an operator',
  'SITES.CHAT_WAITS_FOR_CUSTOMER': 'A chat waits for the customer',
  'SITES.SUSPENDED': 'Suspended by the customer',
  'SITES.NO_NETWORK': 'You are offline',
  'SITES.NO_NETWORK_HINT': 'Connect this device to a network; the sites then appear by themselves.',
  'SITES.NO_NEWS': 'No news from the service',
  'SITES.AS_LAST': 'This is how the sites were last',
  'SITES.AS_AT': 'This is how the sites were at {{time}}',
  'SITES.NO_ORGANIZATION': 'No organization',
  'SITES.ONLINE': 'Online',
  'SITES.OFFLINE': 'Offline',
  'SITES.HAS_ISSUES': 'Has issues',
  'SITES.OFFLINE_FOR': 'Offline for {{span}}',
  'SITES.IMPORTANT_OFFLINE': counted('important device offline', 'important devices offline'),
  'SITES.IMPORTANT_ONLINE': counted('important device online', 'important devices online'),
  'SITES.SECURITY_ISSUES': counted('security issue', 'security issues'),
  'SITES.MAP': 'Map of the sites',
  'SITES.TO_MAP': 'Go to the map',
  'SITES.NO_MAP': 'The map could not be loaded',
  'SITES.NO_MAP_HINT': 'The list is complete without it. Load the page again to see both.',
  'SITES.POWERED_BY': 'Powered by Tarvex',
  'SITES.ZOOM_IN': 'Zoom in',
  'SITES.ZOOM_OUT': 'Zoom out',
  'SITES.ZOOM_ALL': 'Show all sites on the map',
  'SITES.OPEN': 'Open the site',
  // The older overview has words of its own.
  'SITES.OVERVIEW.CHAT': 'Chat Status change',
  'SITES.OVERVIEW.FINDINGS': 'Security issues',
  'SITES.OVERVIEW.OWN': 'My Agents',
  'SITES.OVERVIEW.NO_KEEPER': 'No Keeper',
  CREATION_DATE: 'Creation date',
  LAST_STATUS_CHANGE: 'Last status change',
  SHOW: 'Show',
  // Only the number 1 gives the singular: 1 leads to "Site offered to you", while 0, 2, the string
  // "1" or no count at all lead to "Sites offered to you". The number itself is not part of the
  // text.
  PENDING_AGENTS: ({ count }: { count?: unknown }) =>
    `${count === 1 ? 'Site' : 'Sites'} offered to you`,
  ANSWER_OFFERS: 'Answer',
  'SITES_EXPLORER.SITES_COUNT': counted('site', 'sites'),
  'SITES_EXPLORER.SITE_AND_STATUS': 'Site',
  'SITES_EXPLORER.IMPORTANT_OFFLINE_DEVICES': 'Status and important devices',
  'SITES_EXPLORER.ADD_SITE': 'Add site',
  'SITES_EXPLORER.MY_SITES': 'My sites',
  'SITES_EXPLORER.NO_KEEPER': 'No keeper',
  'SITES_EXPLORER.MAP_BUTTON.HIDE': 'Hide map',
  'SITES_EXPLORER.MAP_BUTTON.SHOW': 'Show map',
  'SITES_EXPLORER.SORT': 'Reverse the order',
  'SITES_EXPLORER.SORT_FIELD_PREPOSITION': 'Sort by',
  'SITES_EXPLORER.SORT_FIELD.NAME': 'name',
  'SITES_EXPLORER.SORT_FIELD.CREATION_DATE': 'creation date',
  'SITES_EXPLORER.SORT_FIELD.LAST_STATUS_CHANGE': 'last status change',
  'SITES_EXPLORER.SORT_FIELD.CHAT_STATUS': 'chat status',
  'SITES_EXPLORER.SORT_FIELD.IMPORTANT_OFFLINE_DEVICES': 'important devices offline',
  'SITES_EXPLORER.SORT_FIELD.SECURITY_ISSUES': 'security issues',
  'SITES_EXPLORER.GROUP_BY.GROUP_BY': 'Group by',
  'SITES_EXPLORER.GROUP_BY.NO_GROUP': 'no group',
  'SITES_EXPLORER.GROUP_BY.KEEPER': 'keeper',
};

/**
 * Has to stay below the object, since a const cannot be read before its own line has run.
 */
export const translate = withTexts(siteTexts);
