/*
 * Collects one health status for each row found by a text search of the sites. The search
 * variables are built once, everyPage supplies the offset of each page, and the callback hands
 * back the checked rows together with the total number of hits.
 */
import { everyPage } from '@/api/everyPage';
import { searchQuery } from '@/api/graphql';
import { soundRecords } from '@/api/soundRecords';
import { settings } from '@/platform/settings';
import { buildAgentsSearchVariables } from './siteSearch';

const HEALTH_STATUS = `query fetchAgentsHealthStatus(
  $from: Int
  $size: Int
  $filtering: AgentSearchFilters
  $sorting: [SortingFilter]
) {
  agents(from: $from, size: $size, filters: $filtering, sorting: $sorting) {
    hits_count
    data { health_status }
  }
}`;

/** How each site is that matches a text: "HEALTHY", "ISSUES" or "DOWN". */
export async function fetchAgentsHealthStatus(
  textMatch: string,
  lifetime: AbortSignal,
): Promise<string[]> {
  const size = settings.CONFIGURATIONS.USER_AGENTS_MAX_SIZE;
  // Without a sort the search goes by display name, which gives the pages a common order. An empty
  // text adds no filter, so the search then covers all sites.
  const search = buildAgentsSearchVariables(textMatch, undefined, undefined, size);
  const sites = await everyPage(size, async (from) => {
    const { data } = await searchQuery<{
      agents: { data: { health_status: string }[]; hits_count?: number };
    }>(
      {
        query: HEALTH_STATUS,
        variables: { ...search, from },
        fetchPolicy: 'no-cache',
        lifetime,
      },
      'sites_explorer_health_status',
    );
    const rows = soundRecords(data.agents.data, 'The count of sites');
    return { rows, count: data.agents.hits_count };
  });
  return sites.map((site) => site.health_status);
}
