/*
 * Holds the label that menu, page title and header share, apart from the screen's other texts.
 */
import { withTexts } from '@/platform/texts';

type ManageLabels = typeof manageLabels;
declare module '@/platform/texts' {
  interface Texts extends ManageLabels {}
}

export const manageLabels = {
  'SIDEMENU.ASSETS.MANAGE': 'Manage',
};

export const translate = withTexts(manageLabels);
