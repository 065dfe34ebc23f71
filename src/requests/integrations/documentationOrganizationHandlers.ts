import { actingUser } from '@/api/actingUser';
import { tvxResource } from '@/api/tvxResource';

const ofSystem = 'user/:user_id/documentation-system/:system';

const organization = tvxResource(`${ofSystem}/organization/:organization_id`, {
  defaults: actingUser,
});
const organizationOfSites = tvxResource(`${ofSystem}/agent/organization`, { defaults: actingUser });

/** Whose documentation it is, as the other system knows them. */
export interface DocumentationOrganization {
  name: string;
}

/** The sites that an organization of a documentation system belongs to. */
export interface OrganizationBinding {
  uid: string;
  association: { agent_id: number }[];
}

export const externalIntegrationOrganizationHandler = {
  getOrganization: (system: string, organization_id: string, lifetime?: AbortSignal) =>
    organization.get<DocumentationOrganization>({ system, organization_id }, undefined, lifetime),
};

export const externalIntegrationAgentOrganizationHandler = {
  getAgentOrganization: (system: string, lifetime?: AbortSignal) =>
    organizationOfSites.query<OrganizationBinding[]>({ system }, undefined, lifetime),
};
