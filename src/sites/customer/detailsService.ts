import { changeRecord } from '@/api/changeRecord';
import { httpClient } from '@/api/sessionClient';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { sitesWritten, takeInSites } from '@/domain/sites/takeInSites';
import { settings } from '@/platform/settings';
import { agentTimezoneHandler } from '@/requests/sites/siteSettingHandlers';
import { agentInstallationHandler, type CustomerDetails } from './agentInstallationHandler';
import { toDetails, toInstallationInfo } from './customerDetails';

/** Who the customer of a site is, where the site stands, and what time it is there. */
export const detailsService = {
  async getCustomerDetail(siteId: number, lifetime?: AbortSignal): Promise<CustomerDetails> {
    const asked = beforeAsking();
    const details = toDetails(await agentInstallationHandler.getCustomerDetail(siteId, lifetime));
    const installation_info = toInstallationInfo(details);
    takeInSites([{ id: siteId, installation_info }], { asked, isPartial: true });
    return details;
  },

  /** Only what has been changed: colleagues may have changed the rest. `compare` may stop it. */
  async saveCustomerDetail(
    siteId: number,
    changes: Partial<CustomerDetails>,
    compare?: (stored: CustomerDetails) => void,
  ): Promise<void> {
    const details = await changeRecord(
      `customer of site ${siteId}`,
      async () => toDetails(await agentInstallationHandler.getCustomerDetail(siteId)),
      (stored) => {
        compare?.(stored);
        return { ...stored, ...changes };
      },
      (changed) => agentInstallationHandler.setCustomerDetail(siteId, changed),
    );
    const { latitude, longitude } = details.address;
    sitesWritten([
      {
        id: siteId,
        installation_info: toInstallationInfo(details),
        ...(latitude && longitude && { location: { latitude, longitude } }),
      },
    ]);
  },

  async saveTimeZone(siteId: number, timezone: string): Promise<void> {
    await agentTimezoneHandler.setTimezone(siteId, timezone);
    sitesWritten([{ id: siteId, timezone }]);
  },

  /** Resolves with nothing where no service for time zones is set up. */
  async getTimezoneFromLocation(
    latitude: number,
    longitude: number,
    seconds: number,
  ): Promise<string | undefined> {
    const { PLACE_ZONE_URL: address, PLACE_ZONE_KEY: key } = settings;
    if (!address) return undefined;
    const query = new URLSearchParams({
      location: `${latitude},${longitude}`,
      timestamp: String(seconds),
      key,
    });
    const { data } = await httpClient.get<{ timeZoneId?: string }>(`${address}?${query}`);
    return data.timeZoneId;
  },
};
