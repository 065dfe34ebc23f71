/*
 * Checks that signing out returns the store to its initial state, even if questions asked before
 * it are answered later.
 */
import { expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../tests/support/sampleSession';
import { ExternalIntegrationsInit } from './externalIntegrationsInit';
import { store } from './store';

it('leaves nothing of the user, not even by answers that come late', async () => {
  const initial = store.getState();
  const service = await signInAs('owner');
  await store.dispatch(ExternalIntegrationsInit());
  expect(store.getState()).toMatchObject({
    user: { current: { name: 'owner@sample.test' } },
    orm: { User: { ids: [71_001] } },
    external_integrations: { isLoading: false },
  });

  service.records.failures.push({ method: 'GET', delay: 30 });
  // Started but not awaited, so that the logout can overtake them.
  const late = [
    ...inject('userService')._postLoginActions(),
    store.dispatch(ExternalIntegrationsInit()),
  ];
  // The questions are on their way.
  await Promise.resolve();
  await inject('userService').logout();
  // The late answers have to be in before the comparison, or it would pass without testing them.
  await Promise.all(late);
  expect(store.getState()).toEqual({ ...initial, user: { current: null } });
});
