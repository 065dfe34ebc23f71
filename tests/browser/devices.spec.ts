/*
 * Drives the device list of one site in a browser: search, grouping, selection, what the address
 * keeps, keyboard use, opening a device in a tab, and the layout of a phone. A test signs in as
 * the owner, either from the start page or right at the address of site 107001, and then reads the
 * list through `rows`. The first test goes the whole way by clicks and compares the view before
 * and after a reload; the others begin at an address and look at one behaviour each. No variable
 * is carried from one test to the next.
 */
import { expect, type Page } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

/**
 * Looked up anew at each use, so the same call holds after grouping, a reload or on a second page.
 * An index such as nth(2) therefore means the third row drawn at that moment, not a fixed device.
 */
const rows = (page: Page) => page.getByRole('list', { name: 'Devices' }).getByRole('listitem');

test("a site's devices are found, grouped and selected; a reload and a link keep the view", async ({
  page,
  context,
}) => {
  // Set up before the first navigation and compared with an empty list at the very end, so that
  // the reload and the step back are covered as well.
  const violations = collectViolations(page);
  await page.goto('/');
  await signIn(page, 'owner');
  await page.getByRole('searchbox').fill('harbour clinic');
  await page.getByRole('link', { name: 'Harbour Clinic' }).click();
  await page
    .getByRole('navigation', { name: 'Screens' })
    .getByRole('link', { name: 'Devices' })
    .click();

  // The keys find the search field only once the list is there.
  await expect(rows(page).first()).toBeVisible();
  await page.keyboard.press('Control+f');
  // The keys go to whatever has the focus. The word reaches the address only if the shortcut
  // before has moved the focus into the search field.
  await page.keyboard.type('ubiquiti');
  await expect(page).toHaveURL(/search=ubiquiti/);
  await page.getByRole('button', { name: /^Important/ }).click();
  await page.getByRole('button', { name: 'Group by: No group' }).click();
  await page.getByRole('radio', { name: 'Location' }).check();
  // Once grouped, the first item has to hold a count such as "3 online". This also waits for the
  // new order before boxes are picked by their place.
  await expect(rows(page).first()).toContainText(/\d online/);

  await page.getByRole('checkbox').nth(1).click();
  await page.getByRole('checkbox').nth(2).click();
  // The region is named after the count, so a wrong number of ticks shows up as a region that is
  // not found.
  await expect(page.getByRole('region', { name: '2 devices selected' })).toContainText('Ubiquiti');

  // The delays come later than the rows.
  await expect(rows(page).last()).toContainText(/\d ms$/);
  // "Offline 25 mins" grows older meanwhile, and delays are measured anew.
  const view = async (page: Page) =>
    (await rows(page).allTextContents()).map((text) => text.replace(/\d+ (mins?|hrs?|ms)/g, ''));
  // Taken once the last row has its delay. Numbers go out together with their units: "Offline 25
  // mins" becomes "Offline " and "12 ms" becomes nothing, while names and order stay to be
  // compared.
  const chosen = await view(page);
  await page.reload();
  // Polled, because rows and delays can come in bit by bit after a reload, and a single reading
  // could meet a half filled list.
  await expect.poll(() => view(page)).toEqual(chosen);
  const colleague = await context.newPage();
  // A page of the same context shares its cookies and local storage, which is why nobody signs in
  // here.
  await colleague.goto(page.url());
  await expect.poll(() => view(colleague)).toEqual(chosen);

  // One step back, however much was chosen.
  await page.goBack();
  // The pattern ends right after the number of the site, so neither the screen nor the search may
  // be left in the address.
  await expect(page).toHaveURL(/site\/107001$/);
  expect(violations).toEqual([]);
});

test('a long name leaves the marks behind it in sight', async ({ page }) => {
  await page.setViewportSize({ width: 820, height: 1180 });
  await page.goto('/#/site/107001/devices?search=backup%20gateway');
  await signIn(page, 'owner');
  for (const mark of ['Important', 'Favorite']) {
    // A ratio of 1 asks for the whole mark. One that is pushed even partly past the edge gives
    // less and fails.
    await expect(rows(page).first().getByLabel(mark)).toBeInViewport({ ratio: 1 });
  }
});

