/*
 * Holds the texts of the date pickers and adds their keys to the shared `Texts` type; PeriodPicker
 * fills in `first` and `last`.
 */
import { withTexts } from '@/platform/texts';

type DateTexts = typeof dateTexts;
declare module '@/platform/texts' {
  interface Texts extends DateTexts {}
}

export const dateTexts = {
  'DATES.CUSTOM_TIME_FRAME': 'Custom Time Frame',
  'DATES.FROM': 'From',
  'DATES.TO': 'To',
  'DATES.PERIOD': '{{first}} to {{last}}',
};

export const translate = withTexts(dateTexts);
