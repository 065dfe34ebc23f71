import { question } from '@/api/question';
import { alreadyAnswered } from '@/api/sessionAnswers';
import { store } from '@/domain/core/store';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import type { AgentRecord } from '@/requests/sites/agentRecord';
import { fetchAgentsHealthStatus } from '@/requests/sites/siteHealthRequest';
import type { StatusCounters, StatusId } from '../list/statusOptions';

type SiteMatch = [textMatch: string, status: StatusId[], sort: Record<string, boolean>];

const listed = (ids: number[], ...match: SiteMatch) => ({ ids, question: JSON.stringify(match) });

/** The sites that match, in the order of the service. */
export const matchingSites = question('matchingSites', async (_lifetime, ...match: SiteMatch) => {
  const [textMatch, status, sort] = match;
  const ids = await store.dispatch(agentsThunks.load({ textMatch, filters: { status }, sort }));
  return listed(ids, ...match);
});

export const siteHealth = question('siteHealth', async (lifetime, textMatch: string) =>
  countHealth(await fetchAgentsHealthStatus(textMatch, lifetime)),
);

/** The first load brings what the list asks for first: its rows needn't wait for the same again. */
export function listAtOnce(sites: readonly AgentRecord[]): void {
  const everything: SiteMatch = ['', [], { displayName: false }];
  const ids = sites.map(({ id }) => id);
  alreadyAnswered(matchingSites(...everything), listed(ids, ...everything));
  alreadyAnswered(siteHealth(''), countHealth(sites.map((site) => site.health_status)));
}

function countHealth(statuses: readonly (string | undefined)[]): StatusCounters {
  const count = (status: string) => statuses.filter((one) => one === status).length;
  return { Healthy: count('HEALTHY'), Issues: count('ISSUES'), Down: count('DOWN') };
}
