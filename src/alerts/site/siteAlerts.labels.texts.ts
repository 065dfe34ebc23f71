/*
 * Holds the label of the alerts page, apart from the longer texts of the page.
 */
import { withTexts } from '@/platform/texts';

type SiteAlertsLabels = typeof siteAlertsLabels;
declare module '@/platform/texts' {
  interface Texts extends SiteAlertsLabels {}
}

export const siteAlertsLabels = {
  'SITE.ALERTS': 'Alerts',
};

export const translate = withTexts(siteAlertsLabels);
