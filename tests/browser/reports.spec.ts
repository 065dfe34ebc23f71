/*
 * Plans a monthly report for a site: a recipient is added, the devices are narrowed to printers,
 * and the report is turned on. A reload then shows whether recipient-independent settings, the
 * filter and the switch, were really stored. Much of it is done by keyboard, so the focus has to
 * be in the right place after each step.
 */
import { expect } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

test('the monthly report is planned: to whom, about which devices, and it stays so', async ({
  page,
}) => {
  const violations = collectViolations(page);
  await page.goto('/#/site/107002');
  await signIn(page, 'owner');
  await page.getByRole('link', { name: 'Reports' }).click();
  await page.getByRole('button', { name: 'Every month' }).click();

  await page.getByRole('button', { name: 'Add recipient' }).click();
  await page.getByLabel('Email').fill('office@alder.test');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('checkbox', { name: 'office@alder.test' })).toBeChecked();
  await page.getByRole('button', { name: 'Filter' }).last().click();
  await page.getByRole('button', { name: /^Type/ }).click();
  await page.getByPlaceholder('Search').fill('printer');
  // The keys lead through what is listed, so the search must have left out all others.
  await expect(page.getByRole('radio', { name: /^(?!.*Printer)/ })).toHaveCount(0);
  // No radio without “Printer” in its name is left by now, so one step down and Enter can't choose
  // another type.
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  // The list of types leaves its own for a moment.
  const done = page.getByRole('button', { name: 'Done' });
  // Two buttons of this name exist while the list closes, and Playwright refuses to click when a
  // locator fits both.
  await expect(done).toHaveCount(1);
  await done.click();
  await expect(page.getByText('Type: Printer')).toBeVisible();
  // The name of the switch changes with its state, so “off” finds it only before and “on” only
  // after.
  await page.getByRole('switch', { name: 'Monthly report is off' }).click();
  await page.getByRole('button', { name: 'Turn on' }).click();
  await expect(page.getByRole('switch', { name: 'Monthly report is on' })).toBeChecked();

  await page.reload();
  await expect(page.getByRole('switch', { name: 'Monthly report is on' })).toBeChecked();
  await expect(page.getByText('Type: Printer')).toBeVisible();
  expect(violations).toEqual([]);
});
