/*
 * Searches sites by text and filters and reports the state of that search. The question fetches
 * the records and turns them into agents; the hook decides whether to ask at all and gives callers
 * empty values until there is an answer.
 */
import { question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import { inject } from '@/platform/injector';
import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { buildSiteFilters } from '@/requests/sites/siteFilters';
import { isEnoughToSearch, SEARCH_LIMIT } from '../searchLimits';

const searchedSites = question(
  'searchedSites',
  async (lifetime, textMatch: string, filters: Record<string, string>) => {
    const search = { textMatch, filters, limit: SEARCH_LIMIT };
    const { data } = await graphqlHandler.searchAgents(search, lifetime);
    // Empty entries are dropped, because the factory is called on each record.
    const records = data.agents.data.filter(Boolean);
    return {
      sites: records.map(inject('agentFactory').createAgent),
      hasMore: data.agents.hits_count > records.length,
    };
  },
);

/** What the sites are searched for, and those that were found. */
export function useSiteSearch(text: string, filters: readonly DeviceFilter[]) {
  // Trimmed first, so blanks around the text don't make it a different question.
  const wanted = text.trim();
  const isEnough = isEnoughToSearch(wanted, filters);
  // Without enough to search for, no question is asked. `keepsFormer` lets the previous answer
  // stay while a new one is on its way, and `isFormer` tells callers about it.
  const { answer, isFormer, isLoading, hasFailed, askAgain } = useAnswer(
    isEnough ? searchedSites(wanted, buildSiteFilters(filters)) : undefined,
    { keepsFormer: true },
  );
  // A failure is held back while loading, so trying again shows progress instead of the old error.
  return {
    sites: answer?.sites ?? [],
    hasMore: answer?.hasMore ?? false,
    isEnough,
    isFormer,
    isLoading,
    hasFailed: hasFailed && !isLoading,
    searchAgain: askAgain,
  };
}
