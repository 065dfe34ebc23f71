/*
 * Opens the application as a signed-in owner by links whose target cannot be opened, and expects
 * home with the session intact.
 */
import { waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';

test.each([
  ['signs people out', { stateName: 'welcome' }],
  ['lacks its site', { stateName: 'app.agent.devices' }],
])('a link to a screen that %s leads home', async (_, target) => {
  // These links carry no credentials, so signIn goes on with whoever is signed in.
  await openApplication('owner', `/sso?redirect=${encodeURIComponent(JSON.stringify(target))}`);
  await waitFor(() => {
    expect(inject('router').globals.current.name).toBe('app.sitesExplorer');
    expect(inject('globalLoaderService').loader.display).toBe(false);
  });
  expect(inject('userService').getUser().isLogged()).toBe(true);
});
