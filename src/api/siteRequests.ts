/*
 * Asks by GraphQL for the user's sites and hands back the bare list of records. A failure of the
 * request goes on to the caller.
 */
import { settings } from '@/platform/settings';
import type { AgentRecord } from './agentRecord';
import { searchQuery } from './graphql';

const SITES = `query fetchUserAgentsDynamicData($from: Int, $size: Int) {
  agents(from: $from, size: $size) {
    data {
      id
      display_name
      health_status
      status { value last_change }
      organization { id name }
    }
  }
}`;

/** The user's sites with the fields that change from minute to minute. */
export async function fetchUserAgentsDynamicData(lifetime: AbortSignal): Promise<AgentRecord[]> {
  // One page from the first site on, as large as the setting allows; no second page is asked for.
  const { data } = await searchQuery<{ agents: { data: AgentRecord[] } }>(
    {
      query: SITES,
      variables: { from: 0, size: settings.CONFIGURATIONS.USER_AGENTS_MAX_SIZE },
      fetchPolicy: 'no-cache',
      lifetime,
    },
    'fetchUserAgentsDynamicData',
  );
  return data.agents.data;
}
