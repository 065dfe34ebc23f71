/*
 * Holds the wording of the alert settings and gives out a `translate` bound to it. The type of the
 * keys is taken from the object itself, so a text is added in one place and the type checker knows
 * it at once.
 */
import { withTexts } from '@/platform/texts';

type SettingsTexts = typeof settingsTexts;
/**
 * Merging into the platform's `Texts` makes these keys known there too; the interface stays empty
 * because it takes its members from the object's type.
 */
declare module '@/platform/texts' {
  interface Texts extends SettingsTexts {}
}

export const settingsTexts = {
  'ALERTS_SETTINGS.ON': 'On',
  'ALERTS_SETTINGS.OFF': 'Off',
  'ALERTS_SETTINGS.PERSONAL_ALERTS.TITLE': 'Personal alerts',
  'ALERTS_SETTINGS.PERSONAL_ALERTS.MOBILE_TITLE': 'Personal',
  'ALERTS_SETTINGS.PERSONAL_ALERTS.YOURS': 'Your personal alerts',
  'ALERTS_SETTINGS.PERSONAL_ALERTS.HINT': 'By e-mail and in the app, from all your sites',
  'ALERTS_SETTINGS.PERSONAL_ALERTS.DAILY_DIGEST': 'Daily digest',
  'ALERTS_SETTINGS.PERSONAL_ALERTS.PORTAL': 'Services in the portal',
  'ALERTS_SETTINGS.PERSONAL_ALERTS.NOT_CHANGED': 'Your alerts are as they were',
  'ALERTS_SETTINGS.PERSONAL_ALERTS.ACCOUNT_ALERT.TOGGLE_CONFIRMATION.TITLE': 'Your personal alerts',
  'ALERTS_SETTINGS.PERSONAL_ALERTS.ACCOUNT_ALERT.TOGGLE_CONFIRMATION.SUBTITLE': ({
    is_enabled,
  }: Record<string, unknown>) =>
    is_enabled
      ? 'You will be told again what happens on your sites. Turn them on?'
      : 'You will not be told any more what happens on your sites. Turn them off?',
};

export const translate = withTexts(settingsTexts);
