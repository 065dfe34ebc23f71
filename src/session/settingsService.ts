/*
 * Reads and writes a user's settings and alert digest. The two resources differ in whose id fills
 * the path: the acting user's for the settings, the person's own for the digest.
 */
import { actingUser, ownUser } from '@/api/actingUser';
import { tvxResource } from '@/api/tvxResource';
import type { UserSettings } from '@/requests/account/userRecord';

declare module '@/platform/injector' {
  interface Services {
    settingsService: typeof settingsService;
  }
}

interface AlertDigest {
  enabled: boolean;
  time?: string;
  interval?: { start?: string; end?: string };
}

const settings = tvxResource('user/:user_id/settings', { defaults: actingUser });
const digest = tvxResource('user/:user_id/alert/digest', { defaults: ownUser });

export const settingsService = {
  getSettings: () => settings.get<UserSettings>(),
  saveSettings: (value: boolean) => settings.put({}, { importance_autodiscovery: value }),
  // Any value other than exactly 'ENABLED' is saved as false.
  saveDToolsSettings: (value: string) => settings.put({}, { dtools: value === 'ENABLED' }),

  getAlertDigestSettings: () => digest.get<AlertDigest>(),
  // The interval needs both ends: with a start of '22:00' and no end, an empty object is sent.
  enableAlertDigest: (time: string, start?: string, end?: string) =>
    digest.put({}, { enabled: true, time, interval: start && end ? { start, end } : {} }),
  disableAlertDigest: () => digest.put({}, { enabled: false }),
};
