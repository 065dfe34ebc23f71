/*
 * Asks the server for organizations and for two counts of them, and goes through the store with
 * both answers. The table's search and the list of all ids share one search function: it takes the
 * records into the store first and then reads its rows back from there. The counters are
 * dispatched instead, and kept() reads them again under the same id. No request uses the cache of
 * the query client, since the store is what keeps the answers.
 */
import { everyPage } from '@/api/everyPage';
import { searchQuery } from '@/api/graphql';
import { keptQuestion, question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { searchVariables } from '@/components/table/searchVariables';
import type { ListView } from '@/components/table/useServedList';
import { beforeAsking } from '@/domain/core/acceptedWrites';
import { store } from '@/domain/core/store';
import { inventoryOrganizationActions } from '@/domain/organizations/inventoryOrganizationTable';
import { selectInventoryOrganization } from '@/domain/organizations/tableSelectors';
import { takeInOrganizations } from '@/domain/organizations/takeInOrganizations';
import { selectCurrentUserId } from '@/domain/people/userSelectors';
import type { OrganizationRecord } from '@/requests/organizations/organizationRecords';
import { organizationColumns, withSitesOffline } from './organizationColumns';

const SEARCH = `query searchOrganizations(
  $from: Int
  $size: Int
  $filters: OrganizationSearchFilters
  $sorting: [SortingFilter]
) {
  organizations(from: $from, size: $size, filters: $filters, sorting: $sorting) {
    hits_count
    data {
      id
      name
      external_reference
      licence_owner_id
      creation_time
      details { agents }
      counters { contacts }
    }
  }
}`;

async function search(variables: Record<string, unknown>, lifetime: AbortSignal) {
  // Has to run before the await: it belongs to the moment of asking, not to that of the answer,
  // and goes to takeInOrganizations along with the records.
  const asked = beforeAsking();
  const { data } = await searchQuery<{
    organizations: { data: OrganizationRecord[]; hits_count: number };
  }>({ fetchPolicy: 'no-cache', query: SEARCH, variables, lifetime }, 'searchOrganizations');
  const records = soundRecords(data.organizations.data, 'The list of organizations', ['id'], {
    licence_owner_id: 'id',
    details: { agents: 'ids' },
  });
  takeInOrganizations(records, asked);
  const { entities } = store.getState().orm.Organization;
  // The rows are the store's own entities, in the order of the answer. An id that the store
  // doesn't hold after the take-in gives no row, so there can be fewer rows than records, while
  // count stays the server's number of hits.
  return {
    rows: records.flatMap(({ id }) => entities[id] ?? []),
    count: data.organizations.hits_count,
  };
}

/** The store keeps the organizations, too: there a change shows at once. */
export const searchedOrganizations = question('searchedOrganizations', (lifetime, view: ListView) =>
  search(searchVariables(view, organizationColumns), lifetime),
);

const AT_ONCE = 100;

/** For lists to choose from: the ids of all organizations, by name. */
export const allOrganizations = question('allOrganizations', async (lifetime) => {
  // Each page is cut out of the same order by from and size, so the sorting must not differ
  // between pages, or ids could be missed or come twice.
  const sorting = [{ field: 'name', direction: 'ASCENDING' }];
  const all = await everyPage(AT_ONCE, (from) =>
    search({ from, size: AT_ONCE, sorting }, lifetime),
  );
  return all.map(({ id }) => id);
});

const COUNTERS = `query getOrganizationsCounters($withSitesOffline: OrganizationSearchFilters) {
  organizations { hits_count }
  withSitesOffline: organizations(size: 0, filters: $withSitesOffline) { hits_count }
}`;

/**
 * COUNTERS_LOADED writes under this id and kept() reads under it, so both have to call this.
 * Without a current user it is 0.
 */
const inventoryId = () => selectCurrentUserId(store.getState()) ?? 0;

/** The store keeps them, since linking a site changes them, too. */
export const organizationCounters = keptQuestion(
  'organizationCounters',
  async (lifetime) => {
    const { data } = await searchQuery<
      Record<'organizations' | 'withSitesOffline', { hits_count: number }>
    >({
      fetchPolicy: 'no-cache',
      query: COUNTERS,
      variables: { withSitesOffline: { fields: [[withSitesOffline]] } },
      lifetime,
    });
    store.dispatch(
      inventoryOrganizationActions.COUNTERS_LOADED({
        id: inventoryId(),
        totalOrganizationCount: data.organizations.hits_count,
        totalOrganizationWithSitesOfflineCount: data.withSitesOffline.hits_count,
      }),
    );
  },
  {
    kept() {
      // Before the first answer there may be no entry: then kept() gives that missing value back,
      // not counts of zero.
      const known = selectInventoryOrganization(store.getState(), inventoryId());
      return (
        known && {
          total: known.totalOrganizationCount,
          withSitesOffline: known.totalOrganizationWithSitesOfflineCount,
        }
      );
    },
  },
);
