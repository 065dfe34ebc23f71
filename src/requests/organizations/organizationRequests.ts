import { createdName } from '@/api/created';
import { httpClient } from '@/api/sessionClient';
import { userAddress } from '@/api/userAddress';
import type { ContactRecord } from './organizationRecords';

export interface OrganizationChanges {
  name?: string;
  external_reference?: string;
}
type NewContact = Omit<ContactRecord, 'id'>;

const organization = (organization_id: number) =>
  userAddress('organization/:organization_id', { organization_id });
const contacts = (organizationId: number) => `${organization(organizationId)}/contact`;

/** An empty reference is none. */
const toBody = ({ external_reference, ...changes }: OrganizationChanges) => ({
  ...changes,
  ...(external_reference !== undefined && { external_reference: external_reference || null }),
});

export const organizationsApi = {
  /** Resolves with the id of the new organization. */
  async create(created: OrganizationChanges): Promise<number> {
    const { headers } = await httpClient.post(userAddress('organization'), toBody(created));
    return Number(createdName(headers));
  },
  update: (id: number, changes: OrganizationChanges) =>
    httpClient.put(organization(id), toBody(changes)),
  remove: (id: number) => httpClient.delete(organization(id)),
};

export const organizationContactsApi = {
  async create(organizationId: number, created: NewContact): Promise<number> {
    const { headers } = await httpClient.post(contacts(organizationId), created);
    return Number(createdName(headers));
  },
  update: (organizationId: number, id: number, changes: NewContact) =>
    httpClient.put(`${contacts(organizationId)}/${id}`, changes),
  remove: (organizationId: number, id: number) =>
    httpClient.delete(`${contacts(organizationId)}/${id}`),
};
