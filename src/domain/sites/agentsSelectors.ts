/*
 * Reads sites out of the store for the rest of the application. `selectById` finds one site, and
 * `factsOf` builds on it to make selectors that take a single fact from that site. Lists go
 * through `createSelector`, which filters again only when the table or the argument has changed.
 * For the organization of a site, two tables are joined.
 */
import { createSelector } from '@reduxjs/toolkit';
import { isJustCreated, isOnline, statusOf } from '@/domain/sites/siteStatus';
import type { SiteFeature } from '@/requests/sites/agentRecord';
import { type AnyId, factsOf } from '../core/factsOf';
import type { RootState } from '../core/store';
import type { Organization } from '../organizations/organizationTable';
import type { AgentState, SiteSensorsUsage } from './agentState';
import { agentsAdapter } from './agentsSlice';

const { selectAll, selectTotal, selectEntities } = agentsAdapter.getSelectors(
  ({ agents }: RootState) => agents,
);

/**
 * `Number` lets '107001' find the same row as 107001. Text that is no number becomes NaN and finds
 * nothing.
 */
const selectById = ({ agents }: RootState, id: AnyId): AgentState | undefined =>
  agents.entities[Number(id)];

const factOf = factsOf(selectById);

/**
 * A site without a chat gives false, one that is not in the store gives undefined.
 */
const hasChat = (status: string) => factOf((site) => site.chatStatus === status);
/**
 * Undefined until the sensors of the site were counted, which is not the same as a count of 0.
 */
const usage = (kind: keyof SiteSensorsUsage) => factOf((site) => site.sensorsUsage?.[kind]);

/**
 * Hands the selector's second argument on as an input, so that it takes part in the memo. Arrays
 * are compared by identity: a new array with the same ids makes `selectAllNotNullByIds` build a
 * new list.
 */
const argument = <Value>(_state: RootState, value: Value) => value;

/**
 * The offline count below builds on this list, so it looks only at the sites of that one
 * organization.
 */
const selectAllByOrganizationId = createSelector(
  [selectAll, argument<number>],
  (sites, organizationId) =>
    sites.filter(({ organization }) => organization?.id === organizationId),
);

/**
 * Undefined means that no limit of that name is there; a value of 0 is passed on as 0.
 */
const featureValue = ({ feature }: AgentState, name: string): number | undefined =>
  feature?.limit?.find((one: SiteFeature) => one.name === name)?.value;

/** The read side of the sites. Lists stay the same object until a site changes. */
export const agentsSelectors = {
  selectAll,
  selectTotal,
  selectEntities,
  selectById,
  selectAllNotNullByIds: createSelector(
    [selectEntities, argument<readonly number[]>],
    (sites, ids) => ids.flatMap((id) => sites[id] ?? []),
  ),
  selectAllByOrganizationId,
  selectAllUnlinked: createSelector([selectAll], (sites) =>
    sites.filter(({ organization }) => !organization),
  ),
  selectOrganizationSitesOfflineCount: createSelector(
    [selectAllByOrganizationId],
    (sites) => sites.filter(({ status }) => !isOnline(status)).length,
  ),

  selectDisplayNameById: factOf((site) => site.displayName),
  selectIsOnlineById: factOf((site) => isOnline(site.status)),
  selectAgentStatusById: factOf((site) => statusOf(site.status)),
  selectAgentLastStatusChangeById: factOf((site) => site.status?.lastChange),
  selectIpAddressById: factOf((site) => site.ipAddress),
  selectHwAddressById: factOf((site) => site.hwAddress),
  selectPlatformById: factOf((site) => site.platform?.toLowerCase()),
  selectIsTarvexBoxById: factOf((site) => Boolean(site.isTarvexBox)),
  selectAgentEchoFailedById: factOf((site) => site.echoFailed),
  selectBroadcastDiscoveryById: factOf((site) => site.settings?.broadcastDiscovery),
  selectDhcpDeviceDiscoveryById: factOf((site) => site.settings?.dhcpDeviceDiscovery),
  selectIsJustCreatedById: factOf((site) => isJustCreated(site.creationTime)),
  /** Another account owns the site and lets this user in. */
  selectIsCollaboratedById: factOf((site) => site.accessRight?.status === 'GRANTED'),
  selectAgentFeatures: factOf((site) => site.feature?.limit),
  selectAgentSubnetsById: factOf((site) => site.subnets),

  /** The organization's own row knows its present name; the site brings one until that is loaded. */
  selectOrganizationById(
    state: RootState,
    id: AnyId,
  ): Pick<Organization, 'id' | 'name'> | undefined {
    // Null after unlinking, or absent; both end as undefined. The organization's row and the short
    // copy on the site are different objects, so the result changes its identity once the row is
    // loaded.
    const organization = selectById(state, id)?.organization;
    return organization
      ? (state.orm.Organization.entities[organization.id] ?? organization)
      : undefined;
  },

  selectHasPendingChatById: hasChat('PENDING'),
  selectHasWaitingOperatorChatById: hasChat('WAITING_OPERATOR'),
  selectHasWaitingCustomerChatById: hasChat('WAITING_CUSTOMER'),

  selectAgentSensorsUsageById: factOf((site) => site.sensorsUsage),
  selectAgentMetricsTotalById: usage('total'),
  selectAgentTcpConsumptionById: usage('tcp'),
  selectAgentSnmpConsumptionById: usage('snmp'),
  selectCustomDriversConsumptionById: usage('customDrivers'),
  selectAgentSensorLimit: factOf(
    (site) => site.sensorsUsage?.limit ?? featureValue(site, 'sensors'),
  ),
};
