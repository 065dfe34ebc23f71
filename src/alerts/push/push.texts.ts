/*
 * Holds the title for notices that bring none, and adds its key to the known texts.
 */
import { withTexts } from '@/platform/texts';

type PushTexts = typeof pushTexts;
declare module '@/platform/texts' {
  interface Texts extends PushTexts {}
}

export const pushTexts = {
  'PUSH.TITLE': 'Push Notification',
};

export const translate = withTexts(pushTexts);
