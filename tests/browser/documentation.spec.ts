/*
 * Follows one site through its link with a documentation system: an organization is linked, the
 * site is synced, a configuration is created for an unmatched device, and that device is opened
 * and left again. The steps build on one another and cannot change places, as the device that
 * leaves the "Unmatched" list is looked for under "Matched" afterwards. `site` and `device` are
 * locators and find their entry anew after each change of the lists.
 */
import { expect } from '@playwright/test';
import { signIn } from './signIn';
import { test } from './test';

test('a site is linked with a documentation system, its devices matched and synced', async ({
  page,
}) => {
  await page.goto('/#/integrations');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'IT Glue' }).click();

  await page.getByRole('button', { name: 'Not linked' }).click();
  await page.getByRole('button', { name: 'Link to an organization' }).first().click();
  const organizations = page.getByRole('dialog', { name: 'Choose an organization' });
  await organizations.getByPlaceholder('Search by name').fill('kestrel');
  await organizations.getByRole('radio', { name: 'Kestrel Hotels' }).check();
  await organizations.getByRole('button', { name: 'Link' }).click();
  await expect(organizations).toBeHidden();

  await page.getByRole('button', { name: /^Linked/ }).click();
  await page.getByPlaceholder('Search sites').fill('harbour clinic');
  const site = page.getByRole('row', { name: /Harbour Clinic/ });
  await site.getByRole('checkbox').check();
  // The label counts the ticked sites, so the button is found under this name only while exactly
  // one is ticked.
  await page.getByRole('button', { name: 'Sync 1 site' }).click();
  await page.getByRole('button', { name: 'Each field in its own direction' }).click();
  // Seen before the outcome, so that the failure below belongs to this run and not to an earlier
  // one.
  await expect(site.getByText('In progress')).toBeVisible();
  // One of its configurations was deleted over there.
  await expect(site.getByText('Failed')).toBeVisible();

  await site.getByRole('link', { name: /matched/i }).click();
  await page.getByRole('button', { name: /^Unmatched/ }).click();
  const device = page.getByRole('listitem').filter({ hasText: 'Annex Firewall' });
  await device.getByRole('checkbox').check();
  await page.getByRole('button', { name: 'Create 1 configuration' }).click();
  await page.getByRole('button', { name: 'Yes, create' }).click();
  await expect(device).toBeHidden();

  // A device opens on its site, and the way back leads here.
  await page.getByRole('button', { name: /^Matched/ }).click();
  // `device` now finds its entry in the other list. The name may stand there more than once, hence
  // first().
  await device.getByText('Annex Firewall', { exact: true }).first().click();
  await expect(page.getByRole('heading', { name: 'Annex Firewall', level: 1 })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Harbour Clinic', level: 1 })).toBeVisible();
  await expect(page.getByText('Choose a configuration').first()).toBeVisible();
});
