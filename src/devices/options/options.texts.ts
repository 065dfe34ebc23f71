/*
 * Holds the texts of the options bar and merges their keys into the platform's Texts type, derived
 * from the object itself.
 */
import { withTexts } from '@/platform/texts';

type OptionTexts = typeof optionTexts;
declare module '@/platform/texts' {
  interface Texts extends OptionTexts {}
}

export const optionTexts = {
  FILTER_BY: 'Show',
  GROUP_BY: 'Group by',
  FILTER_ITEMS: 'Which devices to show',
  GROUP_BY_TITLE: 'Group the devices by',
  'DEVICE.LIST.REVERSE': 'Reverse the order',
};

export const translate = withTexts(optionTexts);
