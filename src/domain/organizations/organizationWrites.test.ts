import { expect, it } from 'vitest';
import { signInAs } from '../../../tests/support/sampleSession';
import { beforeAsking } from '../core/acceptedWrites';
import { store } from '../core/store';
import { createContact, updateOrganization } from './organizationWrites';
import { takeInOrganizations } from './takeInOrganizations';

const ALPINE = 503;
const known = () => store.getState().orm.Organization.entities[ALPINE];

it('a new name keeps the reference that a colleague has just stored, and the other way round', async () => {
  const { records } = await signInAs('owner', { sites: 3 });
  const stored = records.organizations.get(ALPINE);
  if (!stored) throw new Error('The organization is missing');

  stored.external_reference = 'theirs';
  await updateOrganization(ALPINE, { name: 'Alpine Shops' });
  expect(stored).toMatchObject({ name: 'Alpine Shops', external_reference: 'theirs' });

  stored.name = 'Alpine Retail Group';
  await updateOrganization(ALPINE, { external_reference: '' });
  expect(stored).toMatchObject({ name: 'Alpine Retail Group', external_reference: null });
  expect(known()).toMatchObject({ name: 'Alpine Retail Group', externalReference: null });

  // Whoever leaves it at what they read then sees that.
  Object.assign(stored, { name: 'Alpine Stores', external_reference: 'A-7' });
  const refuse = () => {
    throw new Error('Changed');
  };
  await expect(updateOrganization(ALPINE, { name: 'Mine' }, refuse)).rejects.toThrow('Changed');
  expect(known()).toMatchObject({ name: 'Alpine Stores', externalReference: 'A-7' });
});

it('counts a contact that was added while an older answer was on its way', async () => {
  await signInAs('owner', { sites: 3 });
  const asked = beforeAsking();
  const older = { id: ALPINE, name: 'Alpine Retail', counters: { contacts: 2 } };
  takeInOrganizations([older], asked);
  await createContact(ALPINE, { name: 'Bo Lind', eMail: '', mobilePhone: '', phone: '' });
  takeInOrganizations([older], asked);
  expect(known()?.counters).toEqual({ contacts: 3 });
});
