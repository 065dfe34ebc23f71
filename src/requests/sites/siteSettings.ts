import type { SiteSettings } from './agentRecord';

/** The service counts the end of a snooze in seconds, the application in milliseconds. */
export function siteSettingsOf<Told extends Pick<SiteSettings, 'wake_up_timestamp'>>(
  told: Told,
): Told {
  const { wake_up_timestamp: end } = told;
  return end ? { ...told, wake_up_timestamp: end * 1000 } : told;
}
