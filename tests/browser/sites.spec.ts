/*
 * Covers the list of sites and its map: searching, sorting, links that carry the view, coming back
 * from a site, the keyboard, and a phone. The tests sign in to a sample account and find rows and
 * map markers through the two helpers below. Several replace or hold back answers by routes, to
 * show a long name, a missing script or a slow site. Waits for events are started before the
 * action that causes them and awaited after it.
 */
import { expect, type Page } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

const rows = (page: Page) => page.getByRole('list', { name: 'Sites' }).getByRole('listitem');
const marker = (page: Page, name: string) =>
  page.getByRole('region', { name: 'Map of the sites' }).getByRole('button', { name });

test('a site is found in the list and on the map, and opens from both', async ({ page }) => {
  const violations = collectViolations(page);
  await page.goto('/');
  await signIn(page, 'owner');
  await expect(page.getByText('300 sites')).toBeVisible();

  // The typing goes to whatever has the focus, so this passes only if the page itself takes the
  // shortcut to its search.
  await page.keyboard.press('Control+f');
  await page.keyboard.type('harbour clinic');
  // Waiting for a single row makes sure that the filter has been applied before the marker is
  // used.
  await expect(rows(page)).toHaveCount(1);
  await marker(page, 'Harbour Clinic: Has issues').click();
  await page.getByRole('link', { name: /Open the site/ }).click();
  await expect(page.getByRole('heading', { name: 'Harbour Clinic' })).toBeVisible();

  // Back at the same view: found, and with the map where it was.
  await page.goBack();
  // Without exact, "1 site" would be found inside "11 sites" too.
  await expect(page.getByText('1 site', { exact: true })).toBeVisible();
  await page.getByRole('link', { name: 'Harbour Clinic' }).click();
  await expect(page.getByRole('heading', { name: 'Harbour Clinic' })).toBeVisible();
  expect(violations).toEqual([]);
});

test('the end of a long name is in sight, in a row as high as the others', async ({ page }) => {
  const branch = 'Alder Savings Bank, Branch at the Old Town Hall';
  // The real answer is fetched and only the name in it replaced, so the rest of the row stays as
  // the service sends it. The quotes in the pattern keep longer names that contain this one
  // unchanged.
  await page.route('**/search', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replaceAll('"Alder Clinic"', `"${branch}"`);
    await route.fulfill({ response, body });
  });
  await page.goto('/');
  await signIn(page, 'owner');
  const name = page.getByRole('link', { name: branch });
  const row = rows(page).filter({ has: name });
  // Wide first, then narrow, on the same page: the row has to adapt to the change without a new
  // load.
  for (const width of [1440, 390]) {
    await page.setViewportSize({ width, height: 844 });
    await expect(name).toBeVisible();
    const isCut = () =>
      name.evaluate(
        ({ scrollWidth, clientWidth, scrollHeight, clientHeight }) =>
          scrollWidth > clientWidth || scrollHeight > clientHeight,
      );
    // Polled, because the layout may settle some time after the window has changed.
    await expect.poll(isCut, `at ${width} px`).toBe(false);
    const height = (await rows(page).first().boundingBox())?.height;
    expect((await row.boundingBox())?.height).toBe(height);
  }
});

test('the list does without a map whose script is gone, as after an update', async ({ page }) => {
  // Only the script of the map is refused; the rows have to appear regardless.
  await page.route('**/SitesMap*.js', (route) => route.fulfill({ status: 404 }));
  await page.goto('/');
  await signIn(page, 'owner');
  await expect(page.getByText('The map could not be loaded')).toBeVisible();
  await expect(rows(page).first()).toBeVisible();
});

