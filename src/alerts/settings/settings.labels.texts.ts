/*
 * Holds the title of the alert settings, which the route and the tabs' header share.
 */
import { withTexts } from '@/platform/texts';

type SettingsLabels = typeof settingsLabels;
declare module '@/platform/texts' {
  interface Texts extends SettingsLabels {}
}

export const settingsLabels = {
  'ALERTS_SETTINGS.TITLE': 'Alert settings',
};

export const translate = withTexts(settingsLabels);
