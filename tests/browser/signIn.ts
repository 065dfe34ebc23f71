/*
 * Fills in the sign-in form and submits it; callers wait for the outcome themselves.
 */
import type { Page } from '@playwright/test';

export async function signIn(page: Page, account: string, password = 'sample') {
  await page.getByLabel('E-mail').fill(`${account}@sample.test`);
  await page.getByLabel('Password').fill(password);
  await page.getByRole('button', { name: 'Sign in' }).click();
}
