/*
 * Starts one job from two buttons and expects the same text from both, then starts a job that
 * fails and expects its error on the page.
 */
import { expect } from '@playwright/test';
import { test } from '../test';

test('a job has the same result on a worker as on the page', async ({ page }) => {
  await page.goto('#Services: heavy work');
  for (const place of ['On this page', 'On a worker']) {
    await page.getByRole('button', { name: place }).click();
    await expect(page.getByText('{"primes":1270607}')).toBeVisible();
    // The next job starts only after the button can be pressed again.
    await expect(page.getByRole('button', { name: place })).toBeEnabled();
  }
  await page.getByRole('button', { name: 'A job that fails' }).click();
  await expect(page.getByText(/TypeError/)).toBeVisible();
});
