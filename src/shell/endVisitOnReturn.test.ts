/*
 * Checks both sides of a slow navigation: returning to the current address ends it, and a progress
 * bar shows while it lasts. Each test catches the transition midway, the first through the
 * router's globals, the second by holding back an answer.
 */
import { screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { holdAnswers } from '../../tests/support/holdAnswers';
import { openApplication } from '../../tests/support/openApplication';

afterEach(() => inject('userService').logout());

it('stays on a screen that somebody returns to before the next one has come', async () => {
  await openApplication('owner', '/sites', { sites: 2 });
  await screen.findByRole('list', { name: 'Sites' });
  const { globals } = inject('router');
  location.hash = '/account';
  await waitFor(() => expect(globals.transition?.to().name).toBe('app.account'));
  // The promise is taken while the transition runs; the change of address below aborts it, which
  // shows as a rejection.
  const visit = globals.transition?.promise;
  location.hash = '/sites';
  await expect(visit).rejects.toBeDefined();
  expect(screen.getByRole('list', { name: 'Sites' })).toBeDefined();
});

it('shows that the next screen is on its way, until it is there', async () => {
  await openApplication('owner', '/sites', { sites: 2 });
  await screen.findByRole('list', { name: 'Sites' });
  const answer = holdAnswers('/device');
  location.hash = '/site/107001';
  const name = 'The next screen is on its way';
  await screen.findByRole('progressbar', { name });
  // Until this call the device request stays unanswered, so the bar is sure to be seen.
  await answer();
  await waitFor(() => expect(screen.queryByRole('progressbar', { name })).toBeNull());
  await screen.findByRole('heading', { name: 'Harbour Clinic' });
});
