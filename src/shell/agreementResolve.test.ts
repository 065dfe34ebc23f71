/*
 * Opens the application as a user who has yet to accept newer terms, and answers the dialog by
 * refusing, by leaving for another address, or by accepting.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../tests/support/openApplication';

it('signs out who refuses, without another word', async () => {
  // Not awaited yet, because opening goes on only after the dialog is answered; waiting here would
  // never end.
  const opening = openApplication('terms', '/sites');
  await userEvent.click(await screen.findByText('Refuse'));
  await opening;
  await waitFor(() => expect(location.hash).toMatch(/^#\/welcome/));
  expect(inject('userService').getUser().isLogged()).toBe(false);
  expect(screen.queryByRole('dialog')).toBeNull();
});

it('shows nothing of the account before newer terms are accepted', async () => {
  const opening = openApplication('terms', '/sites');
  const dialog = await screen.findByRole('dialog', {
    name: 'The terms and conditions have changed',
  });
  expect(dialog.textContent).toContain('Version 3-2025');
  expect(document.querySelector('nav')).toBeNull();

  // Another address asks again, and signs nobody out.
  location.hash = '/account';
  // The first dialog has to be gone, or the press could land on the one that is closing.
  await waitFor(() => expect(dialog.isConnected).toBe(false));
  await userEvent.click(await screen.findByText('Accept'));
  const service = await opening;
  // The newest acceptance is the last in the list, hence the look at its end.
  expect(service.records.accounts.get(71021)?.accepted_conditions.at(-1)).toMatchObject({
    type: 'TC',
    version: '3-2025',
  });
});
