/*
 * Holds the wording of the device lists: headings, filters, empty states, removal and counts.
 * Plain texts stand as they are or with a `{{name}}` to fill in, while those that depend on a
 * number or need some shaping are functions of their values. The same object feeds the manifest,
 * the shared text types and the `translate` exported at the end.
 */
import { counted } from '@/platform/counted';
import { figure } from '@/platform/figures';
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object itself, so a text added there is known to the types without a second
 * entry.
 */
type DevicesTexts = typeof devicesTexts;
declare module '@/platform/texts' {
  interface Texts extends DevicesTexts {}
}

/**
 * Only whether a value is truthy decides if it is shown, so a missing count and a zero are treated
 * alike.
 */
type Counts = { online?: unknown; offline?: unknown; isPast?: unknown };

const wereOnline = counted('was online', 'were online');
/**
 * Parts without a count drop out before the comma is set: 3 online and 1 offline give `3 online, 1
 * offline`, 3 and 0 give just `3 online`, and two zeros an empty text. `isPast` changes the
 * wording of the online part alone.
 */
const groupCounts = ({ online, offline, isPast }: Counts): string =>
  [
    online && (isPast ? wereOnline({ count: online }) : `${figure(online)} online`),
    offline && `${figure(offline)} offline`,
  ]
    .filter(Boolean)
    .join(', ');

/**
 * Keys are used from elsewhere as plain strings, so a rename has to reach those places too. The
 * functions for counts compare with the number 1: 1 gives `1 device`, 2 gives `2 devices`.
 * `MANAGE.FETCHING_DEVICES_AGENTS` lowers its entity, so `Devices` becomes `Looking for devices`.
 */
export const devicesTexts = {
  STATUS_COUNT: 'Number of status changes',
  TYPE: 'Type',
  CATEGORY: 'Category',
  AGENT_LABEL: 'Site',
  'DEVICE.LIST.NO_GROUP': 'No group',
  'DEVICE.LIST.WITHOUT_VALUE': 'No {{name}}',
  'DEVICE.LIST.GROUP_COUNTS': groupCounts,
  'DEVICE.LIST.DEVICE': 'Device',
  'DEVICE.LIST.STATUS': 'Status',
  'DEVICE.LIST.DELAY': 'Delay',
  'DEVICE.LIST.CHANGES': 'Changes',
  'DEVICE.LIST.SELECT': 'Select devices',
  'DEVICE.LIST.SELECT_ALL': 'Select all',
  'DEVICE.LIST.MORE': 'More actions',
  'DEVICE.LIST.REMOVE_OFFLINE': 'Remove offline devices',
  'DEVICE.LIST.REMOVING_OFFLINE': 'Removing offline devices',
  'DEVICE.LIST.REMOVE_SURE': 'Are you sure you want to remove all offline devices?',
  'DEVICE.LIST.REMOVE_WHAT': ({ count }: { count?: unknown }) =>
    `${counted('device goes', 'devices go')({ count })}, also what a search leaves out. Names, locations and notes that were entered here are lost.`,
  'DEVICE.LIST.REMOVE_ALL': 'Yes, Remove all',
  'DEVICE.LIST.REMOVING': 'Removing devices...',
  'DEVICE.LIST.NOT_REMOVED': 'Unable to remove some devices, please try again.',
  'DEVICE.LIST.LOADING': 'Loading the devices',
  'DEVICE.LIST.EMPTY': 'No devices yet',
  'DEVICE.LIST.EMPTY_HINT':
    'The collector is looking around in the network. The first devices appear within minutes.',
  'DEVICE.LIST.SITE_OFFLINE': 'The site is offline',
  'DEVICE.LIST.SITE_OFFLINE_HINT': 'Its devices appear once the collector is connected again.',
  'DEVICE.LIST.NO_MATCH': 'No device matches',
  'DEVICE.LIST.NO_MATCH_HINT': 'Check the spelling, or show all devices again.',
  'DEVICE.LIST.NONE': 'None at the moment',
  'DEVICE.LIST.NONE_HINT': 'No device of this site fits these filters.',
  'DEVICE.LIST.SHOW_ALL': 'Show all devices',
  'DEVICE.LIST.COUNT': ({ count }: { count?: unknown }) =>
    count === 1 ? '1 device' : `${figure(count)} devices`,
  'DEVICE.LIST.ON_SITES': ({ count }: { count?: unknown }) =>
    count === 1 ? 'on 1 site' : `on ${figure(count)} sites`,
  'MANAGE.FETCHING_DEVICES_AGENTS': ({ entity }: { entity?: unknown }) =>
    `Looking for ${String(entity).toLowerCase()}`,
  'DEVICE.LIST.OUTDATED': 'The devices could not be read again',
  'DEVICE.LIST.AS_LAST': 'You see how they were last',
  MAKE: 'Make',
  MODEL: 'Model',
  ZONE: 'Zone',
};

export const translate = withTexts(devicesTexts);