test('by keyboard a tick leads to what can be done, and the end of the selection back to it', async ({
  page,
}) => {
  await page.goto('/#/site/107001/devices');
  await signIn(page, 'owner');
  const tick = rows(page).nth(2).getByRole('checkbox');
  await tick.focus();
  // A region that comes with its words is not read aloud.
  const told = page.locator('[role="status"]:has(+ .tvx-selection-frame)');
  // An element that is missing would fail here too, so this shows that the region is there before
  // it gets its words.
  await expect(told).toBeEmpty();
  await page.keyboard.press('Space');
  await expect(told).toContainText('1 device selected');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('region', { name: '1 device selected' })).toBeFocused();
  // Tab goes from the region to its first control, and Enter on that one ends the selection.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(told).toBeEmpty();
  await expect(tick).toBeFocused();

  // Whoever has scrolled on since the last tick stays there.
  await tick.check();
  const area = page.locator('.tvx-virtual-rows');
  await area.evaluate((element) => element.scrollTo(0, 250));
  await page.getByRole('button', { name: 'Clear the selection' }).click();
  await expect(tick).toBeFocused();
  // Read after the focus has come back, since giving the focus to an element can scroll it into
  // view. The 250 from above must outlast that.
  expect(await area.evaluate(({ scrollTop }) => scrollTop)).toBe(250);
});

test('with the Ctrl key the address of a device opens it in a tab, as its name does', async ({
  page,
  context,
}) => {
  await page.goto('/#/site/107001/devices');
  await signIn(page, 'owner');
  // The waiting starts before the click and is awaited after it; a tab that opened sooner would be
  // missed.
  const opened = context.waitForEvent('page');
  await rows(page)
    .nth(1)
    .getByText(/^192\.168/)
    .click({ modifiers: ['ControlOrMeta'] });
  await expect(await opened).toHaveURL(/\/device\/\d+/);
  // The page that was clicked in has to stay on the list while the device opens elsewhere.
  await expect(page).toHaveURL(/\/devices/);
});

test.describe('on a phone', () => {
  // Holds for this block alone. Without `hasTouch` the calls of tap() would throw.
  test.use({
    viewport: { width: 390, height: 844 },
    userAgent: 'TarvexTestBrowser',
    hasTouch: true,
  });

  test('devices are filtered, and selected by a touch on their row', async ({ page }) => {
    await page.goto('/#/site/107001/devices');
    // The phone app shows what the product is first.
    await page.getByRole('button', { name: 'Sign in' }).click();
    await signIn(page, 'owner');
    await page.getByRole('button', { name: /^Important/ }).tap();
    await page.getByRole('button', { name: /^Sort by/ }).tap();
    await page.getByRole('radio', { name: 'Number of status changes' }).tap();
    await expect(rows(page).first()).toContainText(/\d+ changes/);
    // Neither the long name nor the width of the screen hides what is chosen and what can be done.
    await page.getByRole('button', { name: /^Offline/ }).tap();
    for (const name of [/^Offline/, /^Important/, /^More actions/]) {
      await expect(page.getByRole('button', { name })).toBeInViewport({ ratio: 1 });
    }
    await page.getByRole('button', { name: /^Offline/ }).tap();
    await page.getByRole('button', { name: 'Select devices' }).tap();
    await rows(page).nth(0).tap();
    await rows(page).nth(2).tap();
    // Matched exactly, so it vanishes as soon as the number is another one. That way "Select all"
    // is checked without knowing how many devices there are.
    const count = page.getByText('2 devices selected', { exact: true });
    await expect(count).toBeVisible();
    await page.getByRole('checkbox', { name: 'Select all' }).tap();
    await expect(count).toBeHidden();
    await page.getByRole('button', { name: 'Show details' }).tap();
    await expect(page.getByRole('dialog')).toContainText('Importance');
  });
});
