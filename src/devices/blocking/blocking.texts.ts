/*
 * Holds the texts of the blocking schedule and merges their keys into the shared Texts type, so
 * other modules can name them.
 */
import { withTexts } from '@/platform/texts';

type BlockingTexts = typeof blockingTexts;
declare module '@/platform/texts' {
  interface Texts extends BlockingTexts {}
}

export const blockingTexts = {
  'DEVICE.DETAILS.SCHEDULE.TITLE': 'Blocking schedule',
  'DEVICE.DETAILS.SCHEDULE.EMPTY': 'This device is never blocked',
};

export const translate = withTexts(blockingTexts);
