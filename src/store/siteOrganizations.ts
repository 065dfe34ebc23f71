/*
 * Links sites to an organization or unlinks one, on the server first and then in the store. Both
 * thunks await their request before they dispatch moveSites, so a request that fails leaves the
 * store as it was.
 */
import {
  associateSitesToOrganization,
  dissociateSiteFromOrganization,
} from '@/requests/sites/organizationSiteRequests';
import { sitesWritten } from '@/services/takeInSites';
import { agentsSelectors } from './agentsSelectors';
import type { AppThunk } from './store';
import { inventoryOrganizationActions } from './tables/inventoryOrganizationTable';

export const linkToOrganization =
  (organizationId: number, agentIds: number[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await associateSitesToOrganization(organizationId, agentIds);
    dispatch(moveSites(organizationId, agentIds, true));
  };

export const unlinkFromOrganization =
  ({
    organizationId,
    agentId,
  }: {
    organizationId: number;
    agentId: number;
  }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dissociateSiteFromOrganization(organizationId, agentId);
    dispatch(moveSites(organizationId, [agentId], false));
  };

/** Also counts whether the organization is now, or no longer, one with sites offline. */
const moveSites =
  (organizationId: number, agentIds: number[], isLinked: boolean): AppThunk =>
  (dispatch, getState) => {
    // For an unknown organization the sites are still written, with an empty name, but the counter
    // is left alone.
    const { name = '', inventoryId } = getState().orm.Organization.entities[organizationId] ?? {};
    const hasOffline = () =>
      agentsSelectors.selectOrganizationSitesOfflineCount(getState(), organizationId) > 0;

    // Has to be read before sitesWritten changes the sites, as hasOffline looks at the current
    // state at each call.
    const had = hasOffline();
    const organization = isLinked ? { id: organizationId, name } : null;
    sitesWritten(agentIds.map((id) => ({ id, organization })));
    // Counts the organization, not its sites: the first offline site gives 1 - 0 = 1, a second one
    // 1 - 1 = 0, and unlinking the last one -1.
    const by = Number(hasOffline()) - Number(had);
    if (by === 0 || inventoryId === undefined) return;
    dispatch(inventoryOrganizationActions.OFFLINE_COUNTER_CHANGED({ id: inventoryId, by }));
  };
