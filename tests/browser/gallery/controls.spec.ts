/*
 * Checks rules that hold across the controls of the gallery: enough contrast and no sideways
 * scrolling at a wide and a narrow width, a select that is worked by keys, groups of radio buttons
 * that stay apart, and layout attributes that beat a component's own style. For the contrast,
 * `faintTexts` is handed to the page, runs there and returns the texts that fail.
 */
import { expect } from '@playwright/test';
import { test } from '../test';
import { faintTexts } from './faintTexts';

for (const width of [1440, 390]) {
  test(`every text is readable on both grounds and nothing is cut at ${width} px`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height: 900 });
    // A text in the middle of a fade would be measured paler than it ends up.
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await page.goto('');
    await expect(page.getByRole('heading', { name: 'Button', exact: true })).toBeVisible();
    // The function travels as source text, so it may use nothing from outside its own body.
    expect(await page.evaluate(faintTexts)).toEqual([]);
    const { scrollWidth, clientWidth } = await page.evaluate(() => {
      const { scrollWidth, clientWidth } = document.documentElement;
      return { scrollWidth, clientWidth };
    });
    // Content that sticks out to the side makes the first number larger than the second.
    expect(scrollWidth).toBe(clientWidth);
  });
}

test('a select stays closed after the Enter key chose an option', async ({ page }) => {
  await page.goto('#Menus, selects');
  const select = page.getByRole('button', { name: /^Type:/ }).first();
  await select.press('Enter');
  await page.keyboard.type('gate');
  // Waits until the filter has left one option; the keys below could otherwise choose another.
  await expect(page.locator('.tvx-select__list').getByRole('radio')).toHaveCount(1);
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(select).toHaveAccessibleName('Type: Gateway');
  await expect(select).toBeFocused();
  // The search field belongs to the open list, so its absence shows that the same Enter did not
  // open the list again.
  await expect(page.getByRole('searchbox')).toHaveCount(0);
});

test('each group of a panel has a choice of its own, also under the same names', async ({
  page,
}) => {
  await page.goto('#Multi-select panel');
  const option = (group: string, name: string) =>
    page.getByRole('group', { name: group }).first().getByRole('radio', { name });
  await option('Then by', 'Status').check();
  // Radio buttons that share a name in one form exclude each other. If both groups had the same
  // name, the choice before would have cleared this one.
  await expect(option('Sort by', 'Name')).toBeChecked();
  await option('Sort by', 'Status').check();
  await expect(option('Then by', 'Status')).toBeChecked();
});

test('layout attributes win over the style of the component', async ({ page }) => {
  await page.goto('#Cards, loading');
  const card = page.locator('.tvx-card').first();
  await expect(card).toHaveCSS('padding', '16px');
  await expect(card).toHaveCSS('flex-direction', 'column');
});
