import './dashboards.labels.texts';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'dashboards',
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
