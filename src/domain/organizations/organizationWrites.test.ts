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
  expect(store.getState().orm.Organization.entities[ALPINE]).toMatchObject({
    name: 'Alpine Retail Group',
    externalReference: null,
  });
});
