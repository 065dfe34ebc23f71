import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { admitUser } from '@/shell/admitUser';
import { fetchAgents } from '@/sites/siteLoading';
import { agentsSelectors } from '@/store/agentsSlice';
import { store } from '@/store/store';
import { signInAs } from '../../tests/support/sampleSession';

it('signs in through pivot and cell', async () => {
  await signInAs('owner');
  expect(inject('userService').getUser()).toMatchObject({ name: 'owner@sample.test' });
  expect(inject('userService').getUser().hasSitesExplorer()).toBe(true);
  await admitUser();
  await fetchAgents();
  console.log(agentsSelectors.selectAll(store.getState()).slice(0, 2));
});
