import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useAnswer } from '@/components/useAnswer';
import { useIsOffline } from '@/components/useIsOffline';
import { fetchAgentsHealthStatus } from '@/requests/sites/siteHealthRequest';
import { agentsSelectors } from '@/store/agentsSelectors';
import { agentsThunks } from '@/store/agentsThunks';
import { type RootState, store } from '@/store/store';
import { selectLatestUserAgentsPollingTimestamp } from '@/store/systemReducer';
import { selectCurrentUserId } from '@/store/userSelectors';
import type { Sort } from '../list/sort';
import type { StatusCounters, StatusId } from '../list/statusOptions';
import { useNextNews } from '../siteNews';

interface SiteQuestion {
  searchText: string;
  statusFilter: readonly StatusId[];
  sort: Sort;
}

const NONE: readonly number[] = [];

/**
 * The sites that match, in the order of the service, and how many of each state match the text. Asked
 * again after each refresh that brought something new.
 */
export function useExplorerSites({ searchText, statusFilter, sort }: SiteQuestion) {
  const refreshed = useSelector(selectLatestUserAgentsPollingTimestamp);
  // At a sign-out the screen still stands for a moment.
  const isSignedIn = useSelector(selectCurrentUserId) !== undefined;
  const { sortBy, sortDesc } = sort;
  const question = JSON.stringify([searchText, statusFilter, sortBy, sortDesc]);

  const list = useAnswer(isSignedIn ? [question, refreshed] : undefined, async () => {
    const filters = { status: [...statusFilter] };
    const load = agentsThunks.load({
      textMatch: searchText,
      filters,
      sort: { [sortBy]: sortDesc },
    });
    return { question, ids: await store.dispatch(load) };
  });
  const health = useAnswer(isSignedIn ? [searchText, refreshed] : undefined, async (lifetime) =>
    countHealth(await fetchAgentsHealthStatus(searchText, lifetime)),
  );
  useAnotherTry(list);
  useAnotherTry(health);
  const ids = list.answer?.ids ?? NONE;
  const sites = useSelector((state: RootState) =>
    agentsSelectors.selectAllNotNullByIds(state, ids),
  );
  return {
    /** Absent until the first answer, and after a failed question. */
    sites: list.answer && sites,
    /** What they answer. */
    answered: list.answer?.question,
    counters: health.answer,
    hasFailed: list.hasFailed,
    /** What is shown answers an earlier question. */
    isOutdated: list.isLoading && list.answer?.question !== question,
    askAgain() {
      list.askAgain();
      health.askAgain();
    },
  };
}

/** What failed is asked again when the network is back, and after each refresh that came through. */
function useAnotherTry({ hasFailed, askAgain }: { hasFailed: boolean; askAgain(): void }): void {
  const isOffline = useIsOffline();
  const news = useNextNews(hasFailed);
  const hadFailed = useRef(false);
  const tryAgain = useEffectEvent(askAgain);
  useEffect(() => {
    const isMissing = news !== undefined;
    if (isMissing && hadFailed.current && !isOffline) tryAgain();
    hadFailed.current = isMissing;
  }, [news, isOffline]);
}

function countHealth(statuses: readonly string[]): StatusCounters {
  const count = (status: string) => statuses.filter((one) => one === status).length;
  return { Healthy: count('HEALTHY'), Issues: count('ISSUES'), Down: count('DOWN') };
}
