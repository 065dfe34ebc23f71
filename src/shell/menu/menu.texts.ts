type MenuTexts = typeof menuTexts;
declare module '@/platform/texts' {
  interface Texts extends MenuTexts {}
}

export const menuTexts = {
  'SIDEMENU.ASSETS.ALL_AGENTS': 'Sites',
  'SIDEMENU.ASSETS.INVENTORY': 'Inventory',
  'SIDEMENU.ASSETS.MANAGE': 'Manage',
  'SIDEMENU.ASSETS.MONITORING_DASHBOARD': 'Monitoring',
  'SIDEMENU.SETUP.ACCOUNT': 'Account',
  'SIDEMENU.SETUP.ALERTS_SETTINGS': 'Alerts',
  'SIDEMENU.SETUP.MENU_TITLE': 'Setup',
  'SIDEMENU.SETUP.SERVICES_DRIVERS': 'Integrations',
  BRONTEL_FOR_BUSINESS: 'Brontel for Business',
  DIGEST_ENABLED: 'On, with a daily digest',
  DISABLED: 'Off',
  ENABLED: 'On',
  'MONITORING_DASHBOARDS.MOBILE_ALERT.TITLE': 'Made for a larger screen',
  'MONITORING_DASHBOARDS.MOBILE_ALERT.SUBTITLE':
    'Open the monitoring dashboards in a browser on your computer.',
};
