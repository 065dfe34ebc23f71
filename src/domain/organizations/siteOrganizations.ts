import { refuseUnseen } from '@/api/changeRecord';
import { logFailure } from '@/api/failure';
import { goneAnyway } from '@/api/goneAnyway';
import { beforeAsking, noteWrite } from '@/domain/core/acceptedWrites';
import { sitesWritten, takeInSites } from '@/domain/sites/takeInSites';
import { sessionLifetime } from '@/platform/lifetime';
import { settings } from '@/platform/settings';
import {
  associateSitesToOrganization,
  dissociateSiteFromOrganization,
} from '@/requests/sites/organizationSiteRequests';
import { agentHandler } from '@/requests/sites/siteHandler';
import { fetchUserAgentsDynamicData } from '@/requests/sites/siteRequests';
import type { AppThunk } from '../core/store';
import { agentsSelectors } from '../sites/agentsSelectors';
import { inventoryOrganizationActions } from './inventoryOrganizationTable';

interface LinkOptions {
  /** People have seen them without an organization, whatever is known since. */
  areFree?: boolean;
}

/** Also moves sites from the organization that they are known to be in. */
export const linkToOrganization =
  (
    organizationId: number,
    agentIds: number[],
    { areFree = false }: LinkOptions = {},
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const formerOf = (id: number) =>
      areFree ? undefined : agentsSelectors.selectById(getState(), id)?.organization?.id;
    await Promise.all(agentIds.map((id) => refuseIfTaken(id, [organizationId, formerOf(id)])));
    await associateSitesToOrganization(organizationId, agentIds);
    const { name } = getState().orm.Organization.entities[organizationId] ?? {};
    if (name !== undefined) return dispatch(moveSites(agentIds, organizationId, { name }));
    for (const id of agentIds) noteWrite(`site ${id}`, ['organization']);
    await readAgain(agentIds).catch((error) => logFailure('The linked sites were not read', error));
  };

/** The service would take it out of the organization that a colleague has just put it into. */
async function refuseIfTaken(
  siteId: number,
  expected: readonly (number | undefined)[],
): Promise<void> {
  const asked = beforeAsking();
  const { organization } = await agentHandler.getAgent(siteId);
  refuseUnseen(
    `The organization of site ${siteId}`,
    organization?.id,
    [undefined, ...expected],
    () => takeInSites([{ id: siteId, organization }], { asked, isPartial: true }),
  );
}

/** The name of an organization that isn't loaded comes along with its sites. */
async function readAgain(siteIds: readonly number[]): Promise<void> {
  const asked = beforeAsking();
  const size = settings.CONFIGURATIONS.USER_AGENTS_MAX_SIZE;
  const sites = await fetchUserAgentsDynamicData({ size }, sessionLifetime.signal);
  const linked = sites.filter(({ id }) => siteIds.includes(id));
  takeInSites(linked, { asked, isPartial: true });
}

export const unlinkFromOrganization =
  ({
    organizationId,
    agentId,
  }: {
    organizationId: number;
    agentId: number;
  }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await goneAnyway(dissociateSiteFromOrganization(organizationId, agentId));
    dispatch(moveSites([agentId], organizationId, null));
  };

/** Also counts whether the organization is now, or no longer, one with sites offline. */
const moveSites =
  (agentIds: number[], organizationId: number, linked: { name: string } | null): AppThunk =>
  (dispatch, getState) => {
    const { inventoryId } = getState().orm.Organization.entities[organizationId] ?? {};
    const hasOffline = () =>
      agentsSelectors.selectOrganizationSitesOfflineCount(getState(), organizationId) > 0;

    const had = hasOffline();
    const organization = linked && { id: organizationId, ...linked };
    sitesWritten(agentIds.map((id) => ({ id, organization })));
    const by = Number(hasOffline()) - Number(had);
    if (by === 0 || inventoryId === undefined) return;
    dispatch(inventoryOrganizationActions.OFFLINE_COUNTER_CHANGED({ id: inventoryId, by }));
  };
