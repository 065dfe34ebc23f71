/*
 * Drives the inventory of sites and devices: tiles and saved filters, the map, the panel beside
 * the table, changes to several devices, merging, small screens, and pages whose text a browser
 * has translated. A test opens the inventory by its address, signs in as the owner and works
 * through locators that are looked up anew at each use. Rows change, move and leave the page while
 * a test runs. Where that matters, something lasting is read first, such as an address or a link,
 * and the row or its site is recognised by it later.
 */
import { expect, type Page } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';
import { showOriginal, translatePage } from './translatePage';

/**
 * A count may stand before the name, as in "1,204 Offline". The anchors keep longer names out, so
 * "Offline" does not match "Important offline". The name goes into the pattern as it is and may
 * hold no characters with a meaning there.
 */
const tile = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^[\\d,]* ?${name}$`) });
/**
 * The space at the end asks for something after the word, such as how long the state has lasted.
 */
const statuses = (page: Page) => page.getByRole('gridcell', { name: /^(Online|Offline) / });

test('a tile, a saved filter or a filter by hand: one of them holds, also after a reload', async ({
  page,
}) => {
  const violations = collectViolations(page);
  await page.goto('/#/inventory');
  await signIn(page, 'owner');
  // Some row has to be online first, or its absence after the filter would say nothing.
  await expect(statuses(page).filter({ hasText: 'Online' }).first()).toBeVisible();

  const offline = tile(page, 'Offline');
  await offline.click();
  await expect(statuses(page).filter({ hasText: 'Online' })).toHaveCount(0);
  await expect(offline).toHaveAttribute('aria-pressed', 'true');
  await page.reload();
  // Checked on the rows as well as on the tile, since a pressed tile alone does not show that the
  // filter holds again.
  await expect(statuses(page).first()).toHaveText(/^Offline/);
  await expect(offline).toHaveAttribute('aria-pressed', 'true');

  await tile(page, 'Saved filters').click();
  await page.getByText('Sites of the night shift').click();
  await expect(offline).toHaveAttribute('aria-pressed', 'false');
  const saved = tile(page, 'Sites of the night shift');
  // Waits for the number, because textContent() below takes what is there at that moment.
  await expect(saved).toHaveText(/^\d/);
  // The digits at the start, "12" for example, have to come back as "12 rows" at the table.
  const count = /^\d+/.exec((await saved.textContent()) ?? '')?.[0];
  await expect(page.getByText(`${count} rows`)).toBeVisible();

  // A choice in the header of the column takes the place of the saved filter, whose tile gives way
  // to the general one.
  await page.getByRole('columnheader', { name: 'Status' }).getByRole('button').first().click();
  await expect(saved).toBeHidden();
  await expect(tile(page, 'Saved filters')).toBeVisible();
  expect(violations).toEqual([]);
});

test('a map that was moved keeps its place until other sites are searched for', async ({
  page,
}) => {
  await page.goto('/#/inventory');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'Map', exact: true }).click();
  const map = page.getByRole('region', { name: 'Map of the sites' });
  const sites = map.locator('.leaflet-marker-icon');
  await expect(sites.first()).toBeVisible();
  // Away from all sites.
  await map.hover({ position: { x: 200, y: 200 } });
  // Begins where the pointer was put, at 200, 200 within the map. Moving to the corner of the page
  // in four steps drags the map up and to the left.
  await page.mouse.down();
  await page.mouse.move(0, 0, { steps: 4 });
  await page.mouse.up();
  // Zooms in once for each attempt until no marker is left in the map. The short timeout ends an
  // attempt early, so that the next press comes soon.
  await expect(async () => {
    await map.getByRole('button', { name: 'Zoom in' }).click();
    await expect(sites).toHaveCount(0, { timeout: 500 });
  }).toPass();
  await page.getByRole('button', { name: 'Page 2' }).click();
  await expect(page.getByTestId('currentPage')).toHaveText('2');
  // Another page of the table brings other sites, and the map may not go to them by itself. The
  // page number is checked first, so that this looks at the new page.
  await expect(sites).toHaveCount(0);

  await page.getByPlaceholder('Search sites').fill('Harbour');
  await expect(sites.first()).toBeInViewport();
});

test('the panel beside the table acts on the site whose row it was opened from', async ({
  page,
}) => {
  await page.goto('/#/inventory');
  await signIn(page, 'owner');
  const actions = page.getByRole('button', { name: /^Actions for / });
  const panel = page.getByRole('complementary');
  for (const place of [0, 1]) {
    // What remains of the label is the name alone: "Actions for Harbour Clinic" gives "Harbour
    // Clinic".
    const name = (await actions.nth(place).getAttribute('aria-label'))?.slice(
      'Actions for '.length,
    );
    // In the second round the panel is still open for the first site and has to change over to the
    // other one.
    await actions.nth(place).click();
    await expect(panel.getByRole('heading', { name })).toBeVisible();
  }
  // Read after the loop, so it belongs to the second row. It is the whole target of the link and
  // serves below to tell which site the panel is for.
  const id = await panel.getByRole('link', { name: 'Security scan' }).getAttribute('href');

  // Ticks bring their own panel, and take it away with them.
  await page
    .getByRole('checkbox', { name: /^Select / })
    .nth(3)
    .check();
  await expect(panel.getByText('1 site selected')).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(panel).toBeHidden();

  await actions.nth(1).click();
  await panel.getByRole('link', { name: 'Security scan' }).click();
  await expect(page).toHaveURL(new RegExp(`${id}$`));
  // The focus goes to the new content, so that keys and screen readers go on from there.
  await expect(page.getByRole('main')).toBeFocused();
  await page.goBack();
  // The step back has to bring the panel again, and for the same site as before.
  await expect(panel.getByRole('link', { name: 'Security scan' })).toHaveAttribute(
    'href',
    id ?? '',
  );
});

test('what devices are filtered by is saved under a name, found again and changed', async ({
  page,
}) => {
  const violations = collectViolations(page);
  await page.goto('/#/inventory?tab=devices');
  await signIn(page, 'owner');
  await tile(page, 'To unlock').click();
  await page.getByRole('button', { name: 'Save as filter' }).click();
  await page.getByLabel('Name').fill('Waits for me');
  await page.getByRole('button', { name: 'Save', exact: true }).click();

  const saved = tile(page, 'Waits for me');
  await expect(saved).toHaveText(/^\d/);
  await page.reload();
  await expect(saved).toHaveText(/^\d/);
  // Kept with its count, to show after the change that the filter finds another number of devices.
  const before = await saved.textContent();

  await saved.click();
  await page.locator('label', { hasText: 'Waits for me' }).hover();
  await page.getByRole('button', { name: 'Edit Waits for me' }).click();
  // A locator, so it also stands for the editor when that is opened a second time below.
  const editor = page.getByRole('dialog', { name: 'Saved filter' });
  await editor.getByRole('button', { name: 'Add a field' }).click();
  await editor.getByRole('button', { name: 'Type', exact: true }).click();
  await editor.getByText('Printer', { exact: true }).click();
  // It counts without being added first.
  await editor.getByRole('button', { name: 'Remove Status' }).click();
  await editor.getByRole('button', { name: 'Save', exact: true }).click();
  await expect(editor).toBeHidden();
  // The name has stayed the same, so a different text means a different count.
  await expect(saved).not.toHaveText(before ?? '');
  await expect(page.getByRole('row').filter({ hasText: 'Camera' })).toHaveCount(0);

  await saved.click();
  await page.locator('label', { hasText: 'Waits for me' }).hover();
  await page.getByRole('button', { name: 'Edit Waits for me' }).click();
  await editor.getByRole('button', { name: 'Delete' }).click();
  // The question whether to delete is a dialog over the editor, which has a "Delete" button too;
  // last() takes the one on top.
  await page.getByRole('dialog').last().getByRole('button', { name: 'Delete' }).click();
  await expect(editor).toBeHidden();
  await expect(saved).toBeHidden();
  await expect(tile(page, 'Saved filters')).toBeVisible();
  expect(violations).toEqual([]);
});

test('ticked devices are changed together, and a panel removes a sensor of its own device', async ({
  page,
}) => {
  await page.goto('/#/inventory?tab=devices');
  await signIn(page, 'owner');
  await tile(page, 'With sensors').click();
  const panel = page.getByRole('complementary');
  const watched = page.getByRole('row').filter({ hasText: '2 TCP' });
  // Six pairs of characters with colons between them, as in "AA:BB:CC:DD:EE:FF". The row needs
  // this mark because its "2 TCP" is about to change, and with that it drops out of `watched`.
  const [address = ''] = /(\w\w:){5}\w\w/.exec((await watched.nth(1).textContent()) ?? '') ?? [];
  const row = page.getByRole('row').filter({ hasText: address });
  await row.getByText('2 TCP').click();
  await panel.getByRole('button', { name: 'SSH 22' }).click();
  await page.getByRole('button', { name: 'Remove', exact: true }).click();
  await expect(row.getByText('1 TCP')).toBeVisible();

  // Looked up again after the removal: the row with one sensor left no longer counts, so two
  // others are ticked.
  for (const place of [0, 1]) await watched.nth(place).getByRole('checkbox').check();
  await expect(panel.getByText('2 devices selected')).toBeVisible();
  await panel.getByRole('button', { name: /^Name: / }).click();
  await page.getByRole('dialog').getByRole('textbox').fill('Spare part');
  await page.getByRole('button', { name: 'Apply' }).click();
  // Both ticked rows carry the new name, and no third one does.
  await expect(page.getByRole('row').filter({ hasText: 'Spare part' })).toHaveCount(2);
});

test('whoever edits what a row says of its device is led to where that stands', async ({
  page,
}) => {
  await page.setViewportSize({ width: 2560, height: 900 });
  await page.goto('/#/inventory?tab=devices');
  await signIn(page, 'owner');
  await page
    .getByRole('gridcell', { name: /^Netgear/ })
    .first()
    .click();
  const panel = page.getByRole('complementary');
  // Nothing here scrolls the panel, so the line has to be wholly in sight by the click alone.
  await expect(panel.getByText('First seen')).toBeInViewport({ ratio: 1 });
});

test('by keyboard, a panel follows what its row offers, and leads back to it', async ({ page }) => {
  await page.goto('/#/inventory?tab=devices');
  await signIn(page, 'owner');
  const first = page.getByRole('rowheader', { name: /(\w\w:){5}/ }).first();
  // The address finds the row again later, when another one may be the first that is drawn.
  const [address = ''] = /(\w\w:){5}\w\w/.exec((await first.textContent()) ?? '') ?? [];
  const cell = page.getByRole('rowheader', { name: address });
  await cell.press('Enter');
  const close = page.getByRole('complementary').getByRole('button', { name: 'Close' });
  await expect(close).toBeVisible();
  // The panel is open, yet the first Tab belongs to the button within the cell. The second one
  // leads on into the panel.
  await cell.press('Tab');
  // Drawn only while its cell has the focus.
  await expect(page.getByRole('button', { name: 'Details', exact: true })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(close).toBeFocused();

  // The wheel turns whatever lies under the pointer, so the pointer goes to the table first. The
  // focus stays on "Close" meanwhile.
  await page.getByRole('grid').hover();
  await page.mouse.wheel(0, 3000);
  // The row is not merely out of sight but gone from the page, as the table drops rows that are
  // scrolled far away.
  await expect(cell).toHaveCount(0);
  // Closes the panel while its row does not exist. The table has to scroll back and draw the cell
  // before it can give it the focus.
  await page.keyboard.press('Enter');
  await expect(cell).toBeFocused();
  await expect(cell).toBeInViewport();
});

test('on a phone, Back closes the panel of a row and keeps the inventory', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/#/inventory');
  await signIn(page, 'owner');
  const panel = page.getByRole('complementary');
  // At the edge of the table, however many columns scroll beside them.
  await page
    .getByRole('button', { name: /^Actions for / })
    .first()
    .click();
  await panel.getByRole('link', { name: 'Security scan' }).click();
  // Its address stands before the site is open.
  await expect(page.getByRole('heading', { name: 'Security', level: 1 })).toBeVisible();
  // The first step leaves the site and finds the panel open, the second closes it and stays in the
  // inventory. An open panel thus has its own entry in the history.
  await page.goBack();
  await expect(panel.getByRole('link', { name: 'Security scan' })).toBeVisible();
  await page.goBack();
  await expect(panel).toBeHidden();
  await expect(page).toHaveURL(/\/inventory/);
});

test('whoever goes on in the table of devices meets what they aim at', async ({ page }) => {
  await page.goto('/#/inventory?tab=devices');
  await signIn(page, 'owner');
  const panel = page.getByRole('complementary');
  // Boxes in the cells of the body; one in a header is not counted, so index 0 is the first row.
  const ticks = page.getByRole('gridcell').getByRole('checkbox');
  // The left edge of the third box tells whether the table has shifted sideways.
  const placeOfNext = async () => (await ticks.nth(2).boundingBox())?.x;
  const address = page.getByText(/([\dA-F]{2}:){5}/).first();
  await address.hover({ position: { x: 60, y: 8 } });
  const place = await placeOfNext();

  await page.mouse.down();
  await address.hover({ position: { x: 130, y: 8 } });
  await page.mouse.up();
  // The drag has marked a part of the address. Its end may not count as a click on the row, which
  // would open the panel.
  expect(await page.evaluate(() => getSelection()?.toString())).toMatch(/\w+:/);
  await expect(panel).toBeHidden();
  await ticks.nth(1).check();
  await expect(panel.getByRole('heading', { name: '1 device selected' })).toBeVisible();
  // The panel has opened, and the box of the next row is still where it was, so whoever ticks on
  // does not miss it.
  expect(await placeOfNext()).toBe(place);
  await ticks.nth(1).uncheck();
  await expect(panel).toBeHidden();
  // What was ticked by mistake is taken back at once.
  await ticks.nth(1).dblclick();
  // The first click ticks and opens the panel, the second has to meet the same box and clear it. A
  // table that moved in between would let it miss.
  await expect(ticks.nth(1)).not.toBeChecked();

  // The panel pushes the name of the site to where the address was.
  const box = await address.boundingBox();
  // Aims 4 pixels inside the right end of the address. The second click may fall on the name of
  // the site that has slid there, and it must not open that site.
  await address.dblclick({ position: { x: (box?.width ?? 0) - 4, y: 8 } });
  await expect(panel.getByRole('heading', { name: 'Device details' })).toBeVisible();
  await expect(page).toHaveURL(/inventory/);
});

test.describe('on a tablet', () => {
  test.use({ hasTouch: true, isMobile: true, viewport: { width: 1180, height: 820 } });

  test('who swipes over the titles of a table leaves its columns as wide as they are', async ({
    page,
  }) => {
    await page.goto('/#/inventory?tab=devices');
    await signIn(page, 'owner');
    const title = page.getByRole('columnheader', { name: 'Status', exact: true });
    const box = await title.boundingBox();
    if (!box) throw new Error('The title is out of sight');
    // Playwright's own touchscreen can tap but not swipe, so the touches go through the DevTools
    // protocol, which ties this test to Chromium.
    const browser = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', by = 0) => {
      // Starts 8 pixels inside the right edge of the title and goes to the left as `by` grows.
      const finger = { x: box.x + box.width - 8 - by, y: box.y + 15 };
      // The end of a touch has to come with an empty list of points; start and move carry the one
      // finger.
      return browser.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: type === 'touchEnd' ? [] : [finger],
      });
    };
    await touch('touchStart');
    for (const by of [20, 40, 60, 80, 100]) await touch('touchMove', by);
    await touch('touchEnd');
    // How far the title has gone to the left. Without a box it gives 0, and the poll goes on.
    const moved = async () => box.x - ((await title.boundingBox())?.x ?? box.x);
    // The swipe has to scroll the table first; a width that stayed the same would say little if
    // nothing had happened at all.
    await expect.poll(moved).toBeGreaterThan(0);
    expect((await title.boundingBox())?.width).toBe(box.width);
  });
});

test('devices that are merged become one row', async ({ page }) => {
  await page.goto('/#/inventory?tab=devices');
  await signIn(page, 'owner');
  await page.getByPlaceholder('Search devices').fill('Upland Cinema');
  const rows = page.getByText(/^\d+ rows$/);
  await expect(page.getByRole('row').nth(2)).toContainText('Upland Cinema');
  // Read after the search shows in the third row, or it would count the whole inventory. Of "12
  // rows" the 12 is left.
  const count = Number.parseInt(await rows.innerText(), 10);
  for (const name of ['PoE Switch', 'Access Point']) {
    await page.getByRole('row').filter({ hasText: name }).first().getByRole('checkbox').check();
  }
  await page.getByRole('button', { name: 'Merge' }).click();
  const dialog = page.getByRole('dialog');
  // Chooses the device that remains. The row of the other one has to be gone afterwards.
  await dialog.getByText('PoE Switch').click();
  await dialog.getByRole('button', { name: 'Merge' }).click();
  await expect(page.getByText(`${count - 1} rows`)).toBeVisible();
  await expect(page.getByRole('row').filter({ hasText: 'PoE Switch' })).toHaveCount(1);
  await expect(page.getByRole('row').filter({ hasText: 'Access Point' })).toHaveCount(0);
});

test('a page that a browser translates, in one way or another, shows the same as one that it leaves alone', async ({
  page,
  context,
}) => {
  const violations = collectViolations(page);
  await page.goto('/#/inventory');
  await signIn(page, 'owner');
  await expect(statuses(page).first()).toBeVisible();
  // `page` and `inSafari` get translated, `plain` is left alone as the measure for both. The new
  // tabs share the sign-in of the context.
  const [plain, inSafari] = [await context.newPage(), await context.newPage()];
  for (const tab of [plain, inSafari]) {
    await tab.goto('/#/inventory');
    await expect(statuses(tab).first()).toBeVisible();
  }

  // Translated text stands between « and ». These marks and white space go out, so that "«300
  // rows»" and "300 rows" both become "300rows".
  const read = async (tab: Page) => (await tab.locator('body').innerText()).replace(/[«»\s]/g, '');
  // Takes the same step in the three tabs at once and then compares until both translated ones
  // read like the plain one. Each attempt reads the plain tab anew, as it may still be drawing.
  const inAll = async (act: (tab: Page) => Promise<unknown>) => {
    await Promise.all([page, inSafari, plain].map(act));
    await expect(async () => {
      const expected = await read(plain);
      expect(await read(page)).toBe(expected);
      expect(await read(inSafari)).toBe(expected);
    }).toPass();
  };
  const press = (name: string | RegExp) =>
    inAll((tab) => tab.getByRole('button', { name }).click());
  const sort = () =>
    inAll((tab) =>
      tab.getByRole('columnheader', { name: 'Status' }).getByRole('button').first().click(),
    );
  const tick = (row: number) =>
    inAll((tab) => tab.getByRole('gridcell').getByRole('checkbox').nth(row).click());

  await translatePage(page, 'element');
  await translatePage(inSafari, 'text');
  // The marks have to be there before a step is taken, or three untranslated pages would be
  // compared.
  for (const tab of [page, inSafari]) await expect(tab.getByText('«300 rows»')).toBeVisible();
  await press('Next page');
  await sort();
  // Between number and words the pattern takes any signs that are not letters or digits, so it
  // fits with the marks and without them.
  await press(/\d\W+Important offline/);
  await tick(0);
  await tick(1);
  for (const tab of [page, inSafari]) {
    // Puts the first text back while a sort and two ticks are in force. The steps after it undo
    // them, so the pages also have to redraw rightly from restored text.
    await showOriginal(tab);
    await expect(tab.getByText('«')).toHaveCount(0);
  }
  await tick(1);
  await tick(0);
  await sort();
  expect(violations).toEqual([]);
});
