/*
 * Checks what lies over the gallery page: lists, modals, popups and content in a window of its
 * own. The tests stack such layers and take them off step by step, and after a step they look both
 * at what is gone and at what has to remain. Two rules run through them: Escape, a press outside
 * or the Tab key closes the topmost layer alone, and the focus goes back to what opened it.
 * Visible lists share one test id, so counting its matches tells how many are open.
 */
import { expect, type Page } from '@playwright/test';
import { collectViolations } from '../collectViolations';
import { test } from '../test';

test.beforeEach(({ page }) => {
  // Set before a test navigates, so that errors while the page loads fail it as well.
  page.on('pageerror', (error) => {
    throw error;
  });
});

/**
 * A name given as a string also matches as a part of a longer one and in any case of letters.
 * Several buttons can fit, and first() takes the one that comes first in the document.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();

test('a popup over a modal over a list closes from the top, and the focus goes back each time', async ({
  page,
}) => {
  await page.goto('#Modal');
  await button(page, 'More').click();
  const list = page.getByTestId('dropdownButton-visible');
  await list.getByRole('button', { name: 'Merge devices' }).click();
  const modal = page.getByRole('dialog', { name: 'Merge devices' });
  // With changes to lose, this does not close the modal but puts a question over it.
  await modal.getByRole('button', { name: 'Cancel' }).click();
  const popup = page.getByRole('dialog', { name: 'Leave without merging?' });
  await expect(popup).toBeFocused();

  await page.keyboard.press('Escape');
  await expect(popup).toHaveCount(0);
  // The modal is still there and has the focus again on the button that raised the question, so
  // the next Escape is meant for the modal.
  await expect(modal.getByRole('button', { name: 'Cancel' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(modal).toHaveCount(0);
  await expect(list.getByRole('button', { name: 'Merge devices' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(list).toHaveCount(0);
  await expect(button(page, 'More')).toBeFocused();
});

test('a press beside a list in a modal closes the list alone, and the next one the modal', async ({
  page,
}) => {
  await page.goto('#Modal');
  await button(page, 'Merge devices').click();
  const modal = page.getByRole('dialog', { name: 'Merge devices' });
  await modal.getByRole('button', { name: 'Only these' }).click();
  const list = page.getByTestId('dropdownButton-visible');
  await list.getByLabel('Switches').check();

  // A place near the upper left corner, outside the list and the modal alike. The same press works
  // twice, each time on the layer that is on top by then.
  await page.mouse.click(5, 5);
  await expect(list).toHaveCount(0);
  await expect(modal).toBeVisible();
  await page.mouse.click(5, 5);
  await expect(modal).toHaveCount(0);
});

test('the Tab key leads through an open list and on to what follows its button, and closes it', async ({
  page,
}) => {
  await page.goto('#Layers and boxes');
  await button(page, 'Filter by status').press('Enter');
  for (const name of ['Online', 'Offline', 'Not monitored']) {
    await page.keyboard.press('Tab');
    await expect(page.getByTestId('dropdownButton-visible').getByLabel(name)).toBeFocused();
  }
  await page.keyboard.press('Tab');
  // Behind the last entry the focus goes to the button after "Filter by status", as if the list
  // stood between the two in the page.
  await expect(button(page, 'Save a backup')).toBeFocused();
  await expect(page.getByTestId('dropdownButton-visible')).toHaveCount(0);
});

test('back on its button the focus leaves a list open, and beyond it closes that list alone', async ({
  page,
}) => {
  await page.goto('#Modal');
  await button(page, 'More').press('Enter');
  const lists = page.getByTestId('dropdownButton-visible');
  await lists.getByRole('button', { name: 'Merge devices' }).press('Enter');
  const modal = page.getByRole('dialog', { name: 'Merge devices' });
  await modal.getByRole('button', { name: 'Only these' }).press('Enter');
  // One list belongs to "More" below the modal, the other to "Only these" inside it.
  await expect(lists).toHaveCount(2);

  await page.keyboard.press('Shift+Tab');
  await expect(modal.getByRole('button', { name: 'Only these' })).toBeFocused();
  await expect(lists).toHaveCount(2);
  await page.keyboard.press('Shift+Tab');
  // The list inside the modal is gone, and the one below the modal has to stay although the focus
  // is not in it.
  await expect(lists).toHaveCount(1);
  await expect(modal).toBeVisible();
});

test('the keyboard cannot leave a popup for the page below, and Enter leaves Cancel alone', async ({
  page,
}) => {
  await page.goto('#Popup');
  await button(page, 'Delete a site').click();
  const popup = page.getByRole('dialog', { name: 'Delete Riverside Office?' });
  for (const name of ['Cancel', 'Delete']) {
    await page.keyboard.press('Tab');
    await expect(popup.getByRole('button', { name })).toBeFocused();
  }
  // Two more presses go beyond the last button of the popup. Wherever the focus lands then, it may
  // not be inside the gallery.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(page.locator('#gallery :focus')).toHaveCount(0);

  await popup.getByRole('button', { name: 'Cancel' }).focus();
  await page.keyboard.press('Enter');
  await expect(popup).toHaveCount(0);
  await expect(button(page, 'Delete a site')).toBeFocused();
});

test('content moves into a window of its own and back with its state, layers included', async ({
  page,
}) => {
  const violations = collectViolations(page);
  await page.goto('#Layers and boxes');
  await button(page, 'Pinged 0 times').click();
  // Both begin together, as the window could otherwise open before anyone waits for it.
  const [popOut] = await Promise.all([page.waitForEvent('popup'), button(page, 'Detach').click()]);
  // The new window is a page of its own and needs its own collector.
  const violationsThere = collectViolations(popOut);
  await expect(popOut).toHaveTitle('Harbour Hotel');
  // The count goes on from 1, so the content came along with its state and was not built anew from
  // 0.
  await button(popOut, 'Pinged 1 times').click();
  // The rounded corners show that the styles have reached the new window too.
  await expect(button(popOut, 'Pinged 2 times')).toHaveCSS('border-radius', '6px');
  // An icon without its picture takes no room.
  await expect(popOut.locator('.tvx-icon use').first()).toBeVisible();

  await button(popOut, 'Ask here').click();
  await expect(popOut.getByRole('alertdialog', { name: 'In this window' })).toBeVisible();
  await popOut.keyboard.press('Escape');
  await button(popOut, 'Fail here').click();
  await popOut.getByRole('dialog', { name: 'Something is not right' }).press('Enter');
  await expect(popOut.getByRole('dialog')).toHaveCount(0);
  await button(popOut, 'Columns').click();
  await expect(popOut.getByTestId('dropdownButton-visible')).toBeVisible();
  // Pressed in the new window, since its lists have to notice a press there and not in the page
  // they came from.
  await popOut.mouse.click(600, 400);
  await expect(popOut.getByTestId('dropdownButton-visible')).toHaveCount(0);

  // A part that is fetched later brings its styles along.
  const countStyles = () => popOut.evaluate(() => document.styleSheets.length);
  const before = await countStyles();
  await page.evaluate(() => {
    // Puts a copy of the first stylesheet's element into the head of the page, as a part fetched
    // later would do. The window has to take it over.
    const [first] = document.styleSheets;
    if (first?.ownerNode) document.head.append(first.ownerNode.cloneNode());
  });
  await expect.poll(countStyles).toBe(before + 1);

  await popOut.close();
  // Closing the window brings the content back with the count it reached there.
  await expect(button(page, 'Pinged 2 times')).toBeVisible();
  expect([...violations, ...violationsThere]).toEqual([]);
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true });

  test('a tap beside an open list closes it and presses nothing', async ({ page }) => {
    await page.goto('#Modal');
    await button(page, 'More').tap();
    const list = page.getByTestId('dropdownButton-visible');
    await expect(list).toBeVisible();
    // This tap is used up by closing the list. The same tap once more opens the modal, which shows
    // that the first one pressed nothing.
    await button(page, 'Merge devices').tap();
    await expect(list).toHaveCount(0);
    await button(page, 'Merge devices').tap();
    await expect(page.getByRole('dialog', { name: 'Merge devices' })).toBeVisible();
  });
});

test('a long list opens below its button where as much of it fits as it ever shows', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1440, height: 1000 });
  await page.goto('#Multi-select panel');
  const types = button(page, 'All types');
  await types.evaluate((element) => {
    // There is more room above.
    element.style.cssText = 'position: fixed; top: 510px';
    const long = new CSSStyleSheet();
    // Stretches the entries so far that two of them are already higher than the 490 pixels below
    // the button's upper edge.
    long.replaceSync('.tvx-anchored-layer label { min-height: 300px }');
    document.adoptedStyleSheets = [long];
  });
  await types.click();
  const list = page.getByTestId('dropdownButton-visible');
  // Measured at each call, because the list may change its place when its content changes.
  const top = async () => (await list.boundingBox())?.y;
  await expect(list.getByRole('searchbox')).toBeVisible();
  // The button's upper edge is at 510, so a greater value means that the list opened downwards.
  expect(await top()).toBeGreaterThan(510);
  await list.getByRole('searchbox').fill('sw');
  await expect(list.getByRole('checkbox')).toHaveCount(1);
  // With a single entry left the list has another height, and it still may not jump over the
  // button.
  expect(await top()).toBeGreaterThan(510);
});
