/*
 * Holds the English words for the alerts entry of the menu, and adds their keys to the `Texts`
 * type.
 */
import { withTexts } from '@/platform/texts';

type AlertsLabels = typeof alertsLabels;
declare module '@/platform/texts' {
  interface Texts extends AlertsLabels {}
}

export const alertsLabels = {
  'SIDEMENU.SETUP.ALERTS_SETTINGS': 'Alerts',
  DIGEST_ENABLED: 'On, with a daily digest',
  DISABLED: 'Off',
  ENABLED: 'On',
};

export const translate = withTexts(alertsLabels);
