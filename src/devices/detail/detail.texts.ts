/*
 * Holds the texts for the details of a device and makes the `translate` that its components
 * import. The type is taken from the object and merged into `Texts`, so a key added below is known
 * to the type checker without a second list.
 */
import { withTexts } from '@/platform/texts';

type DetailTexts = typeof detailTexts;
declare module '@/platform/texts' {
  interface Texts extends DetailTexts {}
}

export const detailTexts = {
  'DEVICE.DETAILS.INFORMATION': 'Information',
  'DEVICE.DETAILS.TABS': 'About this device',
  'DEVICE.DETAILS.MORE_ACTIONS': 'More actions',
  'DEVICE.DETAILS.GONE': 'This device is no longer there',
  'DEVICE.DETAILS.GONE_HINT': 'It was removed, or it belongs to another site.',
  'DEVICE.DETAILS.ALL_DEVICES': 'All devices of the site',
  'DEVICE.DETAILS.NOT_READ': '{{device}} could not be read. You see its former state.',
  'DEVICE.DETAILS.ADDRESS': 'Address',
  'DEVICE.DETAILS.MAC': 'MAC',
  'DEVICE.DETAILS.FIRST_SEEN': 'First seen',
  'DEVICE.DETAILS.NOTE': 'Note',
  'DEVICE.DETAILS.LOCKED': 'Locked',
};

export const translate = withTexts(detailTexts);
