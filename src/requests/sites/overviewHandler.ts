import { actingUser } from '@/api/actingUser';
import { tvxResource } from '@/api/tvxResource';
import type { AgentRecord } from './agentRecord';
import { calculateLastSeenDate } from './lastSeenDate';
import { siteSettingsOf } from './siteSettings';

export interface Overview {
  /** The sites by their ids. */
  agent?: Record<string, AgentRecord>;
}

const overview = tvxResource('user/:user_id/overview', {
  defaults: actingUser,
  actions: { get: { timeout: 60_000, transform: readOverview } },
});

export const overviewHandler = {
  getOverview: (userId?: number, lifetime?: AbortSignal) =>
    overview.get<Overview>({ user_id: userId }, undefined, lifetime),
};

function readOverview(body: string, headers: Headers): Overview {
  const answer: Overview = (body && JSON.parse(body)) || {};
  const serviceNow = new Date(headers.get('Date') ?? Date.now());
  for (const site of Object.values(answer.agent ?? {})) {
    const status = site?.status;
    if (status?.last_change && status.value?.toLowerCase() === 'offline') {
      status.last_seen_date = calculateLastSeenDate(serviceNow, new Date(status.last_change));
    }
    if (site?.settings) site.settings = siteSettingsOf(site.settings);
  }
  return answer;
}
