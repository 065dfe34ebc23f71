/*
 * Registers the monitoring page with its address, its access rule and its menu entry. The labels
 * are imported for their effect alone, as the keys below refer to them.
 */
import './dashboards.labels.texts';
import { maySeeMonitoring } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'dashboards',
  states: [
    {
      name: 'app.monitoringDashboard',
      url: '/monitoring',
      title: 'SIDEMENU.ASSETS.MONITORING_DASHBOARD',
      scroll: false,
      shrinksMenu: true,
      // Imported when the page is first needed, so the dashboards don't weigh on the start of the
      // app.
      component: async () => (await import('./MonitoringDashboards')).MonitoringDashboards,
      access: { isEntry: true, isAllowed: maySeeMonitoring },
    },
  ],
  menu: [
    {
      state: 'app.monitoringDashboard',
      label: 'SIDEMENU.ASSETS.MONITORING_DASHBOARD',
      icon: 'monitoring-dashboard',
      isVisible: ({ monitoringDashboards }) => monitoringDashboards,
      phoneNotice: {
        title: 'MONITORING_DASHBOARDS.MOBILE_ALERT.TITLE',
        subTitle: 'MONITORING_DASHBOARDS.MOBILE_ALERT.SUBTITLE',
        popupId: 'MonitoringDashboardMobileAlert',
      },
    },
  ],
};
