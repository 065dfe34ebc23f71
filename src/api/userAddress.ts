import { inject } from '@/platform/injector';
import { buildAddress, type Parameters } from './address';

/**
 * An address below the acting user, for request functions. Whose account it is depends on the site:
 * one that was shared with a deputy personally is not the partner's.
 */
export function userAddress(path: string, parameters: Parameters = {}): string {
  const siteId = parameters.agent_id as number | undefined;
  return buildAddress(`${inject('configService').getUrl()}user/:user_id/${path}`, {
    ...parameters,
    user_id: inject('userService').getRequestId(siteId),
  });
}
