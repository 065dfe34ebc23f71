import { expect, type Page, test } from '@playwright/test';
import { collectViolations } from './collectViolations';

/** Waits until the page has fetched all that the build has listed. */
async function fetchedAhead(page: Page, arrived: Set<string>) {
  const list = await (await page.request.get('files.json')).json();
  const files: string[] = Object.values(list).flat().map(String);
  const missing = () => files.filter((file) => ![...arrived].some((url) => url.endsWith(file)));
  await expect.poll(missing, { timeout: 60_000 }).toEqual([]);
}

test('the demo goes on without a network, and leaves nothing behind', async ({ page, context }) => {
  const violations = collectViolations(page);
  const arrived = new Set<string>();
  await page.goto('/');
  const entrance = page.getByRole('button', { name: 'Try the demo' });
  await expect(entrance).toBeVisible();
  const before = await page.evaluate(() => Object.keys(localStorage));
  await entrance.click();
  page.on('requestfinished', (request) => arrived.add(request.url()));
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await fetchedAhead(page, arrived);
  await context.setOffline(true);

  await page.getByRole('link', { name: 'Lake House' }).click();
  await page.getByRole('navigation').getByRole('link', { name: 'Devices' }).click();
  await page.getByRole('link', { name: 'Core Switch' }).click();
  await page.getByText('Add a note').click();
  await page.getByRole('textbox', { name: 'Note' }).fill('The key is at the boathouse');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.locator('#main-app')).toContainText('The key is at the boathouse');
  await page.getByRole('link', { name: 'History' }).click();
  await expect(page.locator('canvas').first()).toBeVisible();

  await page.getByRole('link', { name: 'Sites', exact: true }).first().click();
  await page.getByRole('button', { name: 'Add site' }).click();
  const instructions = context.waitForEvent('page');
  await page.getByText('Synology').click();
  const collector = await instructions;
  await collector.getByRole('button', { name: 'activate' }).click();
  await collector.getByLabel('Name of the site').fill('Mountain Cabin');
  await collector.getByRole('button', { name: 'Activate' }).click();
  await expect(collector.getByText('Mountain Cabin is connected')).toBeVisible();
  await collector.close();
  await expect(page.getByRole('link', { name: 'Mountain Cabin' })).toBeVisible();

  // Nobody is left with the browser's own error page.
  await page.getByRole('button', { name: 'Sign out' }).click();
  const notice = page.getByRole('alertdialog').or(page.getByRole('dialog'));
  await expect(notice).toContainText("The page can't be loaded now");
  await notice.getByRole('button', { name: 'OK' }).click();
  await context.setOffline(false);
  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(entrance).toBeVisible();
  expect(await page.evaluate(() => Object.keys(localStorage))).toEqual(before);
  expect([...arrived].filter((url) => /-api\//.test(url))).toEqual([]);
  expect(violations).toEqual([]);
});
