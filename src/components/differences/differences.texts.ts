/*
 * Holds two texts by key, merges them into `Texts` and makes a `translate` function from them.
 */
import { withTexts } from '@/platform/texts';

type DifferenceTexts = typeof differenceTexts;
declare module '@/platform/texts' {
  interface Texts extends DifferenceTexts {}
}

export const differenceTexts = {
  'DIFFERENCES.LINE': 'Line {{line}}',
  'DIFFERENCES.LOOKING': 'Looking for differences',
};

export const translate = withTexts(differenceTexts);
