import { sitesWritten } from '@/domain/sites/takeInSites';
import { inject } from '@/platform/injector';
import { setReadingsPerHour } from '@/requests/sites/siteSettingRequests';

/** People think in minutes between two readings, the service in readings an hour. */
export const MINUTES = [30, 15, 10, 5, 2] as const;

const readingsPerHour = (siteId: number) =>
  inject('agentService').getAgent(siteId)?.settings?.vigils_hourly_frequency;

/** Undefined until the settings of the site are known. */
export function minutesBetweenReadings(siteId: number): number | undefined {
  const hourly = readingsPerHour(siteId);
  return hourly ? Math.floor(60 / hourly) : undefined;
}

/** A frequency that was set elsewhere may be none of the choices. */
export const chosenMinutes = (siteId: number) =>
  MINUTES.find((minutes) => 60 / minutes === readingsPerHour(siteId));

export async function setMinutesBetweenReadings(siteId: number, minutes: number): Promise<void> {
  const hourly = 60 / minutes;
  await setReadingsPerHour(siteId, hourly);
  sitesWritten([{ id: siteId, settings: { vigils_hourly_frequency: hourly } }]);
}
