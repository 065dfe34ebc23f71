import { soundRecords } from '@/api/soundRecords';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import type { AgentRecord } from '@/requests/sites/agentRecord';
import { type Overview, overviewHandler } from '@/requests/sites/overviewHandler';
import { siteKinds } from '@/requests/sites/siteKinds';
import { beforeAsking } from '../core/acceptedWrites';
import { takeInSites } from './takeInSites';

/**
 * Loads the user's sites the way that the older overview does: every site whole, also those that
 * can't be used. A deputy has the partner's and its own.
 */
export async function loadOverview(): Promise<AgentRecord[]> {
  const lifetime = sessionLifetime.signal;
  const user = inject('userService').getUser();
  const asked = beforeAsking();
  const [acting, own] = await Promise.all([
    overviewHandler.getOverview(undefined, lifetime),
    user.isDeputy() ? overviewHandler.getOverview(user.getId(), lifetime) : undefined,
  ]);
  const deputyOwned = own ? sitesIn(own).map((site) => ({ ...site, deputy_owned: true })) : [];
  const sites = new Map([...sitesIn(acting), ...deputyOwned].map((site) => [site.id, site]));
  const records = [...sites.values()];
  takeInSites(records, { asked, isComplete: true, keepsStored: true });
  return records;
}

/** Whoever takes an answer without its list for an empty one removes all sites. */
function sitesIn({ agent }: Overview): AgentRecord[] {
  if (!agent) throw new Error('The overview has no list of sites');
  const needs = ['id', 'status', 'display_name'] as const;
  return soundRecords(Object.values(agent), 'The overview', needs, siteKinds);
}
