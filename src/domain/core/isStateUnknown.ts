import type { Agent } from '@/domain/sites/Agent';
import { inject } from '@/platform/injector';

/**
 * Nobody knows how the devices of such a site are now: its collector is away, or the service has not
 * answered the last time. All that can be shown is how they were.
 */
export function isStateUnknown(site: Agent | undefined): boolean {
  if (!site || site.is_offline) return Boolean(site);
  const isOpen = site.id === inject('agentService').getCurrentAgentID();
  return isOpen && (inject('errorService').data.serverError || inject('deviceService').data.error);
}
