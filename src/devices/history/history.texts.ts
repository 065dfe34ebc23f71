/*
 * Holds the wording of the device history: its headings, the labels of its events and the texts of
 * both popups. The same object goes to the platform through the manifest and types the `translate`
 * used by the components.
 */
import { withTexts } from '@/platform/texts';

/**
 * An interface can't extend `typeof` directly, hence the alias. It follows the object, so a new
 * text needs no second declaration.
 */
type HistoryTexts = typeof historyTexts;
declare module '@/platform/texts' {
  interface Texts extends HistoryTexts {}
}

/**
 * `historyKinds` refers to the event labels by key, so a renamed key has to change there too.
 */
export const historyTexts = {
  'DEVICE.DETAILS.HISTORY.TITLE': 'Last events',
  'DEVICE.DETAILS.HISTORY.TODAY': 'Today',
  'DEVICE.DETAILS.HISTORY.EARLIER': 'Earlier',
  'DEVICE.DETAILS.HISTORY.NO_HISTORY_DATA': 'Nothing has happened yet',
  'DEVICE.DETAILS.HISTORY.MORE': 'What happened',
  'DEVICE.DETAILS.HISTORY.DEVICE_GOES_DOWN': 'Went offline',
  'DEVICE.DETAILS.HISTORY.DEVICE_GOES_UP': 'Came online',
  'DEVICE.DETAILS.HISTORY.DEVICE_CONFIGURATION_CHANGE': 'Configuration changed',
  'DEVICE.DETAILS.HISTORY.DEVICE_CONFIGURATION_MISALIGNMENT':
    'Running configuration differs from the saved one',
  'DEVICE.DETAILS.HISTORY.IP_CHANGE': 'IP address changed',
  'DEVICE.DETAILS.HISTORY.IP_CONFLICT_DETECTED': 'IP conflict found',
  'DEVICE.DETAILS.HISTORY.IP_CONFLICT_RESOLVED': 'IP conflict resolved',
  'DEVICE.DETAILS.HISTORY.MODAL.TITLE': 'IP address changed',
  'DEVICE.DETAILS.HISTORY.MODAL.LATEST_IP_ADDRESSES': 'Now',
  'DEVICE.DETAILS.HISTORY.MODAL.OLD_IP_ADDRESSES': 'Before',
  'DEVICE.DETAILS.HISTORY.POPUPS.IP_CONFLICT.TITLE': 'Several devices use one address',
  'DEVICE.DETAILS.HISTORY.POPUPS.IP_CONFLICT.CONFLICTING_IP': 'Address',
  'DEVICE.DETAILS.HISTORY.POPUPS.IP_CONFLICT.CONFLICTING_DEVICES': 'Devices',
  'DEVICE.DETAILS.HISTORY.POPUPS.IP_CONFLICT.VENDOR_UNKNOWN': 'Unknown maker',
};

export const translate = withTexts(historyTexts);
