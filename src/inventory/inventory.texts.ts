/*
 * Holds the inventory's texts and the translate function with which cells and panels read them. An
 * entry is a plain string, a string with placeholders in double braces, or a function of the
 * values given where one and many read differently. The type is derived from the table, so a key
 * added there is known to the type checker without a second list.
 */
import { counted } from '@/platform/counted';
import { type Dictionary, withTexts } from '@/platform/texts';

type InventoryTexts = typeof inventoryTexts;
/**
 * One interface can't extend two types that disagree about a key, so a key that another texts file
 * has as well must have the same type in both.
 */
declare module '@/platform/texts' {
  interface Texts extends InventoryTexts {}
}

/**
 * The check with satisfies keeps the exact keys, which an annotation as Dictionary would lose for
 * InventoryTexts. The counting functions treat 1 alone as singular, so 0 gives "Share requests".
 * INACTIVE.HINT ends in "write to" and needs an address placed after it.
 */
export const inventoryTexts = {
  REFRESH_DATA: 'Refresh',
  'INVENTORY_DASHBOARD.SEARCH_SITES': 'Search sites',
  'INVENTORY_DASHBOARD.NO_SITES': 'No sites yet',
  'INVENTORY_DASHBOARD.SITES_SELECTED': counted('site selected', 'sites selected'),
  'INVENTORY_DASHBOARD.NOT_COUNTED': 'n/a',
  'INVENTORY_DASHBOARD.TABS.ORGANIZATIONS': 'Organizations',
  'INVENTORY_DASHBOARD.TABS.SITES': 'Sites',
  'INVENTORY_DASHBOARD.TABS.DEVICES': 'Devices',
  'INVENTORY_DASHBOARD.SITES.HEADER.TOTAL': 'Sites',
  'INVENTORY_DASHBOARD.SITES.HEADER.OFFLINE': 'Offline',
  'INVENTORY_DASHBOARD.SITES.HEADER.IMPORTANT_OFFLINE': 'Important offline',
  'INVENTORY_DASHBOARD.SITES.HEADER.SECURITY_ISSUES': 'Security issues',
  'INVENTORY_DASHBOARD.SITES.HEADER.INACTIVE': 'Inactive',
  'INVENTORY_DASHBOARD.SITES.HEADER.REQUESTS': ({ count }) =>
    count === 1 ? 'Share request' : 'Share requests',
  'INVENTORY_DASHBOARD.SITES.HEADER.REVIEW': 'Review',
  'INVENTORY_DASHBOARD.SITES.SITES_MAP': 'Map',
  'INVENTORY_DASHBOARD.SITES.INACTIVE.TITLE': ({ count }) =>
    count === 1 ? 'This site is not watched any more' : 'These sites are not watched any more',
  'INVENTORY_DASHBOARD.SITES.INACTIVE.HINT': ({ count }) =>
    `${count === 1 ? 'Its' : 'Their'} time has run out, and nobody is told what happens there. To go on, write to`,
  'INVENTORY_DASHBOARD.HEADER.FILTER_FOR_THIS_VALUE': 'Show only these',
  'INVENTORY_DASHBOARD.HEADER.FILTERED_BY_THIS_VALUE': 'Show all again',
  'INVENTORY_DASHBOARD.SITES.REVIEW': 'Review',
  VIEW_DETAILS: 'Details',
  'INVENTORY_DASHBOARD.DEVICES.ALERTS_CELL.EXTERNAL_TEAM_PROFILES': counted(
    'alert of its owner',
    'alerts of its owner',
  ),
  'INVENTORY_DASHBOARD.DEVICES.ALERTS_CELL.NO_ALERTS_POPUP_TITLE':
    'Its owner looks after these alerts',
  'INVENTORY_DASHBOARD.DEVICES.ALERTS_CELL.NO_ALERTS_POPUP_MESSAGE':
    '{{agentName}} is shared with you. Only its owner can change who is told about it.',
  'CUSTOM_FILTERS.HEADER_TILE_TITLE': 'Saved filters',
  'CUSTOM_FILTERS.NONE': 'No saved filter',
  'SITE_ACTIONS.TITLE': 'Actions',
  'SITE_ACTIONS.OF': 'Actions for {{name}}',
  'SITE_ACTIONS.OPEN_SITE': 'Open the site',
  'SITE_ACTIONS.CHECK': 'Check',
  'SITE_ACTIONS.CHECK_HINT': 'Runs from the collector on site.',
  'SITE_ACTIONS.SPEED_TEST': 'Speed test',
  'SITE_ACTIONS.SECURITY_SCAN': 'Security scan',
  'SITE_ACTIONS.EXTEND': 'Extend monitoring',
  'SITE_ACTIONS.EXTEND_HINT': 'Watch more than the network the collector is in.',
  'SITE_ACTIONS.ADD_ROUTED': 'Add a routed network',
  'SITE_ACTIONS.SET_UP_VLAN': 'Set up a VLAN interface',
  'SITE_ACTIONS.PEOPLE': 'People',
  'SITE_ACTIONS.PEOPLE_HINT': 'Who sees this site and who may change it.',
  'SITE_ACTIONS.MANAGE_ACCESS': 'Manage access',
} satisfies Dictionary;

/**
 * Callers may ask for keys of other texts files too: SiteNetworkInterfacesCell imports
 * networkRange.texts and asks here for AGENT.NETWORK_MONITORING_ISSUE.TITLE.
 */
export const translate = withTexts(inventoryTexts);
