/*
 * Holds the words for the frame, the bar and the tiles of a site, and adds their keys to the
 * `Texts` type of the platform. Some entries are sentences with placeholders in double braces;
 * others are functions that build the words from the values passed, where these depend on counts
 * or on whether the figures are past ones. `translate` is made from the same object that the
 * manifest of the site hands over.
 */
import { counted } from '@/platform/counted';
import { figure } from '@/platform/figures';
import { guidePage } from '@/platform/guidePage';
import { withTexts } from '@/platform/texts';

/**
 * Derived from the object itself, so a key that is added or removed below changes `Texts` without
 * a second list to maintain.
 */
type SiteTexts = typeof siteTexts;
declare module '@/platform/texts' {
  interface Texts extends SiteTexts {}
}

/**
 * Only the number 1 is singular. 0 gives 'were', and so would the string '1', because the
 * comparison is strict.
 */
const wasOrWere = (count: unknown): string => (count === 1 ? 'was' : 'were');

/** What there is none of goes without saying. */
function deviceCounts({ online, offline, unwatched, isPast }: Record<string, unknown>): string {
  // This order is the order in the sentence. Only the first entry carries the verb, so that it is
  // said once: 3 online and 1 offline, in the past, become '3 were online, 1 offline'.
  const counts = [
    [online, isPast ? `${wasOrWere(online)} online` : 'online'],
    [offline, 'offline'],
    [unwatched, 'other'],
  ];
  // A count of 0 is dropped, and so is one that was not passed. The Zigbee tile passes no
  // `unwatched`, for example, and therefore never tells of 'other' devices.
  const words = counts
    .filter(([count]) => count)
    .map(([count, word]) => `${figure(count)} ${word}`);
  // When all counts were dropped there is nothing to join, and the fallback speaks instead.
  return words.join(', ') || 'None found yet';
}

/**
 * Callers must pass values under the names used here, as `offlineSpan` does with `span` and
 * `time`; rename both sides together. Unlike `deviceCounts`, 'SITE.DEVICES_CONNECTED' tells both
 * of its figures even at 0: 4 connected and 1 missing, in the past, read '4 were connected, 1
 * not'. 'SITE.NAMES' adds its 'and … more' only when `others` is not 0.
 */
