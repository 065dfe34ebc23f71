import { expect, type Page } from '@playwright/test';
import { signIn } from './signIn';
import { test } from './test';

/** Test browsers pretend that each page has the focus; from here on it has it only while it is in front. */
async function focusForReal(page: Page) {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setFocusEmulationEnabled', { enabled: false });
}
const hasFocus = (page: Page) => expect.poll(() => page.evaluate(() => document.hasFocus()));

test('whoever looks a value up in another window goes on typing where they were', async ({
  page,
  context,
}) => {
  await page.goto('/#/monitoring');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'Add dashboard' }).waitFor();
  const other = await context.newPage();
  await Promise.all([page, other].map(focusForReal));
  const lookAway = async () => {
    await other.bringToFront();
    await hasFocus(page).toBe(false);
    await page.bringToFront();
    await hasFocus(page).toBe(true);
  };
  await page.bringToFront();

  await page.getByRole('button', { name: 'Add dashboard' }).click();
  const name = page.getByRole('dialog').getByRole('textbox');
  await expect(name).toBeFocused();
  await lookAway();
  await expect(name).not.toHaveAttribute('aria-invalid');
  await page.keyboard.type('North');
  await lookAway();
  await page.keyboard.type('wall');
  await expect(name).toHaveValue('Northwall');
  await page.keyboard.press('Escape');

  // It is saved once it is left.
  const saved: unknown[] = [];
  page.on('request', (request) => {
    if (request.method() === 'PUT') saved.push(request.postDataJSON().latency);
  });
  await page.goto('/#/site/107001/device/20002/delay');
  const delay = page.getByRole('textbox', { name: 'Delay above' });
  await delay.fill('1');
  await lookAway();
  await page.keyboard.type('50');
  await page.keyboard.press('Tab');
  await expect.poll(() => saved).toContain(150);
  expect(saved).not.toContain(1);

  // A list keeps the row with the focus, also where it moves on meanwhile.
  await page.goto('/#/sites');
  const sites = page.getByRole('list', { name: 'Sites' });
  await sites.getByRole('link').first().focus();
  const focused = (await page.locator(':focus').textContent()) ?? '';
  await other.bringToFront();
  await hasFocus(page).toBe(false);
  await sites.evaluate((list) => list.parentElement?.scrollTo(0, list.scrollHeight));
  await expect(sites.getByRole('listitem').last()).toBeInViewport();
  await page.bringToFront();
  await expect(page.locator(':focus')).toHaveText(focused);
});

test('whoever was asked for the password meanwhile goes on typing where they were', async ({
  page,
}) => {
  await page.clock.install();
  await page.route('**/user-api/v1/user/*', async (route) => {
    const response = await route.fetch();
    const record = await response.text();
    await route.fulfill({ response, body: record.replaceAll('"BASIC"', '"2FA"') });
  });
  await page.goto('/#/sites');
  await signIn(page, 'retail');
  const search = page.getByRole('searchbox');
  await search.pressSequentially('Harbr');
  await page.keyboard.press('ArrowLeft');
  await page.clock.fastForward('16:00');
  await page.getByLabel('Enter your Password').fill('sample');
  await page.keyboard.press('Enter');
  await expect(search).toBeFocused();
  await page.keyboard.type('ou');
  await expect(search).toHaveValue('Harbour');
});
