/*
 * Asks for sites in three ways: a page of rows for the table, four counts for the tiles, and bare
 * ids for the map. Table and map build their filters by the same path, from the view and an
 * optional saved rule, so both let the same sites through. Rows from the table search also feed
 * the store of sites. changeSites patches known answers of that search without asking again, and
 * leaves their count as it was.
 */
import { searchQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { changeAnswers } from '@/api/sessionAnswers';
import { soundRecords } from '@/api/soundRecords';
import { searchVariables } from '@/components/table/searchVariables';
import type { ListView } from '@/components/table/useServedList';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { takeInSites } from '@/domain/sites/takeInSites';
import type { Rule } from '@/requests/search/rule';
import type { SearchedSite } from '@/requests/sites/searchedSite';
import { siteKinds } from '@/requests/sites/siteKinds';
import { columnsOf } from '../rules/columnsOf';
import { ruleOf, withSavedRule } from '../rules/savedRule';
import { siteTiles } from './siteTiles';

/**
 * Rows hold just the fields named here, so a new column or cell that reads another one needs it
 * added to this query and to SearchedSite.
 */
const SEARCH = `query searchAgents(
  $from: Int
  $size: Int
  $filters: AgentSearchFilters
  $sorting: [SortingFilter]
) {
  agents(from: $from, size: $size, filters: $filters, sorting: $sorting) {
    hits_count
    data {
      id
      display_name
      ip_address
      hw_address
      event_profile_ids
      creation_time
      platform
      software_integrations
      keeper { name }
      organization { id name }
      team { name }
      licence { owner { name } }
      counters {
        devices_online
        important_devices
        important_devices_offline
        security_issues { tcp_open_port upnp_port_forwarding }
        software_integrations
        network_interfaces { attached_networks routed_networks external_hosts }
      }
      installation_info { email customer_id contract_id }
      status { value last_change }
      network_interfaces { big_networks_alert partially_scanned }
    }
  }
}`;

/** One page of the sites. While a saved filter is chosen its own rule counts, not what columns show of it. */
export const searchedSites = question(
  'searchedSites',
  async (lifetime, view: ListView, saved?: Rule) => {
    // Taken before the request goes out, so that it marks the moment of asking. After the await it
    // would mark the moment of the answer, and changes made in between could not be told apart.
    const asked = beforeAsking();
    const { data } = await searchQuery<{ agents: { data: SearchedSite[]; hits_count: number } }>(
      {
        fetchPolicy: 'no-cache',
        query: SEARCH,
        variables: withSavedRule(searchVariables(view, columnsOf('AGENT')), saved),
        lifetime,
      },
      'searchAgents',
    );
    // siteColumns reads status.value without a guard, so a row lacking status would throw there,
    // whereas missing counters are provided for.
    const needs = ['id', 'display_name', 'status'] as const;
    const rows = soundRecords(data.agents.data, 'The table of sites', needs, siteKinds);
    // The store counts the sites of an organization. All other groups of fields are incomplete here.
    const bindings = rows.map(({ id, organization = null }) => ({ id, organization }));
    // Just ids and organizations are passed on. An undefined organization becomes null beforehand,
    // so a site without one is handed over explicitly as having none. isPartial goes with it
    // because one page does not hold all sites.
    takeInSites(bindings, { asked, isPartial: true });
    // The count covers all hits of the search, not just this page: 50 rows may come with a count
    // of 1200.
    return { rows, count: data.agents.hits_count };
  },
);

/** What somebody has changed about sites shows at once, on all pages that are known. */
export const changeSites = (
  ids: readonly number[],
  change: (site: SearchedSite) => Partial<SearchedSite>,
): void =>
  changeAnswers(searchedSites, ({ rows, count }) => ({
    rows: rows.map((site) => (ids.includes(site.id) ? { ...site, ...change(site) } : site)),
    count,
  }));

/**
 * All four ask for the same field, agents, with different filters, which GraphQL allows only under
 * separate aliases. A size of 0 keeps rows out of the answer, since hits_count is all that is
 * read.
 */
const COUNTERS = `query headerCounters(
  $offline: AgentSearchFilters
  $withImportantOffline: AgentSearchFilters
  $securityIssues: AgentSearchFilters
) {
  all_sites: agents(size: 0) { hits_count }
  offline_sites: agents(size: 0, filters: $offline) { hits_count }
  with_important_offline: agents(size: 0, filters: $withImportantOffline) { hits_count }
  security_issues: agents(size: 0, filters: $securityIssues) { hits_count }
}`;

interface Found {
  hits_count: number;
}

/** For the tiles above the table: each counts what it filters. */
export const siteCounters = question('siteCounters', async (lifetime) => {
  // The rules are built from the filters of siteTiles themselves, so a changed tile changes its
  // count too. The total takes no filter.
  const columns = columnsOf('AGENT');
  const { offline, withImportantOffline, securityIssues } = siteTiles;
  const { data } = await searchQuery<
    Record<'all_sites' | 'offline_sites' | 'with_important_offline' | 'security_issues', Found>
  >({
    fetchPolicy: 'no-cache',
    query: COUNTERS,
    variables: {
      offline: ruleOf(offline.filters, columns),
      withImportantOffline: ruleOf(withImportantOffline.filters, columns),
      securityIssues: ruleOf(securityIssues.filters, columns),
    },
    lifetime,
  });
  return {
    total: data.all_sites.hits_count,
    offline: data.offline_sites.hits_count,
    withImportantOffline: data.with_important_offline.hits_count,
    securityIssues: data.security_issues.hits_count,
  };
});

const MAP = `query mapSearch($filters: AgentSearchFilters) {
  agents(filters: $filters) { data { id } }
}`;

/** The ids of all sites that a view or a saved filter lets through, for the map. */
export const mappedSites = question(
  'mappedSites',
  async (lifetime, view: ListView, saved?: Rule) => {
    // Sorting and paging of the view are dropped here, as neither matters for a set of ids.
    const { filters } = withSavedRule(searchVariables(view, columnsOf('AGENT')), saved);
    const { data } = await searchQuery<{ agents: { data: { id: number }[] } }>(
      { fetchPolicy: 'no-cache', query: MAP, variables: { filters }, lifetime },
      'map-search',
    );
    return soundRecords(data.agents.data, 'The map of sites').map(({ id }) => id);
  },
);
