/*
 * Holds the one label that the route and its screen need, apart from the larger delay.texts.
 */
import { withTexts } from '@/platform/texts';

type DelayLabels = typeof delayLabels;
declare module '@/platform/texts' {
  interface Texts extends DelayLabels {}
}

export const delayLabels = {
  'DEVICE.DELAY.AND_HISTORY': 'Delay and history',
};

export const translate = withTexts(delayLabels);
