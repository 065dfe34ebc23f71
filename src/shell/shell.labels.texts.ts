/*
 * Holds the account label, which the screen's title and its menu entry share.
 */
import { withTexts } from '@/platform/texts';

type ShellLabels = typeof shellLabels;
declare module '@/platform/texts' {
  interface Texts extends ShellLabels {}
}

export const shellLabels = {
  'SIDEMENU.SETUP.ACCOUNT': 'Account',
};

export const translate = withTexts(shellLabels);
