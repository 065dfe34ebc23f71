/*
 * Drives the monitoring screen as the owner, from choosing columns and values to the tables that
 * result. The first test swaps columns of a ready table, then follows the details behind single
 * cells; the second adds an SNMP value to devices while a new table is being made. Both find a
 * table as a region with its exact title and press buttons by their accessible name, so a renamed
 * title or button breaks the steps that depend on it.
 */
import { expect, type Page } from '@playwright/test';
import { signIn } from './signIn';
import { test } from './test';

/**
 * `exact` counts for strings only: Playwright ignores it when the name is a regular expression,
 * which has to bring its own anchors.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();
const tableOf = (page: Page, name: string) => page.getByRole('region', { name, exact: true });

/**
 * The table is hovered before its menu is pressed, as a person would do it. The button carries the
 * title in curly quotes, which keeps the menus of several tables apart.
 */
async function choose(page: Page, table: string, what: string): Promise<void> {
  await tableOf(page, table).hover();
  await press(page, `Menu of “${table}”`);
  await press(page, what);
}

test('a table gets other columns, whose cells open what is behind them', async ({ page }) => {
  await page.goto('/#/monitoring');
  await signIn(page, 'owner');
  await press(page, 'Uplinks');
  const lines = tableOf(page, 'Internet lines');
  await choose(page, 'Internet lines', 'Choose columns');
  // Both clicks only toggle. The two checks below hold because the first box starts empty and the
  // second starts ticked.
  await page.getByRole('checkbox', { name: 'DHCP requests' }).click();
  await page.getByRole('checkbox', { name: 'Loss at rest' }).click();
  await press(page, /^Show \d+ columns/);
  await expect(lines.getByRole('columnheader', { name: /DHCP requests/ })).toBeVisible();
  await expect(lines.getByRole('columnheader', { name: /Loss at rest/ })).toHaveCount(0);

  // The cell is found by its value before the pointer reaches it; filtering by text rather than by
  // name keeps the locator valid during the hover.
  const openDetails = async (value: RegExp) => {
    // The buttons of a cell come with the pointer, and change how it is called.
    const cell = lines.getByRole('gridcell').filter({ hasText: value }).first();
    await cell.hover();
    await cell.getByRole('button', { name: 'Details' }).click();
  };
  // The patterns fit a kind of value, not a fixed one: here something per hour, below a grade such
  // as “B” or “A+”.
  await openDetails(/\/h$/);
  const asking = tableOf(page, 'With an IP address');
  await asking.getByRole('button', { name: 'History' }).first().click();
  await expect(page.getByRole('dialog').getByText('1 month')).toBeVisible();
  await page.keyboard.press('Escape');
  await openDetails(/^[A-F]\+?$/);
  await expect(tableOf(page, 'Jitter').getByRole('listitem')).toHaveCount(3);
  await openDetails(/^Detected$/);
  await expect(page.getByText('Addresses that several devices use')).toBeVisible();
  await press(page, 'Close');

  await choose(page, 'Uplink ports', 'Fix issues');
  await press(page, 'Add the sensors');
  await expect(page.getByText(/the site’s collector can’t read such values/)).toBeVisible();
});

test('devices are watched for one more value on the way to a table of it', async ({ page }) => {
  await page.goto('/#/monitoring');
  await signIn(page, 'owner');
  await press(page, 'Wireless');
  await page.getByText('Values of your own').first().click();
  const dialog = page.getByRole('dialog');
  await dialog.getByPlaceholder(/Search/).fill('PoE Switch');
  await dialog.locator('label', { hasText: 'Harbour Clinic' }).first().click();
  await press(page, 'Next');
  await press(page, 'Add an SNMP value');
  await press(page, 'Columns of ifTable');
  await press(page, 'Choose of ifInErrors');
  await press(page, 'Add 1 | ifInErrors');
  // The title narrows the search to the popup of this one value, as another dialog is open as
  // well.
  const rows = page.getByRole('dialog', { name: 'ifInErrors', exact: true });
  await expect(rows.getByText('Added')).toBeVisible();
  // Adding leaves the popup open, so the keys lead back to the step with the checkboxes, where the
  // new value must already be ticked.
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('checkbox', { name: '1 | ifInErrors' })).toBeChecked();
  await press(page, 'Next');
  await press(page, 'Create table');
  // The bar is escaped: unescaped it would mean “or”, and a header with just one half of the name
  // would pass.
  await expect(page.getByRole('columnheader', { name: /1 \| ifInErrors/ })).toBeVisible();
});
