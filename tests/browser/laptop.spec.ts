import { expect, type Page } from '@playwright/test';
import { signIn } from './signIn';
import { test } from './test';

/** What can be scrolled sideways. A table may. */
const scrollsSideways = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('*')]
      .filter(
        (element) =>
          (element === document.documentElement ||
            /auto|scroll/.test(getComputedStyle(element).overflowX)) &&
          element.scrollWidth > element.clientWidth &&
          !element.matches('.tvx-table-area'),
      )
      .map((element) => element.className),
  );

const site = 'site/107001';
/** Each with a button that comes with its content, and those that open a list over it. */
const screens: [path: string, content: string, ...lists: string[]][] = [
  ['sites', 'Sort by'],
  ['manage', 'Group by', 'Group by'],
  ['monitoring', 'Menu of “Switches”'],
  ['inventory?tab=organizations', 'Next page'],
  ['inventory?tab=sites', 'Next page'],
  ['inventory?tab=devices', 'Next page', 'Saved filters'],
  ['alerts', 'Edit Site down'],
  ['integrations', 'Autotask'],
  ['account', 'Logout'],
  [`${site}/devices`, 'Delay', 'Group by'],
  [`${site}/alerts`, 'Choose alerts'],
  [`${site}/reports`, 'Sorted by', 'Sorted by'],
  [`${site}/settings`, 'Change: Time zone', 'Address'],
  [`${site}/device/20002`, '1 Week', 'Edit name and details', 'Type'],
];

test('on a low laptop, nothing but tables is scrolled sideways', async ({ page }) => {
  await page.setViewportSize({ width: 1366, height: 650 });
  await page.goto('/');
  await signIn(page, 'owner');
  for (const [path, content, ...lists] of screens) {
    await test.step(path, async () => {
      await page.goto(`/#/${path}`);
      await expect(page.getByRole('button', { name: content }).first()).toBeVisible();
      expect(await scrollsSideways(page)).toEqual([]);
      const opened = page.locator(':popover-open, dialog').filter({ visible: true });
      for (const [before, list] of lists.entries()) {
        await page.getByRole('button', { name: list }).first().click();
        await expect(opened).toHaveCount(before + 1);
        expect(await scrollsSideways(page)).toEqual([]);
      }
      for (const _ of lists) await page.keyboard.press('Escape');
    });
  }
});
