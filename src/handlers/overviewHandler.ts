import { tvxResource } from '@/api/tvxResource';
import { actingUser } from './actingUser';
import { calculateLastSeenDate } from './lastSeenDate';

interface SiteStatus {
  value: string;
  last_change: string;
  last_seen_date?: Date;
}

export interface Overview {
  agent?: Record<string, { status?: SiteStatus }>;
}

const overview = tvxResource('user/:user_id/overview', {
  defaults: actingUser,
  actions: { get: { timeout: 60_000, transform: readOverview } },
});

export const overviewHandler = {
  getOverview: (userId?: number) => overview.get<Overview>({ user_id: userId }),
};

function readOverview(body: string, headers: Headers): Overview {
  const answer: Overview = body ? JSON.parse(body) : {};
  const serviceNow = new Date(headers.get('Date') ?? Date.now());
  for (const { status } of Object.values(answer.agent ?? {})) {
    if (status?.value.toLowerCase() === 'offline') {
      status.last_seen_date = calculateLastSeenDate(serviceNow, new Date(status.last_change));
    }
  }
  return answer;
}
