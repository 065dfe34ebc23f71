/*
 * Fetches the billing details of the user whom `getRequestId` names, through the HTTP client
 * directly.
 */
import { HttpClientService } from '@/api/host/httpClientService';
import { inject } from '@/platform/injector';

/** What the account's invoices are made out with. */
export interface BillingInfo {
  country?: string;
}

export const billingApi = {
  async getInfo(lifetime?: AbortSignal): Promise<BillingInfo> {
    const user = inject('userService').getRequestId();
    // No slash is put between host and path, so `getBillingHost()` has to end with one.
    const { data } = await HttpClientService.getClient().get<BillingInfo>(
      `${inject('configService').getBillingHost()}user/${user}/billing`,
      { params: { skip_validation: '0' }, lifetime },
    );
    return data;
  },
};
