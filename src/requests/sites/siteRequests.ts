/*
 * Loads the user's sites through the GraphQL search, split by how often the data changes, so that
 * the changing part can be asked for again without the rest. Both parts go through everyPage,
 * which supplies the offset, while the callback returns the rows and the total number of hits.
 * Rows pass soundRecords with the kinds of a site before anything else uses them. The static part
 * also merges in extras from a second source, matched by site id. Sites that are not usable come
 * from a query of their own, in a single request.
 */
import { everyPage } from '@/api/everyPage';
import { searchQuery } from '@/api/graphql';
import { soundRecords } from '@/api/soundRecords';
import type { AgentRecord, SiteChanges } from './agentRecord';
import { type SearchedSite, siteRecordOf } from './searchedSite';
import { fetchSiteExtras } from './siteExtras';
import { siteKinds } from './siteKinds';
import { buildAgentsSearchVariables, type SiteSearch } from './siteSearch';

const DYNAMIC_DATA = `query fetchUserAgentsDynamicData(
  $from: Int
  $size: Int
  $filtering: AgentSearchFilters
  $sorting: [SortingFilter]
) {
  agents(from: $from, size: $size, filters: $filtering, sorting: $sorting) {
    hits_count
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

const STATIC_DATA = `query fetchUserAgentsStaticData(
  $from: Int
  $size: Int
  $filtering: AgentSearchFilters
  $sorting: [SortingFilter]
) {
  agents(from: $from, size: $size, filters: $filtering, sorting: $sorting) {
    hits_count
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

/**
 * Takes no offset, so it is asked once, and the size given is all that the caller can ask for.
 */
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
  hits_count?: number;
}

/** A site that was only offered to the user, or whose time has run out. */
export type NotUsableSite = Pick<AgentRecord, 'id' | 'display_name' | 'access_right'>;

/** What changes about the sites from minute to minute; with a search, of those that match it. */
export async function fetchUserAgentsDynamicData(
  { size, textMatch, filters, sort }: SiteSearch & { size: number },
  lifetime: AbortSignal,
): Promise<AgentRecord[]> {
  const needs = ['id', 'status', 'display_name'] as const;
  // Built once for all pages: only the offset may differ between them, or the pages would not
  // belong to the same result.
  const search = buildAgentsSearchVariables(textMatch, filters, sort, size);
  const found = await everyPage(size, async (from) => {
    const { data } = await searchQuery<{ agents: Sites<SearchedSite> }>(
      {
        query: DYNAMIC_DATA,
        variables: { ...search, from },
        fetchPolicy: 'no-cache',
        lifetime,
      },
      'fetchUserAgentsDynamicData',
    );
    // The check comes before siteRecordOf, which turns a row of the search into the record that
    // the rest of the program uses.
    const sites = soundRecords(data.agents.data, 'The list of sites', needs, siteKinds);
    return { rows: sites.map(siteRecordOf), count: data.agents.hits_count };
  });
  // One that changed its place between two pages has come with both.
  return [...new Map(found.map((site) => [site.id, site])).values()];
}

/** What hardly ever changes, of all sites or of some. */
export async function fetchUserAgentsStaticData(
  { size, ids }: { size: number; ids?: number[] },
  lifetime: AbortSignal,
): Promise<SiteChanges[]> {
  // Without ids there is no filter and all sites are meant. An empty array is truthy, though, so
  // it yields a filter with no values and not a search without a filter.
  const filtering = ids && { fields: [[{ field: 'id', values: ids, operation: 'MATCH' }]] };
  // By name, as a list begins: the first pages of both have the same sites.
  const { sorting } = buildAgentsSearchVariables(undefined, undefined, undefined, size);
  return everyPage(size, async (from) => {
    const variables = { from, size, filtering, sorting };
    // Both requests run side by side with the same variables, so that the extras belong to the
    // same page of sites. If either fails, the whole page fails.
    const [{ data }, extras] = await Promise.all([
      searchQuery<{ agents: Sites<SiteChanges> }>(
        { query: STATIC_DATA, variables, fetchPolicy: 'no-cache', lifetime },
        'fetchUserAgentsStaticData',
      ),
      fetchSiteExtras(variables, lifetime),
    ]);
    const known = soundRecords(data.agents.data, 'What is known of the sites', ['id'], siteKinds);
    // Keyed by id, so that an extra finds its site without a search through the page.
    const sites = new Map(known.map((site) => [site.id, site]));
    // Writes into the site's record, and an extra's value replaces one of the same name. An extra
    // whose site is not on this page lands in a throwaway object, so it neither adds a row nor
    // throws.
    for (const extra of extras) Object.assign(sites.get(extra.id) ?? {}, extra);
    return { rows: [...sites.values()], count: data.agents.hits_count };
  });
}

export async function fetchNotUsableUserAgents(
  { size }: { size: number },
  lifetime: AbortSignal,
): Promise<NotUsableSite[]> {
  // The list may be null as a whole, which is why its data is read with optional chaining below.
  const { data } = await searchQuery<{ notUsableAgents: Sites<NotUsableSite> | null }>(
    { query: NOT_USABLE, variables: { size }, fetchPolicy: 'no-cache', lifetime },
    'fetchNotUsableUserAgents',
  );
  return soundRecords(data.notUsableAgents?.data, 'The list of offered sites', ['id'], siteKinds);
}
