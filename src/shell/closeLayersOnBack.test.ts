/*
 * Drives the whole application through its address and the browser's history to check what becomes
 * of open popups. A popup's promise is kept without awaiting it, then the test goes back or
 * changes the address, and the value it settles with tells how it was closed: undefined without an
 * answer, false for Cancel. The screen and the address show whether the page itself stayed.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../tests/support/openApplication';

afterEach(() => inject('userService').logout());

it('closes one layer after the other, then leaves the page', async () => {
  await openApplication('owner', '/sites', { sites: 2 });
  await screen.findByRole('list', { name: 'Sites' });
  // The site is opened by a change of address, so that the list of sites lies one step behind it
  // for the last step back.
  location.hash = '/site/107001';
  await screen.findByRole('list', { name: 'Dashboard' });

  const ask = (title: string) => inject('tvxPopup').confirm({ title, forceOpening: true });
  const below = ask('Remove all?');
  const above = ask('Really?');
  await screen.findByRole('dialog', { name: 'Really?' });
  history.back();
  // Only the upper question has settled; the lower one must still be on the screen before the next
  // step back.
  expect(await above).toBeUndefined();
  expect(screen.getByRole('dialog', { name: 'Remove all?' })).toBeDefined();
  history.back();
  expect(await below).toBeUndefined();
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(location.hash).toContain('/site/107001');

  // With no layer left, the same button now leaves the page.
  history.back();
  await screen.findByRole('list', { name: 'Sites' });
});

it('closes the form below a loader, and keeps the page', async () => {
  await openApplication('owner', '/sites', { sites: 2 });
  location.hash = '/site/107001';
  await screen.findByRole('list', { name: 'Dashboard' });
  const form = inject('tvxPopup').confirm({ title: 'Connect' });
  await screen.findByRole('dialog', { name: 'Connect' });
  inject('globalLoaderService').showLoader('Connecting');
  await screen.findByRole('dialog', { name: 'Connecting' });
  // The loader lies on top, yet the step back settles the form below it. The loader is taken away
  // only afterwards, by its own service.
  history.back();
  expect(await form).toBeUndefined();
  inject('globalLoaderService').hideLoader();
  expect(location.hash).toContain('/site/107001');
  await screen.findByRole('list', { name: 'Dashboard' });
});

it('lets nobody answer a question over another screen', async () => {
  await openApplication('owner', '/site/107001', { sites: 2 });
  await screen.findByRole('list', { name: 'Dashboard' });
  const answer = inject('tvxPopup').confirm({ title: 'Remove all devices?' });
  await screen.findByRole('dialog');
  // A change of address counts as a navigation from the url, for which closeLayersOnBack closes
  // the layers before any other hook runs.
  location.hash = '/sites';
  expect(await answer).toBeUndefined();
  await screen.findByRole('list', { name: 'Sites' });
});

it('what was chosen after a popup is there again on the way back', async () => {
  await openApplication('owner', '/inventory', { sites: 2 });
  const question = inject('tvxPopup').confirm({ title: 'Share?' });
  await screen.findByRole('dialog', { name: 'Share?' });
  await userEvent.click(screen.getByRole('button', { name: 'Cancel' }));
  expect(await question).toBe(false);
  await userEvent.click(await screen.findByRole('tab', { name: /Devices/ }));
  // The tab has to be in the address before the application moves on, or the step back would have
  // nothing to restore.
  await waitFor(() => expect(location.hash).toContain('tab=devices'));
  await inject('router').stateService.go('app.overview');
  await screen.findByRole('list', { name: 'Sites' });
  history.back();
  await waitFor(() => expect(location.hash).toContain('tab=devices'));
  expect(await screen.findByRole('tab', { name: /Devices/, selected: true })).toBeDefined();
});
