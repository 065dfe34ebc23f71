import { logFailure } from '@/api/failure';
import { searchQuery } from '@/api/graphql';
import type { SiteChanges } from './agentRecord';

const BOXES = `query fetchSiteBoxes($size: Int, $filtering: AgentSearchFilters) {
  agents(size: $size, filters: $filtering) {
    data { id is_tarvex_box }
  }
}`;

const PLACES = `query fetchSitePlaces($size: Int, $filtering: AgentSearchFilters) {
  agents(size: $size, filters: $filtering) {
    data { id location { latitude longitude } }
  }
}`;

/**
 * What a list of sites can do without. A service that does not know one of these fields refuses the
 * whole query, so each is asked for by itself.
 */
export async function fetchSiteExtras(
  variables: Record<string, unknown>,
  lifetime: AbortSignal,
): Promise<SiteChanges[]> {
  const answers = await Promise.all(
    [BOXES, PLACES].map(async (query) => {
      try {
        const options = { query, variables, fetchPolicy: 'no-cache', lifetime } as const;
        const { data } = await searchQuery<{ agents: { data: SiteChanges[] } }>(options);
        return data.agents.data.filter(Boolean);
      } catch (error) {
        logFailure('The list of sites goes without some details', error);
        return [];
      }
    }),
  );
  return answers.flat();
}