export const siteTexts = {
  'SITE.SCREENS': 'Screens of the site',
  'SITE.BEING_SET_UP': 'Being set up',
  'SITE.NEWS_ONCE_CONNECTED': 'New figures follow once you are online again.',
  'SITE.OPENING': 'Opening the site',
  'SITE.GONE': 'This site is no longer among yours',
  'SITE.GONE_HINT': 'Its owner has removed it or does not share it with you any more.',
  'SITE.NOT_OPEN': 'This site is not open any more',
  'SITE.NOT_OPEN_HINT': 'Another site was to be opened instead, which did not work.',
  'SITE.OPEN_AGAIN': 'Open it again',
  'SITE.DEVICES': 'Devices',
  'SITE.DEVICES_ONLINE': deviceCounts,
  'SITE.PARTNER_DEVICES': counted('device', 'devices'),
  'SITE.DEVICES_CONNECTED': ({ connected, missing, isPast }: Record<string, unknown>) =>
    `${figure(connected)} ${isPast ? `${wasOrWere(connected)} ` : ''}connected, ${figure(missing)} not`,
  'SITE.DEVICES_FAILED': 'The devices could not be loaded',
  'SITE.ALL_ONLINE': 'All online',
  'SITE.ALL_WERE_ONLINE': 'All were online',
  'SITE.IMPORTANT_DEVICES': 'Important devices',
  'SITE.IMPORTANT_OFFLINE': 'Important offline',
  'SITE.NAMES': ({ names, others }: Record<string, unknown>): string =>
    others ? `${names} and ${figure(others)} more` : `${names}`,
  'SITE.NETWORK': 'Network',
  'SITE.ROUTERS': counted('router', 'routers'),
  'SITE.SWITCHES': counted('switch', 'switches'),
  'SITE.ACCESS_POINTS': counted('access point', 'access points'),
  'SITE.SECURITY': 'Security',
  'SITE.SECURITY_ISSUES': counted('issue', 'issues', 'No issues'),
  'SITE.NEW_DEVICES': counted('new device since yesterday', 'new devices since yesterday'),
  'DASHBOARD.TILE.SECURITY.PORTS_SCANNING_PAUSED': 'Search for open ports is paused',
  'DASHBOARD.TILE.SECURITY.UPNP_PORTS_SCANNING_PAUSED': 'Search for forwarded ports is paused',
  'DASHBOARD.TILE.SECURITY.SOME_SERVICES_PAUSED': 'Security scans are paused',
  'SITE.ALERTS_ON': 'On',
  'SITE.ALERTS_OFF': 'Off',
  'SITE.ALERTS_DISABLED': 'Nobody is told of problems',
  'SITE.ALERTS_SNOOZED': 'On again at {{time}}',
  'SITE.SNOOZED': 'Snoozed',
  'SITE.SHARED_ALERTS': counted('shared alert', 'shared alerts', 'No shared alerts'),
  'SITE.REMOTE_ACCESS': 'Remote access',
  'SITE.TUNNEL': "Open a tunnel into the site's network",
  'SITE.NO_TUNNEL': "This site's collector opens no tunnels",
  'SITE.CUSTOMER': 'Customer',
  'SITE.CONTRACT': 'Contract {{contract}}',
  'SITE.KEPT_BY': 'Kept by {{keeper}}',
  'SITE.YOUR_ACCESS': 'Your access',
  'SITE.GUEST': 'Guest',
  'SITE.SHARED_BY': 'Shared by {{owner}}',
  'SITE.SHARING': 'Sharing',
  'SITE.SHARING_HINT': 'Who else works on this site',
  'SITE.MANUFACTURER_SUPPORT': 'Manufacturer support',
  'SITE.MANUFACTURER_SUPPORT_HINT': 'Let a maker look at its devices',
  'SITE.DTOOLS': 'D-Tools',
  'SITE.DTOOLS_HINT': 'Devices from a project',
  'SITE.INTEGRATIONS': 'Integrations',
  'SITE.INTEGRATIONS_HINT': 'Services that know more about devices',
  'SITE.SUPPORT_CHAT': 'Support chat',
  'CHAT.ERROR': 'The chat was interrupted. Open it again in a moment.',
  'CHAT.NOT_LEFT': 'You are still in the chat',
  'CHAT.LEAVE.SUCCESS_MESSAGE': 'You have left the chat',
  'CHAT.RESOLVE.SUCCESS_MESSAGE': 'The chat is closed as resolved',
  // The bar has one line for each, also on a phone.
  CONFIGURING_BE_PATIENT: 'This site is being set up; more devices will follow',
  AGENT_OFFLINE: 'The site is offline',
  'SITE.OFFLINE_FOR': 'for {{span}}, since {{time}}.',
  'SITES_EXPLORER.JUST_NOW': 'just now.',
  LAST_CONNECTION_SNAPSHOT: 'You see the last known state.',
  LAST_CONNECTION_SNAPSHOT_MORE_INFO_LINK: guidePage('offline-site/'),
  MORE_INFO: 'What now?',
  NETWORK_DELAYS: 'The site answers with delays',
  CONTACT_SUPPORT: 'If it stays like this, write to our support',
  'DEVICE.DEVICE_DISCOVERY_SETTINGS.DEVICE_AUTO_DISCOVERY.BANNER':
    'New devices are not found: the search is off',
};

/**
 * `siteBar` imports this file without using `translate`, since it returns keys and leaves the
 * wording to whoever shows them.
 */
export const translate = withTexts(siteTexts);
