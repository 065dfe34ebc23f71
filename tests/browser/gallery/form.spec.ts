/*
 * Works the gallery's form twice: once with a slow press of the mouse on "Save changes", once with
 * keys alone. The first test is about a layout that shifts under the pointer, the second about the
 * order of the fields and the state while saving.
 */
import { expect } from '@playwright/test';
import { test } from '../test';

test('a press on "Save" counts, also when it makes a field above say what is wrong', async ({
  page,
}) => {
  await page.goto('#Form');
  const save = page.getByRole('button', { name: 'Save changes' });
  // Measured before anything is pressed, as a message above can push the button down later.
  const place = await save.boundingBox();
  await page.getByLabel('E-mail').focus();
  await page.mouse.move((place?.x ?? 0) + 20, (place?.y ?? 0) + 10);
  // Takes the focus from the field, whose message may then move the button away from under the
  // pointer. The release still has to count.
  await page.mouse.down();
  // The press lasts until the page is drawn anew.
  await page.evaluate(
    () => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))),
  );
  await page.mouse.up();
  await expect(page.getByText('Enter a complete address')).toBeVisible();
  await expect(page.getByLabel('E-mail')).toBeFocused();
});

test('a form is filled in and sent by keyboard alone', async ({ page }) => {
  await page.goto('#Form');
  await page.getByLabel('E-mail').fill('anna.keller@alder.example');
  await page.getByLabel('Time zone').focus();
  await page.keyboard.press('Enter');
  await page.keyboard.type('new york');
  await expect(page.locator('.tvx-select__list').getByRole('radio')).toHaveCount(1);
  await page.keyboard.press('Enter');
  await expect(page.getByText('Required Field')).toHaveCount(0);
  await expect(page.getByLabel('Time zone')).toContainText('America/New York');
  await page.keyboard.press('Tab');
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('radio', { name: '24 hours' })).toBeChecked();
  // Saving takes a second there, which must not be over before it was seen.
  await page.clock.install();
  // Time stands still from here on, so the saving cannot finish. The target lies a minute ahead
  // because this clock goes forward only.
  await page.clock.pauseAt(Date.now() + 60_000);
  // Enter on a radio button sends its form, so the button needs no focus of its own.
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: 'Save changes' })).toHaveAttribute(
    'aria-busy',
    'true',
  );
});
