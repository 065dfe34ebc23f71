import { expect, it } from 'vitest';
import { signInAs } from '../../../tests/support/sampleSession';
import { store } from '../core/store';
import { updateOrganization } from './organizationWrites';

const ALPINE = 503;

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
  const known = () => store.getState().orm.Organization.entities[ALPINE];
  expect(known()).toMatchObject({ name: 'Alpine Retail Group', externalReference: null });

  // Whoever leaves it at what they read then sees that.
  Object.assign(stored, { name: 'Alpine Stores', external_reference: 'A-7' });
  const refuse = () => {
    throw new Error('Changed');
  };
  await expect(updateOrganization(ALPINE, { name: 'Mine' }, refuse)).rejects.toThrow('Changed');
  expect(known()).toMatchObject({ name: 'Alpine Stores', externalReference: 'A-7' });
});
