/*
 * Reads the contacts of an organization into the store and changes single ones. Both ways go
 * through the same reading function, which also corrects the organization's count of contacts. If
 * the organization no longer exists, the person is told, its entry is forgotten and the counters
 * are renewed before the reading fails with an error.
 */
import { changeRecord } from '@/api/changeRecord';
import { graphqlQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { renewAnswers } from '@/api/sessionAnswers';
import { tellRefusal } from '@/api/write';
import { store } from '@/domain/core/store';
import { type Contact, contactActions } from '@/domain/organizations/contactTable';
import { organizationActions } from '@/domain/organizations/organizationTable';
import {
  type ContactDetails,
  forgetOrganization,
  updateContact,
} from '@/domain/organizations/organizationWrites';
import { translate } from '@/kit/kit.texts';
import type { ContactRecord } from '@/requests/organizations/organizationRecords';
import { organizationCounters } from './organizationQueries';

/**
 * Asks for one organization by id, so an empty list in the answer means that it does not exist.
 */
const CONTACTS = `query getContacts($organizationId: Int) {
  organizations(filters: { organization_ids: [$organizationId] }) {
    data { contacts { id name email mobile_phone phone } }
  }
}`;

/** They go into the store; those that somebody else has deleted leave it. */
export const organizationContacts = question(
  'organizationContacts',
  async (lifetime, organizationId: number) => {
    await readContacts(organizationId, lifetime);
    // The answer only says that the reading is done; the contacts themselves are in the store.
    return true;
  },
);

/**
 * The lifetime is passed when a question reads; a change reads without one.
 */
async function readContacts(organizationId: number, lifetime?: AbortSignal): Promise<Contact[]> {
  const { data } = await graphqlQuery<{
    organizations: { data: { contacts?: ContactRecord[] | null }[] };
  }>(
    { fetchPolicy: 'no-cache', query: CONTACTS, variables: { organizationId }, lifetime },
    'organization_get_contacts',
  );
  const [organization] = data.organizations.data;
  if (!organization) {
    tellGone(organizationId);
    // Throwing keeps the steps below from storing an empty list of contacts for it.
    throw new Error(`Organization ${organizationId} is gone`);
  }
  // Missing fields become empty texts, so a contact in the store has no nulls.
  const contacts = (organization.contacts ?? []).map(
    ({ id, name, email, mobile_phone, phone }) => ({
      id,
      organizationId,
      name: name ?? '',
      eMail: email ?? '',
      mobilePhone: mobile_phone ?? '',
      phone: phone ?? '',
    }),
  );
  store.dispatch(contactActions.CONTACTS_LOADED({ organizationId, contacts }));
  const counters = { contacts: contacts.length };
  // Carries just the id and the new count, which is how the figure in the table follows.
  store.dispatch(organizationActions.CREATE_ORGANIZATION({ id: organizationId, counters }));
  return contacts;
}

/** The service takes a contact whole, and colleagues may have changed the rest of it. */
export const changeContact = (
  { id, organizationId }: Contact,
  changes: Partial<ContactDetails>,
  compare: (stored: Contact) => void,
): Promise<Contact> =>
  changeRecord(
    `contact ${id}`,
    async () => (await readContacts(organizationId)).find((contact) => contact.id === id),
    (contact) => {
      // Sees the contact as just read, before the changes go over it. If a colleague has set the
      // phone and the change holds only a mobile number, both are sent.
      compare(contact);
      return { ...contact, ...changes };
    },
    (contact) => updateContact(contact, contact),
  );

/** Its row goes from the table, which may have been read long ago. */
function tellGone(id: number): void {
  // The name has to be read first, as the entry is forgotten two steps later. Without an entry it
  // is empty.
  const { name = '' } = store.getState().orm.Organization.entities[id] ?? {};
  tellRefusal(name, translate('KIT.DELETED_MEANWHILE'));
  forgetOrganization(id);
  renewAnswers([organizationCounters]);
}
