import { useSelector } from 'react-redux';
import { question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import { type RootState, store } from '@/domain/core/store';
import { selectLatestUserAgentsPollingTimestamp } from '@/domain/core/systemReducer';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { agentsThunks } from '@/domain/sites/agentsThunks';
import { fetchAgentsHealthStatus } from '@/requests/sites/siteHealthRequest';
import type { Sort } from '../list/sort';
import type { StatusCounters, StatusId } from '../list/statusOptions';

interface SiteQuestion {
  searchText: string;
  statusFilter: readonly StatusId[];
  sort: Sort;
}

const NONE: readonly number[] = [];

const matchingSites = question(
  'matchingSites',
  async (_lifetime, textMatch: string, status: StatusId[], sort: Record<string, boolean>) => ({
    ids: await store.dispatch(agentsThunks.load({ textMatch, filters: { status }, sort })),
    question: JSON.stringify([textMatch, status, sort]),
  }),
);

const siteHealth = question('siteHealth', async (lifetime, textMatch: string) =>
  countHealth(await fetchAgentsHealthStatus(textMatch, lifetime)),
);

/**
 * The sites that match, in the order of the service, and how many of each state match the text. Asked
 * again after each refresh that brought something new.
 */
export function useExplorerSites({ searchText, statusFilter, sort }: SiteQuestion) {
  const refreshed = useSelector(selectLatestUserAgentsPollingTimestamp);
  const order = { [sort.sortBy]: sort.sortDesc };
  const options = { since: refreshed, keepsFormer: true };
  const list = useAnswer(matchingSites(searchText, [...statusFilter], order), options);
  const health = useAnswer(siteHealth(searchText), options);
  const ids = list.answer?.ids ?? NONE;
  const sites = useSelector((state: RootState) =>
    agentsSelectors.selectAllNotNullByIds(state, ids),
  );
  return {
    /** Absent until the first answer. */
    sites: list.answer && sites,
    /** What they answer. */
    answered: list.answer?.question,
    counters: health.answer,
    hasFailed: list.hasFailed,
    isOutdated: list.isFormer,
    askAgain() {
      list.askAgain();
      health.askAgain();
    },
  };
}

function countHealth(statuses: readonly string[]): StatusCounters {
  const count = (status: string) => statuses.filter((one) => one === status).length;
  return { Healthy: count('HEALTHY'), Issues: count('ISSUES'), Down: count('DOWN') };
}
