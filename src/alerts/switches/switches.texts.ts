/*
 * Holds the texts of the alert switches and adds their keys to the shared Texts type.
 */
import { withTexts } from '@/platform/texts';

type SwitchTexts = typeof switchTexts;
declare module '@/platform/texts' {
  interface Texts extends SwitchTexts {}
}

export const switchTexts = {
  'ALERTS.BY_EMAIL': 'E-mail',
  'ALERTS.IN_APP': 'App',
  'ALERTS.NOT_CHANGED': 'The alert was not changed',
};

export const translate = withTexts(switchTexts);
