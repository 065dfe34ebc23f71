/*
 * Goes from the D-Tools integration to a site, imports a project there after one wrong key, and
 * then counts the steps back. The order of visits matters, because the last checks expect exactly
 * these addresses in the history.
 */
import { expect } from '@playwright/test';
import { signIn } from './signIn';
import { test } from './test';

test('after an import the way back leads past the project to the site', async ({ page }) => {
  await page.goto('/#/integrations/d-tools');
  await signIn(page, 'owner');
  const setting = page.getByRole('radio', { name: /^On/ });
  await setting.click();
  await expect(setting).toBeChecked();
  await page.goto('/#/site/107021');
  await page.getByRole('link', { name: /D-Tools/ }).click();
  // Typed, it waits for the person; and the message leaves a step of its own in the browser's history.
  await page.getByLabel(/API key/).pressSequentially('wrong');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByLabel(/API key/).fill('sample');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Choose' }).first().click();
  await page.getByLabel(/^Rack switch/).click();
  await page.getByRole('radio').nth(1).click();
  // Pressed twice in quick succession, as impatient people do; even so a single step back must
  // lead to the site.
  await page.getByRole('button', { name: 'Import for 1 device' }).dblclick();
  await expect(page.getByRole('heading', { name: /^Which project is/ })).toBeVisible();
  await page.goBack();
  // The `$` rules out any address below the site, such as that of the project.
  await expect(page).toHaveURL(/site\/107021$/);
  await page.goBack();
  await expect(page).toHaveURL(/integrations\/d-tools$/);
});
