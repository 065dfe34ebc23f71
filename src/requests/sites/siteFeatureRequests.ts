import { graphqlQuery } from '@/api/graphql';
import type { GraphqlAnswer } from '@/api/host/httpClientService';
import type { SiteChanges } from './agentRecord';

const FEATURES = `query getAgentsFeatures($ids: [Int], $limit: Int) {
  agents(filters: { agent_ids: $ids }, limit: $limit) {
    data { id feature { limit { name value } } }
  }
}`;

const IMPORTANT_DEVICES = `query agent_important_devices($ids: [Int]) {
  agents(filters: { agent_ids: $ids }) {
    data { id display_name counters { devices } }
  }
}`;

type Agents<Site> = GraphqlAnswer<{ agents: { data: Site[] } }>;

/** What was booked for one site, or for all of them. */
export const getAgentsFeatures = (
  { agentId, size }: { agentId?: number; size?: number },
  lifetime?: AbortSignal,
): Promise<Agents<Required<Pick<SiteChanges, 'id' | 'feature'>>>> =>
  graphqlQuery(
    {
      query: FEATURES,
      variables: { ids: agentId === undefined ? undefined : [agentId], limit: size },
      fetchPolicy: 'no-cache',
      lifetime,
    },
    'get_agents_features',
  );

/** How many devices each site has. */
export const getAgentImportantDevices = (
  ids: number[],
): Promise<Agents<{ id: number; display_name: string; counters: { devices: number } }>> =>
  graphqlQuery({ query: IMPORTANT_DEVICES, variables: { ids }, fetchPolicy: 'no-cache' });
