import { actingUser } from '@/api/actingUser';
import { tvxResource } from '@/api/tvxResource';

const options = { defaults: actingUser };
const ofSystem = 'user/:user_id/documentation-system/:system';

const organization = tvxResource(`${ofSystem}/organization/:organization_id?`, options);
const location = tvxResource(
  `${ofSystem}/organization/:organization_id/location/:location_id?`,
  options,
);
const organizationOfSite = tvxResource(`${ofSystem}/agent/:agent_id?/organization`, {
  ...options,
  actions: { query: { isList: true, needs: ['uid'] } },
});
const locationOfSite = tvxResource(`${ofSystem}/agent/:agent_id/organization/location`, options);

/** Whose documentation it is, as the other system knows them. */
export interface DocumentationOrganization {
  uid: string;
  name: string;
}

/** The sites that belong to an organization of a documentation system. */
interface OrganizationBinding {
  uid: string;
  association?: LinkedSite[] | null;
}

export interface LinkedSite {
  agent_id: number;
  location_uid?: string | null;
  auto_sync?: boolean | null;
  /** Milliseconds since 1970. */
  last_sync_time?: number | null;
  /** "STARTED", "FAILED" or another one. */
  last_sync_status?: string | null;
}

export const externalIntegrationOrganizationHandler = {
  /** Of the account, unless it is asked for in another name. */
  getOrganization: (
    system: string,
    organization_id: string,
    lifetime?: AbortSignal,
    user_id?: number,
  ) =>
    organization.get<DocumentationOrganization>(
      { system, organization_id, user_id },
      undefined,
      lifetime,
    ),
  getOrganizations: (system: string, lifetime?: AbortSignal) =>
    organization.get<{ organizations?: DocumentationOrganization[] | null }>(
      { system },
      undefined,
      lifetime,
    ),
};

export const externalIntegrationOrganizationLocationHandler = {
  getLocation: (system: string, organization_id: string, location_id: string) =>
    location.get<DocumentationOrganization>({ system, organization_id, location_id }),
  getLocations: (system: string, organization_id: string, lifetime?: AbortSignal) =>
    location.get<{ locations?: DocumentationOrganization[] | null }>(
      { system, organization_id },
      undefined,
      lifetime,
    ),
};

export const externalIntegrationAgentOrganizationHandler = {
  /** Of the account, unless it is asked for in another name. */
  getAgentOrganization: (system: string, lifetime?: AbortSignal, user_id?: number) =>
    organizationOfSite.query<OrganizationBinding[]>({ system, user_id }, undefined, lifetime),
  setAgentOrganization: (system: string, agent_id: number, uid: string, location_uid?: string) =>
    organizationOfSite.post({ system, agent_id }, { uid, ...(location_uid && { location_uid }) }),
  deleteAgentOrganization: (system: string, agent_id: number) =>
    organizationOfSite.delete({ system, agent_id }),
  setLocation: (system: string, agent_id: number, location_uid: string) =>
    locationOfSite.put({ system, agent_id }, { location_uid }),
  deleteLocation: (system: string, agent_id: number) => locationOfSite.delete({ system, agent_id }),
};
