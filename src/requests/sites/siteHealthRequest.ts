import { searchQuery } from '@/api/graphql';
import { soundRecords } from '@/api/soundRecords';
import { settings } from '@/platform/settings';
import { buildAgentsSearchVariables } from './siteSearch';

const HEALTH_STATUS = `query fetchAgentsHealthStatus(
  $size: Int
  $filtering: AgentSearchFilters
  $sorting: [SortingFilter]
) {
  agents(size: $size, filters: $filtering, sorting: $sorting) {
    data { health_status }
  }
}`;

/** How each site is that matches a text: "HEALTHY", "ISSUES" or "DOWN". */
export async function fetchAgentsHealthStatus(
  textMatch: string,
  lifetime: AbortSignal,
): Promise<string[]> {
  const size = settings.CONFIGURATIONS.USER_AGENTS_MAX_SIZE;
  const { filtering } = buildAgentsSearchVariables(textMatch, undefined, undefined, size);
  const { data } = await searchQuery<{ agents: { data: { health_status: string }[] } }>(
    { query: HEALTH_STATUS, variables: { size, filtering }, fetchPolicy: 'no-cache', lifetime },
    'sites_explorer_health_status',
  );
  return soundRecords(data.agents.data, 'The count of sites').map((site) => site.health_status);
}
