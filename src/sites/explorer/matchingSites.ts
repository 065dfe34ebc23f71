import { question } from '@/api/question';
import { alreadyAnswered, knownAnswer } from '@/api/sessionAnswers';
import { store } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { agentsThunks } from '@/domain/sites/agentsThunks';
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

/**
 * A load of all sites, by their names, brings what the list asks for first: its rows needn't wait for the
 * same again.
 */
export async function listAtOnce(load: Promise<readonly number[]>): Promise<void> {
  const everything: SiteMatch = ['', [], { displayName: false }];
  const question = matchingSites(...everything);
  const before = knownAnswer(question);
  const ids = await load;
  // The list may have asked since, and know better.
  if (knownAnswer(question) !== before) return;
  const sites = agentsSelectors.selectEntities(store.getState());
  alreadyAnswered(question, listed([...ids], ...everything));
  alreadyAnswered(siteHealth(''), countHealth(ids.map((id) => sites[id]?.healthStatus)));
}

function countHealth(statuses: readonly (string | undefined)[]): StatusCounters {
  const count = (status: string) => statuses.filter((one) => one === status).length;
  return { Healthy: count('HEALTHY'), Issues: count('ISSUES'), Down: count('DOWN') };
}
