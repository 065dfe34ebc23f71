/*
 * Merges these labels into the shared Texts type; loading the module is enough to run withTexts on
 * them.
 */
import { withTexts } from '@/platform/texts';

type SitesLabels = typeof sitesLabels;
declare module '@/platform/texts' {
  interface Texts extends SitesLabels {}
}

export const sitesLabels = {
  'SIDEMENU.ASSETS.ALL_AGENTS': 'Sites',
  'SITES.TITLE': 'Sites',
  'SITE.DASHBOARD': 'Dashboard',
  'SITE.SETTINGS': 'Settings',
};

export const translate = withTexts(sitesLabels);
