import type { OrganizationRecord } from '@/requests/organizations/organizationRecords';
import { type Asked, withoutWritten } from '../core/acceptedWrites';
import { store } from '../core/store';
import { selectCurrentUserId } from '../people/userSelectors';
import { agentsSelectors } from '../sites/agentsSelectors';
import { takeInSites } from '../sites/takeInSites';
import { type Organization, organizationActions } from './organizationTable';

/** What a search answers: the organizations go into their table, and their sites learn where they belong. */
export function takeInOrganizations(records: readonly OrganizationRecord[], asked: Asked): void {
  const inventoryId = selectCurrentUserId(store.getState());
  const organizations = records.map((record) => ({
    ...withoutWritten(graphql2entity(record), asked, `organization ${record.id}`),
    inventoryId,
  }));
  store.dispatch(organizationActions.CREATE_ORGANIZATIONS(organizations));
  takeInSites(bindingsOf(records), { asked, isPartial: true });
}

export const graphql2entity = (record: OrganizationRecord): Organization => ({
  id: record.id,
  name: record.name ?? '',
  externalReference: record.external_reference ?? null,
  creationTime: record.creation_time,
  licenceOwnerId: record.licence_owner_id,
  details: { agents: record.details?.agents ?? [] },
  counters: { contacts: record.counters?.contacts ?? 0 },
});

/** Which organization each site belongs to, also for sites that have left theirs. */
function bindingsOf(records: readonly OrganizationRecord[]) {
  const bindings = new Map<number, { id: number; name: string } | null>();
  const told = new Set(records.map(({ id }) => id));
  for (const { id, organization } of agentsSelectors.selectAll(store.getState())) {
    if (organization && told.has(organization.id)) bindings.set(id, null);
  }
  for (const { id, name, details } of records) {
    for (const siteId of details?.agents ?? []) bindings.set(siteId, { id, name: name ?? '' });
  }
  return [...bindings].map(([id, organization]) => ({ id, organization }));
}
