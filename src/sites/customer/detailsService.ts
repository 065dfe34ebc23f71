/*
 * Reads and saves the customer details and time zone of a site, and passes what it learns on to
 * the sites held in the application. A read goes from the raw record through `soundFields` and
 * `toDetails` to what is shown, and its installation info goes to `takeInSites`. A save waits for
 * the service first and calls `sitesWritten` only afterwards, so a failed request leaves the local
 * sites as they were.
 */
import { changeRecord } from '@/api/changeRecord';
import { httpClient } from '@/api/sessionClient';
import { soundFields } from '@/api/soundFields';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { sitesWritten, takeInSites } from '@/domain/sites/takeInSites';
import { settings } from '@/platform/settings';
import { agentTimezoneHandler } from '@/requests/sites/siteSettingHandlers';
import {
  agentInstallationHandler,
  type CustomerDetails,
  type InstallationRecord,
  installationKinds,
} from './agentInstallationHandler';
import { toDetails, toInstallationInfo } from './customerDetails';

const toShown = (record: InstallationRecord) => toDetails(soundFields(record, installationKinds));

/** Who the customer of a site is, where the site stands, and what time it is there. */
export const detailsService = {
  /** As the service has it. */
  async readInstallation(siteId: number, lifetime?: AbortSignal): Promise<InstallationRecord> {
    // Has to come before the await: `asked` stands for the moment of the question, not that of the
    // answer.
    const asked = beforeAsking();
    const record = await agentInstallationHandler.getCustomerDetail(siteId, lifetime);
    const installation_info = toInstallationInfo(toShown(record));
    takeInSites([{ id: siteId, installation_info }], { asked, isPartial: true });
    return record;
  },
  getCustomerDetail: async (siteId: number, lifetime?: AbortSignal): Promise<CustomerDetails> =>
    toShown(await detailsService.readInstallation(siteId, lifetime)),

  /** Only what has been changed: colleagues may have changed the rest. `compare` may stop it. */
  async saveCustomerDetail(
    siteId: number,
    changes: Partial<CustomerDetails>,
    compare?: (stored: CustomerDetails) => void,
  ): Promise<void> {
    // Two forms of one record travel together: `sent` is made from the record as it came, `shown`
    // from the one that `soundFields` went over. Only `sent` goes back, so what was altered for
    // display is not written to the service.
    const { shown } = await changeRecord(
      `customer of site ${siteId}`,
      async () => {
        const record = await agentInstallationHandler.getCustomerDetail(siteId);
        return { sent: toDetails(record), shown: toShown(record) };
      },
      (stored) => {
        // When `compare` throws, the merge below is never reached.
        compare?.(stored.shown);
        // The merge is shallow: a change of `address` replaces the whole address, so it must bring
        // all of its fields.
        return { sent: { ...stored.sent, ...changes }, shown: { ...stored.shown, ...changes } };
      },
      ({ sent }) => agentInstallationHandler.setCustomerDetail(siteId, sent),
    );
    // A falsy coordinate, such as the number 0, makes the spread below add nothing: `location` is
    // then absent from the update instead of being set to half a position.
    const { latitude, longitude } = shown.address;
    sitesWritten([
      {
        id: siteId,
        installation_info: toInstallationInfo(shown),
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
    // An answer without `timeZoneId` gives undefined too, so a caller can't tell it from a service
    // that is not set up.
    const { data } = await httpClient.get<{ timeZoneId?: string }>(`${address}?${query}`);
    return data.timeZoneId;
  },
};
