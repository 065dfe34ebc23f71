import { createdId } from '@/api/created';
import { graphqlQuery } from '@/api/graphql';
import { httpClient } from '@/api/sessionClient';
import { userAddress } from '@/api/userAddress';
import type { ContactRecord, OrganizationRecord } from './organizationRecords';

/** What people enter about an organization. The service only takes it whole. */
export interface OrganizationDetails {
  name: string;
  external_reference: string | null;
}
type NewContact = Omit<ContactRecord, 'id'>;

const organization = (organization_id: number) =>
  userAddress('organization/:organization_id', { organization_id });
const contacts = (organization_id: number) =>
  userAddress('organization/:organization_id/contact', { organization_id });
const contact = (organization_id: number, contact_id: number) =>
  userAddress('organization/:organization_id/contact/:contact_id', { organization_id, contact_id });

/** An empty reference is none. */
const toBody = ({ name, external_reference }: OrganizationDetails) => ({
  name,
  external_reference: external_reference || null,
});

const DETAILS = `query getOrganization($organizationId: Int) {
  organizations(filters: { organization_ids: [$organizationId] }) {
    data { name external_reference }
  }
}`;

export const organizationsApi = {
  /** Resolves with the id of the new organization. */
  async create(created: OrganizationDetails): Promise<number> {
    return createdId(await httpClient.post(userAddress('organization'), toBody(created)));
  },
  /** Resolves with nothing when it was deleted. */
  async read(organizationId: number): Promise<OrganizationDetails | undefined> {
    const { data } = await graphqlQuery<{ organizations: { data: OrganizationRecord[] } }>({
      fetchPolicy: 'no-cache',
      query: DETAILS,
      variables: { organizationId },
    });
    const [found] = data.organizations.data;
    return (
      found && { name: found.name ?? '', external_reference: found.external_reference ?? null }
    );
  },
  update: (id: number, details: OrganizationDetails) =>
    httpClient.put(organization(id), toBody(details)),
  remove: (id: number) => httpClient.delete(organization(id)),
};

export const organizationContactsApi = {
  async create(organizationId: number, created: NewContact): Promise<number> {
    return createdId(await httpClient.post(contacts(organizationId), created));
  },
  update: (organizationId: number, id: number, changes: NewContact) =>
    httpClient.put(contact(organizationId, id), changes),
  remove: (organizationId: number, id: number) => httpClient.delete(contact(organizationId, id)),
};
