import { expect } from '@playwright/test';
import { signIn } from './signIn';
import { test } from './test';

test('the menu makes room: words on a large screen, icons on a small one, a button on a phone', async ({
  page,
}) => {
  const menu = page.getByRole('navigation', { name: 'Menu' });
  await page.goto('/');
  await signIn(page, 'owner');
  await expect(menu).toContainText('Maria Brandt');
  const width = async () => (await menu.boundingBox())?.width ?? 0;
  await expect.poll(width).toBeGreaterThan(200);
  await page.setViewportSize({ width: 1100, height: 800 });
  await expect.poll(width).toBeLessThan(80);

  await page.setViewportSize({ width: 390, height: 844 });
  await expect(menu).toBeHidden();
  const button = page.getByRole('button', { name: 'Menu' });
  await button.click();
  await expect(menu.getByRole('link', { name: 'Sites' })).toHaveAttribute('aria-current', 'page');
  await page.keyboard.press('Escape');
  await expect(menu).toBeHidden();
  await expect(button).toBeFocused();

  await button.click();
  await expect(menu).toBeVisible();
  await page.mouse.click(380, 400);
  await expect(menu).toBeHidden();

  await button.click();
  await menu.getByRole('button', { name: 'Sign out' }).click();
  await expect(page.getByText('300 sites')).toHaveCount(0);
  await expect(menu).toBeHidden();
});