test('a page that was open during an update asks to be loaded again, then opens the site', async ({
  page,
}) => {
  // The list loads without this script. It is needed when a site is opened, which is where the
  // failure shows.
  await page.route('**/siteStateResolve*.js', (route) => route.fulfill({ status: 404 }));
  await page.goto('/#/sites?search=riverside%20office');
  await signIn(page, 'owner');
  const site = page.getByRole('link', { name: 'Riverside Office' });
  await expect(site).toBeVisible();
  // Matches the document alone. Scripts and other requests have longer paths and go on as before.
  const isPage = ({ pathname }: URL) => pathname === '/';
  // From here on, a fresh read of the document names another script than the one that is running,
  // as after an update.
  await page.route(isPage, (route) =>
    route.fulfill({
      body: '<script type="module" src="./assets/newer.js"></script><div id="main-app"></div>',
    }),
  );
  await site.click();
  const question = page.getByRole('dialog', { name: 'There is a new version' });
  await expect(question).toBeVisible();
  // Both routes have to go before the page loads again: the replaced document contains no working
  // app, and the site would still miss its script.
  await page.unroute(isPage);
  await page.unroute('**/siteStateResolve*.js');
  const loaded = page.waitForEvent('load');
  await question.getByRole('button', { name: 'Load again' }).click();
  await loaded;
  await site.click();
  await expect(page.getByRole('heading', { name: 'Riverside Office' })).toBeVisible();
});

test('filters, order and the place on the map come with a link', async ({ page, context }) => {
  await page.goto('/');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: /^Down/ }).click();
  await expect(page.getByText('9 sites')).toBeVisible();
  await page.getByRole('button', { name: /Sort by/ }).click();
  await page.getByRole('radio', { name: 'creation date', exact: true }).check();
  await page.getByRole('button', { name: 'Zoom in' }).click();
  // Waits until all three parts are in the address, in this order, before it is copied for the
  // second page.
  await expect(page).toHaveURL(/status=Down.*sort=-creationTime.*map=/);

  const colleague = await context.newPage();
  // A page of the same context shares its cookies and local storage, so there is no second
  // sign-in.
  await colleague.goto(page.url());
  await expect(colleague.getByText('9 sites')).toBeVisible();
  await expect(colleague.getByRole('button', { name: 'Sort by creation date' })).toBeVisible();
  // Opening the link must not rewrite it.
  await expect(colleague).toHaveURL(page.url());
});

test('who comes back from a site goes on where the list was', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'owner');
  // The position is taken from the ARIA attribute, which names the same site however many rows are
  // rendered. Row 105 is far below the first screen.
  const site = rows(page).and(page.locator('[aria-posinset="105"]')).getByRole('link').first();
  await expect(site).toBeHidden();
  // The wheel acts on what is under the pointer, so the pointer has to be over the list first.
  await rows(page).first().hover();
  await page.mouse.wheel(0, 6000);
  // Read before the click, as the row is gone once the site is open.
  const name = await site.innerText();
  await site.click();
  await expect(page.getByRole('heading', { name })).toBeVisible();
  await page.goBack();
  await expect(site).toBeInViewport();
  await expect(site).toBeFocused();
});

test('who goes back while a site opens is on the list again, and stays there', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'owner');
  const readOfSite = /\/agent\/\d+\/device/;
  // A handler that neither answers nor continues leaves the request pending, so the site stays in
  // the middle of opening.
  await page.route(readOfSite, () => {});
  const asked = page.waitForRequest(readOfSite);
  // A request that the page cancels is reported as failed. Waiting for it proves that going back
  // gives up the read instead of leaving it to finish later.
  const givenUp = page.waitForEvent('requestfailed', (request) => readOfSite.test(request.url()));
  await rows(page).first().getByRole('link').first().click();
  await asked;
  await expect(page).toHaveURL(/#\/site\//);
  await page.goBack();
  await givenUp;
  await expect(page).toHaveURL(/#\/sites$/);
  // Giving up is no error, so no dialog may tell of one.
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(rows(page).first()).toBeVisible();
});

