/*
 * Takes a site out of an organization, puts it back and then changes the organization's ID,
 * watching the row of the table all the while. The count and the site's name are read from the
 * screen, so the test depends on the sample organization but not on its size. The row must follow
 * without a reload.
 */
import { expect } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

test('a site leaves its organization and comes back; the counts follow at once', async ({
  page,
}) => {
  const violations = collectViolations(page);
  await page.goto('/#/inventory?tab=organizations');
  await signIn(page, 'owner');
  const row = page.getByRole('row', { name: /Alpine Retail/ });
  const sites = row.getByRole('gridcell').nth(1);
  // Waits for a digit first; parsing a cell that is still empty would give `NaN`.
  await expect(sites).toHaveText(/^\d/);
  const count = Number.parseInt(await sites.innerText(), 10);
  await sites.click();

  const panel = page.getByRole('complementary');
  const removal = panel.getByRole('button', { name: /^Take .* out$/ }).first();
  // The name is cut from the button's label before the click, as the button goes away with the
  // site: “Take Harbour Clinic out” gives “Harbour Clinic”.
  const name = (await removal.getAttribute('aria-label'))?.slice('Take '.length, -' out'.length);
  await removal.click();
  await expect(panel.getByRole('link', { name })).toBeHidden();
  await expect(sites).toContainText(String(count - 1));

  await panel.getByRole('button', { name: 'Add sites' }).click();
  // Looked up at each use, this locator also fits the later dialog for the ID.
  const dialog = page.getByRole('dialog');
  await dialog.getByPlaceholder('Search sites').fill(name ?? '');
  await dialog.getByLabel(name ?? '').check();
  await dialog.getByRole('button', { name: 'Add 1 site' }).click();
  await expect(panel.getByRole('link', { name })).toBeVisible();
  await expect(sites).toContainText(String(count));

  // What is ticked is changed in the place of that panel.
  await row.getByText('Alpine Retail').click();
  await panel.getByRole('button', { name: /^Organization ID/ }).click();
  await dialog.getByLabel('Organization ID').fill('K-17');
  await dialog.getByRole('button', { name: 'Save' }).click();
  await expect(row).toContainText('K-17');
  expect(violations).toEqual([]);
});
