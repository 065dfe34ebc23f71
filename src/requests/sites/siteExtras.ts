import { askedApart } from '@/api/askedApart';
import { searchQuery } from '@/api/graphql';
import type { SiteChanges } from './agentRecord';

const BOXES = `query fetchSiteBoxes(
  $from: Int
  $size: Int
  $filtering: AgentSearchFilters
  $sorting: [SortingFilter]
) {
  agents(from: $from, size: $size, filters: $filtering, sorting: $sorting) {
    data { id is_tarvex_box }
  }
}`;

const PLACES = `query fetchSitePlaces(
  $from: Int
  $size: Int
  $filtering: AgentSearchFilters
  $sorting: [SortingFilter]
) {
  agents(from: $from, size: $size, filters: $filtering, sorting: $sorting) {
    data { id location { latitude longitude } }
  }
}`;

/** The first list waits for these, and with it whoever signs in. */
const LONGEST_WAIT = 60_000;

/** What a list of sites can do without. */
export async function fetchSiteExtras(
  variables: Record<string, unknown>,
  session: AbortSignal,
): Promise<SiteChanges[]> {
  const lifetime = AbortSignal.any([session, AbortSignal.timeout(LONGEST_WAIT)]);
  const answers = await Promise.all(
    [BOXES, PLACES].map(async (query) => {
      const options = { query, variables, fetchPolicy: 'no-cache', lifetime } as const;
      const answer = await askedApart(
        'The list of sites',
        searchQuery<{ agents: { data: SiteChanges[] } }>(options),
      );
      return answer?.data.agents.data.filter(Boolean) ?? [];
    }),
  );
  return answers.flat();
}
