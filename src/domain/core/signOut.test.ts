/*
 * Fills the store as a signed-in owner, then signs out while reads and writes are under way, and
 * compares the store with its state from before the sign-in.
 */
import { expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../../tests/support/sampleSession';
import { ExternalIntegrationsInit } from '../people/externalIntegrationsInit';
import { store } from './store';

it('leaves nothing of the user, not even by answers that come late', async () => {
  const initial = store.getState();
  const service = await signInAs('owner');
  await store.dispatch(ExternalIntegrationsInit());
  await inject('agentService').getAvailableAgents();
  // Without something in the store first, the comparison at the end would prove nothing.
  expect(store.getState()).toMatchObject({
    user: { current: { name: 'owner@sample.test' } },
    orm: { User: { ids: [71_001] } },
    external_integrations: { isLoading: false },
  });

  // Deleting the key takes longest: meanwhile the answers come.
  service.records.failures.push({ method: 'GET', delay: 30 }, { method: 'PUT', delay: 30 });
  // Answers held for 30 arrive while the deletion, held for 60, still runs.
  service.records.failures.push({ method: 'DELETE', delay: 60 });
  const late = [
    ...inject('userService')._postLoginActions(),
    store.dispatch(ExternalIntegrationsInit()),
    inject('agentService').setDeviceAutoDiscovery(false, 107_001),
    inject('userService').setUserAccountAlerts('NONE'),
  ];
  // The questions are on their way.
  await Promise.resolve();
  await inject('userService').logout();
  // Looks at the store after the last answer too, not just after the sign-out.
  await Promise.all(late);
  expect(store.getState()).toEqual({ ...initial, user: { current: null } });
});
