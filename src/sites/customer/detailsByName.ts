import { inject } from '@/platform/injector';
import type { CustomerDetails } from './agentInstallationHandler';
import { detailsService } from './detailsService';

const openSite = () => inject('agentService').getCurrentAgentID() as number;

/** As others call `detailsService`: about the open site, unless they name another one last. */
export const detailsByName = {
  getCustomerDetail: (siteId = openSite()) => detailsService.readInstallation(siteId),
  saveCustomerDetail: (details: Partial<CustomerDetails>, siteId = openSite()) =>
    detailsService.saveCustomerDetail(siteId, details),
  saveTimeZone: (timezone: string, siteId = openSite()) =>
    detailsService.saveTimeZone(siteId, timezone),
  async getTimezoneFromLocation(latitude: number, longitude: number, seconds: number) {
    const timeZoneId = await detailsService.getTimezoneFromLocation(latitude, longitude, seconds);
    return { timeZoneId };
  },
};
