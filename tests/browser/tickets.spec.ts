/*
 * Takes one ticket system through its whole life on the integrations page: a refused token, a
 * successful connection, a changed setting and the removal. Each step relies on the state the one
 * before has left.
 */
import { expect } from '@playwright/test';
import { signIn } from './signIn';
import { test } from './test';

test('a ticket system is connected from the integrations, changed and removed', async ({
  page,
}) => {
  await page.goto('/#/integrations');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'SyncroMSP' }).click();

  const form = page.getByRole('dialog', { name: 'Connect SyncroMSP' });
  await form.getByLabel('API address').fill('https://northwind.example/api');
  // This token makes the service refuse, with a message that contains markup. The dialog stays
  // open, and the address needn't be typed again.
  await form.getByLabel('API token').fill('late');
  await form.getByRole('button', { name: 'Connect' }).click();
  // In the words of the ticket system, as text.
  await expect(form.getByText('The licence has ended on <b>1 May</b>')).toBeVisible();
  await form.getByLabel('API token').fill('sesame');
  await form.getByRole('button', { name: 'Connect' }).click();
  await expect(form).toBeHidden();

  await page.getByRole('button', { name: 'Change how SyncroMSP is connected' }).click();
  const settings = page.getByRole('dialog', { name: 'SyncroMSP' });
  // The stored token isn't shown again, and saving with the field left empty has to work.
  await expect(settings.getByLabel('API token')).toHaveValue('');
  await settings.getByLabel('Close tickets when the alert is over').check();
  await settings.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('https://northwind.example/api, closes its tickets')).toBeVisible();

  await page.getByRole('button', { name: 'Remove SyncroMSP' }).click();
  await page.getByRole('button', { name: 'Yes, delete' }).click();
  // A name given as a string matches in part, so this finds the longer label used above.
  await expect(page.getByRole('button', { name: 'Change how SyncroMSP' })).toBeHidden();
});
