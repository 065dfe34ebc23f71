/*
 * Holds the English wording for element lists and builds `translate` from it. Merging the type of
 * the same object into `Texts` keeps the known keys in step with the wording.
 */
import { withTexts } from '@/platform/texts';

type ElementTexts = typeof elementTexts;
declare module '@/platform/texts' {
  interface Texts extends ElementTexts {}
}

/**
 * The names in double braces, `name` and `count`, are placeholders and must match what callers
 * pass.
 */
export const elementTexts = {
  ONLINE_STATUS: 'Online',
  OFFLINE_STATUS: 'Offline',
  BLOCKED_STATUS: 'Blocked',
  REBOOTING_STATUS: 'Restarting',
  UNKNOWN_STATUS: 'Unknown',
  AT_HOME_STATUS: 'At home',
  AWAY_STATUS: 'Away',
  FAMILY_LABEL: 'Family',
  'ELEMENTS.UNKNOWN': 'Unknown',
  'ELEMENTS.SUPPORTED': 'Looked after by your service provider',
  'ELEMENTS.ALERTED': 'Has alerts',
  'ELEMENTS.OTHER_ROOMS': 'Other Rooms',
  'ELEMENTS.OF_PERSON': "{{name}}'s Devices",
  'ELEMENTS.ACTION.resume': 'Give its network access back',
  'ELEMENTS.ACTION.reboot': 'Restart',
  'ELEMENTS.ACTION.info': 'Details',
  'ELEMENTS.REMOVE': 'Remove',
  'ELEMENTS.SHOW_MORE': 'Show {{count}} more',
};

export const translate = withTexts(elementTexts);
