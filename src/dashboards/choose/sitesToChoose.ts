/*
 * Searches for sites by text and returns only their ids, at most 300, together with a flag that
 * tells whether more were found.
 */
import { searchQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { filtering } from '@/requests/search/rule';

const SEARCH_AGENT_IDS = `query searchAgentIds($size: Int, $filtering: AgentSearchFilters) {
  agents(size: $size, filters: $filtering) {
    data { id }
    hits_count
  }
}`;

const MOST_SITES = 300;

export const sitesToChoose = question('sitesToChoose', async (lifetime, text: string) => {
  const { data } = await searchQuery<{ agents: { data: { id: number }[]; hits_count: number } }>(
    {
      query: SEARCH_AGENT_IDS,
      variables: { size: MOST_SITES, filtering: filtering([], text) },
      fetchPolicy: 'no-cache',
      lifetime,
    },
    'searchAgentIds',
  );
  const ids = soundRecords(data.agents.data, 'Sites to choose from', ['id']).map(({ id }) => id);
  // With 450 hits and 300 ids this is true; with 300 of each it is false.
  return { ids, hasMore: data.agents.hits_count > ids.length };
});
