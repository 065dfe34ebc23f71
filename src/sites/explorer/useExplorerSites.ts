import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import type { RootState } from '@/domain/core/store';
import { selectLatestUserAgentsPollingTimestamp } from '@/domain/core/systemReducer';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import type { Sort } from '../list/sort';
import type { StatusId } from '../list/statusOptions';
import { matchingSites, siteHealth } from './matchingSites';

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
  const order = { [sort.sortBy]: sort.sortDesc };
  const matching = matchingSites(searchText, [...statusFilter], order);
  const list = useAnswer(matching, { since: refreshed, keepsFormer: true });
  // The list may bring news that no refresh finds any more: the figures are asked for with it.
  const health = useAnswer(siteHealth(searchText), {
    since: `${refreshed} ${JSON.stringify(matching.key)}`,
    keepsFormer: true,
  });
  const ids = list.answer?.ids ?? NONE;
  const sites = useSelector((state: RootState) =>
    agentsSelectors.selectAllNotNullByIds(state, ids),
  );
  return {
    /** Undefined until the first answer. */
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
