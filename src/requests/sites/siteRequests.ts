import { searchQuery } from '@/api/graphql';
import { soundRecords } from '@/api/soundRecords';
import type { AgentRecord, SiteChanges } from './agentRecord';
import { type SearchedSite, siteRecordOf } from './searchedSite';
import { fetchSiteExtras } from './siteExtras';
import { siteKinds } from './siteKinds';
import { buildAgentsSearchVariables, type SiteSearch } from './siteSearch';

const DYNAMIC_DATA = `query fetchUserAgentsDynamicData(
  $size: Int
  $filtering: AgentSearchFilters
  $sorting: [SortingFilter]
) {
  agents(size: $size, filters: $filtering, sorting: $sorting) {
    data {
      id
      display_name
      health_status
      status { value last_change }
      counters {
        important_devices
        important_devices_offline
        security_issues { tcp_open_port upnp_port_forwarding }
      }
      chat_status
      organization { id name }
      keeper { name }
    }
  }
}`;

const STATIC_DATA = `query fetchUserAgentsStaticData($size: Int, $filtering: AgentSearchFilters) {
  agents(size: $size, filters: $filtering) {
    data {
      id
      creation_time
      access_right { mode status target_user_id granting_user { name } }
      ip_address
      hw_address
      platform
      capabilities
      feature { limit { name value } }
      timezone
      installation_info { email customer_id contract_id }
    }
  }
}`;

const NOT_USABLE = `query fetchNotUsableUserAgents($size: Int) {
  notUsableAgents(size: $size) {
    data {
      id
      display_name
      access_right { mode status target_user_id granting_user { name } }
    }
  }
}`;

interface Sites<Site> {
  data: Site[];
}

/** A site that was only offered to the user, or whose time has run out. */
export type NotUsableSite = Pick<AgentRecord, 'id' | 'display_name' | 'access_right'>;

/** What changes about the sites from minute to minute; with a search, of those that match it. */
export async function fetchUserAgentsDynamicData(
  { size, textMatch, filters, sort }: SiteSearch & { size: number },
  lifetime: AbortSignal,
): Promise<AgentRecord[]> {
  const { data } = await searchQuery<{ agents: Sites<SearchedSite> }>(
    {
      query: DYNAMIC_DATA,
      variables: buildAgentsSearchVariables(textMatch, filters, sort, size),
      fetchPolicy: 'no-cache',
      lifetime,
    },
    'fetchUserAgentsDynamicData',
  );
  const needs = ['id', 'status', 'display_name'] as const;
  const sites = soundRecords(data.agents.data, 'The list of sites', needs, siteKinds);
  return sites.map(siteRecordOf);
}

/** What hardly ever changes, of all sites or of some. */
export async function fetchUserAgentsStaticData(
  { size, ids }: { size: number; ids?: number[] },
  lifetime: AbortSignal,
): Promise<SiteChanges[]> {
  const filtering = ids && { fields: [[{ field: 'id', values: ids, operation: 'MATCH' }]] };
  const variables = { size, filtering };
  const [{ data }, extras] = await Promise.all([
    searchQuery<{ agents: Sites<SiteChanges> }>(
      { query: STATIC_DATA, variables, fetchPolicy: 'no-cache', lifetime },
      'fetchUserAgentsStaticData',
    ),
    fetchSiteExtras(variables, lifetime),
  ]);
  const known = soundRecords(data.agents.data, 'What is known of the sites', ['id'], siteKinds);
  const sites = new Map(known.map((site) => [site.id, site]));
  for (const extra of extras) Object.assign(sites.get(extra.id) ?? {}, extra);
  return [...sites.values()];
}

export async function fetchNotUsableUserAgents(
  { size }: { size: number },
  lifetime: AbortSignal,
): Promise<NotUsableSite[]> {
  const { data } = await searchQuery<{ notUsableAgents: Sites<NotUsableSite> | null }>(
    { query: NOT_USABLE, variables: { size }, fetchPolicy: 'no-cache', lifetime },
    'fetchNotUsableUserAgents',
  );
  return soundRecords(data.notUsableAgents?.data, 'The list of offered sites', ['id'], siteKinds);
}
