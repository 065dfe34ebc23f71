/*
 * Asks the configured services one after another and stops at the first valid address.
 */
import { isFailure } from '@/api/failure';
import { httpClient } from '@/api/sessionClient';
import { isIpAddress, isIpv6Address } from '@/platform/networkAddress';
import { settings } from '@/platform/settings';

/** What outside services see of this network; the first that answers with an address counts. */
export async function getPublicIpAddress(): Promise<string> {
  for (const service of settings.PUBLIC_IP_SERVICES) {
    try {
      const url = new URL(service, location.href).href;
      const { data } = await httpClient.get<unknown>(url, { isAnonymous: true, timeout: 5000 });
      // An answer may be an object with `ip` or bare text; `null` is an object too, hence the
      // `?.`.
      const text = typeof data === 'object' ? (data as { ip?: unknown } | null)?.ip : data;
      const address = String(text ?? '').replace(/[\t\r\n]/g, '');
      if (isIpAddress(address) || isIpv6Address(address)) return address;
    } catch (error) {
      // Only a failed request leads on to the next service.
      if (!isFailure(error)) throw error;
    }
  }
  throw new Error('No service told the public address');
}
