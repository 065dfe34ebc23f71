import { changeRecord } from '@/api/changeRecord';
import { isFailure } from '@/api/failure';
import { goneAnyway } from '@/api/goneAnyway';
import { DeletedMeanwhile } from '@/api/meanwhile';
import {
  type OrganizationDetails,
  organizationContactsApi,
  organizationsApi,
} from '@/requests/organizations/organizationRequests';
import { noteWrite } from '../core/acceptedWrites';
import { store } from '../core/store';
import { selectCurrentPartnerUserId, selectCurrentUserId } from '../people/userSelectors';
import { agentsSelectors } from '../sites/agentsSelectors';
import { sitesWritten } from '../sites/takeInSites';
import { type Contact, contactActions } from './contactTable';
import { type Organization, organizationActions } from './organizationTable';

export async function createOrganization(
  name: string,
  externalReference: string,
): Promise<Organization> {
  const id = await organizationsApi.create({ name, external_reference: externalReference });
  const created: Organization = {
    id,
    name,
    externalReference: externalReference || null,
    licenceOwnerId: selectCurrentPartnerUserId(store.getState()),
    inventoryId: selectCurrentUserId(store.getState()),
    counters: { contacts: 0 },
  };
  store.dispatch(organizationActions.CREATE_ORGANIZATION(created));
  return created;
}

/** What isn't changed stays as a colleague may have stored it meanwhile. */
export async function updateOrganization(
  id: number,
  changes: Partial<OrganizationDetails>,
  /** May stop what would undo a colleague's change. */
  compare?: (stored: OrganizationDetails) => void,
): Promise<void> {
  const written = await changeRecord(
    `organization ${id}`,
    () => organizationsApi.read(id),
    (details) => {
      // Whoever gives up because of what a colleague has stored sees that, not what was there before.
      takeInDetails(id, details);
      compare?.(details);
      return { ...details, ...changes };
    },
    (details) => organizationsApi.update(id, details),
  ).catch(forgetIfGone(id));
  takeInDetails(id, written);
}

function takeInDetails(id: number, { name, external_reference }: OrganizationDetails): void {
  const details = { name, externalReference: external_reference || null };
  noteWrite(`organization ${id}`, Object.keys(details));
  store.dispatch(organizationActions.CREATE_ORGANIZATION({ id, ...details }));
}

/** Its sites stay, and belong to nobody; its contacts go with it. */
export async function deleteOrganization(id: number): Promise<void> {
  await goneAnyway(organizationsApi.remove(id));
  forgetOrganization(id);
}

export function forgetOrganization(id: number): void {
  const sites = agentsSelectors.selectAllByOrganizationId(store.getState(), id);
  sitesWritten(sites.map((site) => ({ id: site.id, organization: null })));
  store.dispatch(contactActions.DELETE_ALL_CONTACTS_OF_ORGANIZATIONS([id]));
  store.dispatch(organizationActions.DELETE_ORGANIZATIONS([id]));
}

/** Whoever is told that an organization isn't there any more needn't see it any longer. */
const forgetIfGone =
  (id: number) =>
  (error: unknown): never => {
    if (error instanceof DeletedMeanwhile || isFailure(error, 404)) forgetOrganization(id);
    throw error;
  };

/** What people enter about a contact. */
export type ContactDetails = Pick<Contact, 'name' | 'eMail' | 'mobilePhone' | 'phone'>;

const toRecord = ({ name, eMail, mobilePhone, phone }: ContactDetails) => ({
  name,
  email: eMail,
  mobile_phone: mobilePhone,
  phone,
});

export async function createContact(
  organizationId: number,
  details: ContactDetails,
): Promise<void> {
  const id = await organizationContactsApi
    .create(organizationId, toRecord(details))
    .catch(forgetIfGone(organizationId));
  store.dispatch(contactActions.CREATE_CONTACT({ ...details, id, organizationId }));
  countContacts(organizationId, 1);
}

export async function updateContact(
  { id, organizationId }: Pick<Contact, 'id' | 'organizationId'>,
  details: ContactDetails,
): Promise<void> {
  await organizationContactsApi.update(organizationId, id, toRecord(details));
  store.dispatch(contactActions.CREATE_CONTACT({ ...details, id, organizationId }));
}

export async function deleteContact({ id, organizationId }: Contact): Promise<void> {
  await goneAnyway(organizationContactsApi.remove(organizationId, id));
  store.dispatch(contactActions.DELETE_CONTACT({ id, organizationId }));
  countContacts(organizationId, -1);
}

function countContacts(id: number, by: number): void {
  const { contacts = 0 } = store.getState().orm.Organization.entities[id]?.counters ?? {};
  noteWrite(`organization ${id}`, ['counters']);
  store.dispatch(
    organizationActions.CREATE_ORGANIZATION({ id, counters: { contacts: contacts + by } }),
  );
}