test('the keyboard leads from the sign-in to the sites, and into the one that is opened', async ({
  page,
}) => {
  await page.goto('/');
  await signIn(page, 'owner');
  await expect(page.getByText('300 sites')).toBeVisible();
  // The sign-in form is gone with its focus; it has to land on the main region, so that the next
  // Tab starts from there.
  await expect(page.getByRole('main')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Add site' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('searchbox')).toBeFocused();
  await page.keyboard.type('riverside office');
  const site = page.getByRole('link', { name: 'Riverside Office' });
  await expect(rows(page)).toHaveCount(1);
  await site.press('Enter');
  await expect(page.getByRole('heading', { name: 'Riverside Office' })).toBeVisible();
  await expect(page.getByRole('main')).toBeFocused();
  await page.keyboard.press('Tab');
  // Counts a focused element inside the main region, not the region itself: Tab has moved on into
  // the site.
  await expect(page.getByRole('main').locator(':focus')).toHaveCount(1);
});

test('a long list is scrolled by keyboard, and the focused row stays', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'owner');
  const first = rows(page).getByRole('link').first();
  await first.focus();
  // Kept for the end, where the same link must have the focus although the list has been scrolled
  // far away from it.
  const name = await first.textContent();
  for (const key of ['PageDown', 'End', 'End']) await page.keyboard.press(key);
  await expect(rows(page).last()).toBeInViewport();
  await expect(page.locator(':focus')).toHaveText(name ?? '');
});

test('the order and the map are within reach of the keyboard', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: /Sort by/ }).press('Enter');
  // The opened choice puts the focus on the order in use, so one ArrowDown reaches the next.
  await expect(page.locator('input[type="radio"]:focus')).toBeChecked();
  // From the chosen order.
  for (const key of ['ArrowDown', 'Enter']) await page.keyboard.press(key);
  await expect(page).toHaveURL(/sort=-creationTime/);
  // After the choice closes, the focus returns to the button that opened it.
  await expect(page.getByRole('button', { name: /Sort by/ })).toBeFocused();

  // Not through all the rows before it. The map comes later than the list.
  await expect(page.getByRole('button', { name: 'Zoom in' })).toBeVisible();
  // A second Enter right after the first would be a double press; nobody gets there without another key.
  await page.keyboard.press('Tab');
  await page.getByRole('button', { name: 'Go to the map' }).press('Enter');
  await page.keyboard.press('Tab');
  await expect(page.getByRole('region', { name: 'Map' }).locator(':focus')).toBeVisible();

  await page.getByRole('searchbox').fill('harbour clinic');
  await expect(rows(page)).toHaveCount(1);
  await marker(page, 'Harbour Clinic: Has issues').press('Enter');
  await expect(page.getByRole('link', { name: /Open the site/ })).toBeFocused();
  await page.keyboard.press('Escape');
  // Closing the details gives the focus back to the marker they were opened from.
  await expect(marker(page, 'Harbour Clinic: Has issues')).toBeFocused();
});

test.describe('on a phone', () => {
  // The phone app is told by its bridge; the browser of the tests passes for it by its name.
  test.use({
    viewport: { width: 390, height: 844 },
    userAgent: 'TarvexTestBrowser',
    hasTouch: true,
  });

  test('a site is found in the list and on the map', async ({ page }) => {
    await page.goto('/');
    // The phone app shows what the product is first.
    await page.getByRole('button', { name: 'Sign in' }).click();
    await signIn(page, 'owner');
    await page.getByRole('searchbox').fill('harbour clinic');
    await expect(rows(page)).toHaveCount(1);
    await page.getByRole('button', { name: 'Show map' }).click();
    // tap() needs the hasTouch option set above; it throws without it.
    await marker(page, 'Harbour Clinic: Has issues').tap();
    await page.getByRole('link', { name: /Open the site/ }).tap();
    await expect(page.getByRole('heading', { name: 'Harbour Clinic' })).toBeVisible();
  });
});
