/*
 * Browser test that walks through the demo without a network. It enters online, waits until the
 * files that the build lists have arrived, goes offline, and then writes a note, looks at the
 * history and adds a site. Meanwhile it records what the page asks for, to show that the demo
 * keeps to its own host. The keys in localStorage are compared from before the entrance to after
 * signing out.
 */
import { expect, type Page } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { test } from './test';

/** What others have connected must not hear of the demo. */
const CONNECTED = `
  var TARVEX_ENGINE_PROTOCOL = 'https', TARVEX_ENGINE_HOST = 'engine.test';
  var TAG_MANAGER_URL = 'https://tags.test/a.js', MIXPANEL_URL = 'https://events.test/a.js';
  var MIXPANEL_TOKEN = 'token', MAP_TILES_URL = 'https://tiles.test/{z}/{x}/{y}.png';
  var ERROR_REPORTING_ENABLED = true, ERROR_REPORTING_ENDPOINT = 'https://errors.test';
  var ERROR_REPORTING_ENV = 'test', HELP_CENTER_URL = 'https://help.test';`;

/** Waits until the page has fetched all that the build has listed. */
async function fetchedAhead(page: Page, arrived: Set<string>) {
  // The keys of the listing are dropped; the names below them are joined into one flat list.
  const list = await (await page.request.get('files.json')).json();
  const files: string[] = Object.values(list).flat().map(String);
  const missing = () => files.filter((file) => ![...arrived].some((url) => url.endsWith(file)));
  // Comparing with an empty list makes a timeout name the files that are still missing.
  await expect.poll(missing, { timeout: 60_000 }).toEqual([]);
}

test('the demo goes on without a network, and leaves nothing behind', async ({ page, context }) => {
  const violations = collectViolations(page);
  const asked: string[] = [];
  const arrived = new Set<string>();
  await page.goto('/');
  const entrance = page.getByRole('button', { name: 'Try the demo' });
  await expect(entrance).toBeVisible();
  // The measure for the end of the test. It holds names of keys and not their values, so a changed
  // value would go unnoticed.
  const before = await page.evaluate(() => Object.keys(localStorage));
  // From here on the configuration names outside services, so a demo that used one would leave its
  // address in asked.
  await page.route('**/config_variables.js', (route) =>
    route.fulfill({ contentType: 'text/javascript', body: CONNECTED }),
  );
  page.on('request', (request) => asked.push(request.url()));
  await entrance.click();
  // Finished requests are what counts, as a file that was merely asked for would be absent once
  // the network is gone.
  page.on('requestfinished', (request) => arrived.add(request.url()));
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await fetchedAhead(page, arrived);
  await context.setOffline(true);

  await expect(page.getByRole('button', { name: 'Help', exact: true })).toBeVisible();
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
  // Listening has to begin before the press that opens the window.
  const instructions = context.waitForEvent('page');
  await page.getByText('Synology').click();
  const collector = await instructions;
  await collector.getByRole('button', { name: 'activate' }).click();
  await collector.getByLabel('Name of the site').fill('Mountain Cabin');
  await collector.getByRole('button', { name: 'Activate' }).click();
  await expect(collector.getByText('Mountain Cabin is connected')).toBeVisible();
  await collector.close();
  // The site was activated in the other window; this one has to learn of it while still offline.
  await expect(page.getByText('Mountain Cabin is connected')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('link', { name: 'Mountain Cabin' })).toBeVisible();

  // Nobody is left with the browser's own error page.
  await page.getByRole('button', { name: 'Sign out' }).click();
  const notice = page.getByRole('dialog', { name: "The page can't be loaded now" });
  await notice.getByRole('button', { name: 'OK' }).click();
  const origin = new URL(page.url()).origin;
  // Two kinds of address fail here: one with "-api/" in it, even on the page's own host, and one
  // that does not contain the page's origin.
  expect(asked.filter((url) => /-api\//.test(url) || !url.includes(origin))).toEqual([]);
  // The changed configuration is withdrawn before the network returns, so the entrance is loaded
  // with the one it had at the start.
  await page.unroute('**/config_variables.js');
  await context.setOffline(false);
  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(entrance).toBeVisible();
  // The demo may keep keys while it runs, but after signing out the same ones as before must be
  // left.
  expect(await page.evaluate(() => Object.keys(localStorage))).toEqual(before);
  expect(violations).toEqual([]);
});
