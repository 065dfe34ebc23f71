import { sitesWritten } from '@/domain/sites/takeInSites';
import { inject } from '@/platform/injector';
import { setReadingsPerHour } from '@/requests/sites/siteSettingRequests';

/** People think in minutes between two readings, the service in readings an hour. */
export const MINUTES = [30, 15, 10, 5, 2] as const;

/** Nothing until the settings of the site are known. */
export function minutesBetweenReadings(siteId: number): number | undefined {
  const hourly = inject('agentService').getAgent(siteId)?.settings?.vigils_hourly_frequency;
  return hourly ? Math.floor(60 / hourly) : undefined;
}

export async function setMinutesBetweenReadings(siteId: number, minutes: number): Promise<void> {
  const hourly = 60 / minutes;
  await setReadingsPerHour(siteId, hourly);
  sitesWritten([{ id: siteId, settings: { vigils_hourly_frequency: hourly } }]);
}
