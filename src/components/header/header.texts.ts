/*
 * Holds the English words of the device header and a `translate` bound to them.
 */
import { withTexts } from '@/platform/texts';

type HeaderTexts = typeof headerTexts;
/**
 * Merging the keys into the shared `Texts` lets the compiler know them elsewhere too.
 */
declare module '@/platform/texts' {
  interface Texts extends HeaderTexts {}
}

export const headerTexts = {
  'DEVICE_HEADER.ADDRESS': 'Address',
  'DEVICE_HEADER.MAC': 'MAC',
  'DEVICE_HEADER.MODEL': 'Model',
  'DEVICE_HEADER.LOCATION': 'Location',
  'DEVICE_HEADER.SITE': 'Site',
  'DEVICE_HEADER.IMPORTANT': 'Important',
  'DEVICE_HEADER.DUMMY': 'Entered by hand, not watched',
  'DEVICE_HEADER.EDIT': 'Edit',
};

export const translate = withTexts(headerTexts);
