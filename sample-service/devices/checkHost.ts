import { Refusal } from '../core/refusal';
import type { Site } from '../sites/sites.records';

/** A device outside the site's network must be found there, not inside. */
export function checkHost(host: string, { ip_address }: Site): void {
  if (!/^[\w.:-]+$/.test(host)) throw new Refusal(400, 'INVALID_HOST');
  const network = ip_address.replace(/\d+$/, '');
  if (host.startsWith(network)) throw new Refusal(409, 'NETWORK_OVERLAP');
}
