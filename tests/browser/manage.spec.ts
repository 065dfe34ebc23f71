import { expect, type Page } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

const tick = (page: Page, name: string) =>
  page.getByRole('checkbox', { name, exact: true }).check();
const row = (page: Page, name: string) =>
  page.getByRole('listitem').filter({ has: page.getByRole('checkbox', { name, exact: true }) });

test('three devices move; the one that a colleague has just deleted is named and stays as it was', async ({
  browser,
}) => {
  const [one, colleague] = await Promise.all(
    [1, 2].map(async () => {
      // Wide enough for the location beside the column of the selection.
      const context = await browser.newContext({ viewport: { width: 1900, height: 1000 } });
      const page = await context.newPage();
      await page.goto('/#/manage?search=fairview%20cinema');
      await signIn(page, 'manage');
      return page;
    }),
  );
  if (!one || !colleague) throw new Error('There are no two windows');
  const violations = collectViolations(one);
  for (const name of ['File Server', 'Info Screen', 'Info Screen 2']) await tick(one, name);

  await tick(colleague, 'Info Screen 2');
  await colleague.getByRole('button', { name: 'Delete' }).click();
  await colleague.getByRole('button', { name: 'Yes, delete 1 device' }).click();
  await expect(row(colleague, 'Info Screen 2')).toBeHidden();

  await one.getByRole('button', { name: 'Location: Several values' }).click();
  await one.getByRole('textbox', { name: 'Location' }).fill('Foyer');
  await one.getByRole('button', { name: 'Apply' }).click();
  const outcome = one.getByRole('alert', { name: '2 devices changed, 1 refused' });
  await expect(outcome.getByRole('listitem')).toHaveText([
    'Info Screen 2Fairview CinemaIt is no longer there',
  ]);
  await expect(row(one, 'File Server')).toContainText('Foyer, Ground Floor');
  await expect(row(one, 'Info Screen')).toContainText('Foyer, Ground Floor');
  await expect(row(one, 'Info Screen 2')).toContainText('Entrance, Ground Floor');
  await expect(one.getByRole('checkbox', { name: 'Info Screen 2' })).toBeChecked();
  await outcome.getByRole('button', { name: 'OK, got it' }).click();
  await expect(outcome).toBeHidden();

  // Another search shows the same as the service has it.
  await one.getByRole('searchbox').fill('foyer');
  await expect(one.getByRole('checkbox', { name: 'File Server' })).toBeVisible();
  await expect(row(one, 'Info Screen 2')).toBeHidden();
  expect(violations).toEqual([]);
});
