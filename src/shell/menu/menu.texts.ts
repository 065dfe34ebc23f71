/*
 * Holds the menu's own words, makes their keys known to the type of all texts and builds translate
 * from them.
 */
import { withTexts } from '@/platform/texts';

type MenuTexts = typeof menuTexts;
declare module '@/platform/texts' {
  interface Texts extends MenuTexts {}
}

export const menuTexts = {
  'SIDEMENU.HELP': 'Help',
  'SIDEMENU.SETUP.MENU_TITLE': 'Setup',
};

export const translate = withTexts(menuTexts);
