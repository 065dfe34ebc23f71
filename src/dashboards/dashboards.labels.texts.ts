/*
 * Holds the few texts that the menu and the phone notice need, apart from the larger set, so the
 * module can load them at the start.
 */
import { withTexts } from '@/platform/texts';

type DashboardsLabels = typeof dashboardsLabels;
declare module '@/platform/texts' {
  interface Texts extends DashboardsLabels {}
}

export const dashboardsLabels = {
  'SIDEMENU.ASSETS.MONITORING_DASHBOARD': 'Monitoring',
  'MONITORING_DASHBOARDS.MOBILE_ALERT.TITLE': 'Made for a larger screen',
  'MONITORING_DASHBOARDS.MOBILE_ALERT.SUBTITLE':
    'Open the monitoring dashboards in a browser on your computer.',
};

export const translate = withTexts(dashboardsLabels);
