import { question } from '@/api/question';
import { alreadyAnswered, knownAnswer, replaceAnswer } from '@/api/sessionAnswers';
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

const everything: SiteMatch = ['', [], { displayName: false }];
const allSites = matchingSites(...everything);
const allHealth = siteHealth('');

const healthOf = (ids: readonly number[]) => {
  const sites = agentsSelectors.selectEntities(store.getState());
  return countHealth(ids.map((id) => sites[id]?.healthStatus));
};

/** The first load brings what the list asks for first: its rows needn't wait for the same again. */
export function listAtOnce(ids: number[]): void {
  alreadyAnswered(allSites, listed(ids, ...everything));
  alreadyAnswered(allHealth, healthOf(ids));
}

/** So does a refresh. A list that opens asks all the same: people may have changed something since. */
export async function listAnew(refresh: Promise<number[]>): Promise<void> {
  const before = knownAnswer(allSites);
  const ids = await refresh;
  // The list may have asked after the refresh, and know better.
  if (knownAnswer(allSites) !== before) return;
  replaceAnswer(allSites, listed(ids, ...everything));
  replaceAnswer(allHealth, healthOf(ids));
}

function countHealth(statuses: readonly (string | undefined)[]): StatusCounters {
  const count = (status: string) => statuses.filter((one) => one === status).length;
  return { Healthy: count('HEALTHY'), Issues: count('ISSUES'), Down: count('DOWN') };
}
