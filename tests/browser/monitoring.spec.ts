import { expect, type Locator, type Page } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();
const tableOf = (page: Page, name: string) => page.getByRole('region', { name, exact: true });

async function rename(page: Page, name: string) {
  await page.getByRole('button', { name: /^Menu of/ }).click();
  await press(page, 'Rename');
  await page.getByRole('textbox', { name: 'New name' }).fill(name);
  await press(page, 'Save');
  await expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
}

async function choose(page: Page, table: string, what: string): Promise<void> {
  await tableOf(page, table).hover();
  await press(page, `Menu of “${table}”`);
  await press(page, what);
}

test('dashboards are moved by their grip, also with the keyboard', async ({ page }) => {
  await page.goto('/#/monitoring');
  await signIn(page, 'owner');
  const entry = (name: string) =>
    page.getByRole('navigation', { name: 'Dashboards' }).getByRole('button', { name, exact: true });
  const heightOf = async (name: string) => (await entry(name).boundingBox())?.y ?? 0;
  const isFirst = async () => (await heightOf('Wireless')) < (await heightOf('Uplinks'));
  const grip = page.getByRole('button', { name: 'Move “Wireless”' });
  const stored = () => page.waitForResponse('**/dashboard/3/order');
  await entry('Wireless').hover();
  let answer = stored();
  await grip.hover();
  await page.mouse.down();
  await entry('Uplinks').hover({ force: true });
  await page.mouse.up();
  await answer;
  await expect.poll(isFirst).toBe(true);

  answer = stored();
  await grip.focus();
  await page.keyboard.press('Space');
  await expect(grip).toHaveAttribute('aria-pressed', 'true');
  const told = page.getByRole('status').filter({ hasText: 'Wireless' });
  await expect(told).toHaveText('“Wireless” at place 2 of 3');
  // It listens to further keys one turn after it shows so.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve)));
  const place = await heightOf('Uplinks');
  await page.keyboard.press('ArrowDown');
  await expect.poll(() => heightOf('Uplinks')).toBeLessThan(place);
  await expect(told).toHaveText('“Wireless” at place 3 of 3');
  await page.keyboard.press('Space');
  await answer;
  await expect.poll(isFirst).toBe(false);
});

test('a wall of tables is arranged, goes into a window of its own and comes back', async ({
  page,
  context,
}) => {
  const violations = collectViolations(page);
  await page.goto('/#/monitoring');
  await signIn(page, 'owner');
  await press(page, 'Uplinks');
  const lines = tableOf(page, 'Internet lines');
  const ports = tableOf(page, 'Uplink ports');
  await expect(lines.getByRole('link', { name: 'Harbour Clinic' })).toBeVisible();
  await expect(
    lines.getByText(/sites with monitoring dashboards \| Last update less than 1 minute ago/),
  ).toBeVisible();

  // A tile moves by its heading, and stays there after a reload.
  const isAbove = async () =>
    ((await ports.boundingBox())?.y ?? 0) < ((await lines.boundingBox())?.y ?? 0);
  await ports.getByRole('heading').hover();
  await page.mouse.down();
  await lines.getByRole('heading').hover({ force: true });
  await page.mouse.move(600, 90, { steps: 5 });
  await page.mouse.up();
  await expect.poll(isAbove).toBe(true);
  await page.reload();
  await expect(ports.getByRole('rowheader', { name: 'Main Gateway' }).first()).toBeVisible();
  expect(await isAbove()).toBe(true);

  await lines.hover();
  await press(page, 'Menu of “Internet lines”');
  const opened = context.waitForEvent('page');
  await press(page, 'Open in a window of its own');
  const own = await opened;
  // A link would lead the main window elsewhere, unseen.
  await expect(own.getByText('Harbour Clinic', { exact: true })).toBeVisible();
  await expect(own.getByRole('link', { name: 'Harbour Clinic' })).toBeHidden();
  // The keyboard goes on beside the table that has left.
  await expect(page.locator('main :focus')).toHaveCount(1);
  // It outlives a main window that gets narrow, and the screen that it came from.
  const size = page.viewportSize() ?? { width: 1280, height: 720 };
  await page.setViewportSize({ width: 500, height: 700 });
  await expect(page.getByRole('link', { name: 'Inventory' })).toBeHidden();
  await page.setViewportSize(size);
  await page.getByRole('link', { name: 'Inventory' }).click();
  await expect(page.getByRole('heading', { name: 'Inventory' })).toBeVisible();
  await rename(own, 'Lines');

  await page.getByRole('link', { name: 'Monitoring' }).click();
  await expect(page.getByText('“Lines” is open in its own window')).toBeVisible();
  await press(page, 'Bring it back');
  await expect(tableOf(page, 'Lines').getByRole('link', { name: 'Harbour Clinic' })).toBeVisible();

  // It goes there again, and a value has its chart there, too.
  const openedAgain = context.waitForEvent('page');
  await choose(page, 'Uplink ports', 'Open in a window of its own');
  await (await openedAgain).close();
  const openedOnceMore = context.waitForEvent('page');
  await choose(page, 'Uplink ports', 'Open in a window of its own');
  const third = await openedOnceMore;
  // Its columns share the room of that window, beside its scrollbar.
  await third.setViewportSize({ width: 1500, height: 800 });
  const ends = () =>
    third.locator('.tvx-table-area').evaluate((area) => {
      const titles = [...area.querySelectorAll('[role="columnheader"]')];
      const end = titles.at(-1)?.getBoundingClientRect().right ?? 0;
      return {
        table: area.getBoundingClientRect().width,
        beyond: Math.round(end) - area.clientWidth,
      };
    });
  await expect.poll(ends).toEqual({ table: 1500, beyond: 0 });
  const traffic = third.getByRole('gridcell', { name: /Mb\/s/ }).first();
  await traffic.hover();
  await traffic.getByRole('button', { name: 'History' }).click();
  await expect(third.locator('.tvx-plot canvas')).toBeVisible();
  await third.keyboard.press('Escape');
  // What is typed there stays when the main window goes back.
  await press(third, /^Menu of/);
  await press(third, 'Rename');
  const name = third.getByRole('textbox', { name: 'New name' });
  await name.fill('Ports');
  await page.getByRole('link', { name: 'Inventory' }).click();
  await expect(page.getByRole('heading', { name: 'Inventory' })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('“Uplink ports” is open in its own window')).toBeVisible();
  await expect(name).toHaveValue('Ports');
  await third.keyboard.press('Escape');
  // What comes later makes the choice of channels wider than the room beside its button.
  await third.setViewportSize({ width: 720, height: 480 });
  await traffic.hover();
  await traffic.getByRole('button', { name: 'Alerts' }).click();
  await expect(third.getByRole('button', { name: 'Add channels' })).toBeInViewport({ ratio: 1 });
  expect(violations).toEqual([]);
});

test('a table is made of a card of the catalogue, names the sites that refuse, and is there after a reload', async ({
  page,
}) => {
  const violations = collectViolations(page);
  await page.goto('/#/monitoring');
  await signIn(page, 'owner');
  await press(page, 'Wireless');
  await page.getByRole('searchbox').fill('temperature');
  await page.getByRole('button', { name: /^Environment/ }).click();
  await page.getByRole('checkbox', { name: 'Fan speed' }).uncheck();
  await press(page, 'Choose devices');
  await page.getByRole('radio', { name: /^Saved filter/ }).check();
  await page.getByRole('radio', { name: /^Important devices/ }).check();
  await press(page, 'Next');

  // The way back keeps what was chosen.
  await press(page, 'Back');
  await expect(page.getByRole('radio', { name: /^Important devices/ })).toBeChecked();
  await press(page, 'Next');
  await page.getByRole('textbox', { name: /^Name/ }).fill('Cold aisle');
  await press(page, 'Create table');

  await expect(page.getByRole('alertdialog').getByText('Kestrel Hotel')).toBeVisible();
  // One for each reason, the latest on top.
  for (const others of [1, 0]) {
    await page.getByRole('button', { name: 'OK, got it' }).last().click();
    await expect(page.getByRole('alertdialog')).toHaveCount(others);
  }
  const table = tableOf(page, 'Cold aisle');
  await expect(table.getByRole('rowheader', { name: 'Main Gateway' }).first()).toBeVisible();
  await page.reload();
  await expect(table.getByRole('rowheader', { name: 'Main Gateway' }).first()).toBeVisible();
  await expect(table.getByRole('columnheader', { name: /^Temperature/ })).toBeVisible();
  await expect(table.getByRole('columnheader', { name: /^Fan speed/ })).toBeHidden();
  expect(violations).toEqual([]);
});

test('a table gets other columns, whose cells open what is behind them', async ({ page }) => {
  await page.goto('/#/monitoring');
  await signIn(page, 'owner');
  await press(page, 'Uplinks');
  const lines = tableOf(page, 'Internet lines');
  await choose(page, 'Internet lines', 'Choose columns');
  await page.getByRole('checkbox', { name: 'DHCP requests' }).click();
  await page.getByRole('checkbox', { name: 'Loss at rest' }).click();
  await press(page, /^Show \d+ columns/);
  await expect(lines.getByRole('columnheader', { name: /DHCP requests/ })).toBeVisible();
  await expect(lines.getByRole('columnheader', { name: /Loss at rest/ })).toHaveCount(0);

  const openDetails = async (value: RegExp) => {
    // The buttons of a cell come with the pointer, and change how it is called.
    const cell = lines.getByRole('gridcell').filter({ hasText: value }).first();
    await cell.hover();
    await cell.getByRole('button', { name: 'Details' }).click();
  };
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

test('the form of an alert opens where it has room, though it comes late', async ({ page }) => {
  await page.goto('/#/monitoring');
  await signIn(page, 'owner');
  await press(page, 'Uplinks');
  const traffic = tableOf(page, 'Uplink ports').getByRole('gridcell', { name: /Mb\/s/ }).first();
  await traffic.hover();
  await traffic.getByRole('button', { name: 'Alerts' }).click();
  await expect(page.getByRole('button', { name: 'Save' })).toBeInViewport({ ratio: 1 });
});

test('a renamed column has its new name, and its menu goes with pointer and focus', async ({
  page,
}) => {
  await page.goto('/#/monitoring');
  await signIn(page, 'owner');
  const table = tableOf(page, 'Network performance');
  await table.getByRole('columnheader', { name: 'Delay' }).hover();
  await press(page, 'Edit the column Delay');
  await press(page, 'Rename column');
  await page.getByRole('textbox', { name: /^Column name/ }).fill('Slowness');
  await press(page, 'Done');
  const menu = table.getByRole('button', { name: 'Edit the column Slowness' });
  await expect(menu).toBeFocused();
  await table.getByRole('heading').click();
  await expect(menu).toHaveCount(0);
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
  await press(page, 'Choose rows of ifInErrors');
  await press(page, 'Add 1 | ifInErrors');
  const rows = page.getByRole('dialog', { name: 'ifInErrors', exact: true });
  await expect(rows.getByText('Added')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(rows).toBeHidden();

  // What no device takes is told, and can be put right.
  await press(page, 'A value by its OID');
  const form = page.getByRole('dialog', { name: 'A value by its OID' });
  await form.getByLabel(/^Name/).fill('Its name');
  await form.getByLabel(/^Description/).fill('As people know it');
  await form.getByLabel(/^OID/).fill('1.3.6.1.2.1.1.5');
  await form.getByText('A text').click();
  await form.getByRole('button', { name: 'Add' }).click();
  const refusal = page.getByText('Not all devices are watched for “Its name”');
  await expect(refusal).toHaveCount(1);
  await form.getByLabel(/^OID/).fill('1.3.6.1.2.1.1.5.0');
  await form.getByRole('button', { name: 'Add' }).click();
  await expect(form).toBeHidden();
  await expect(refusal).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('checkbox', { name: 'Its name' })).toBeChecked();
  await expect(page.getByRole('checkbox', { name: '1 | ifInErrors' })).toBeChecked();
  await press(page, 'Next');
  await press(page, 'Create table');
  await expect(page.getByRole('columnheader', { name: /1 \| ifInErrors/ })).toBeVisible();
});

test.describe('on a tablet', () => {
  test.use({ hasTouch: true, isMobile: true, viewport: { width: 1180, height: 820 } });

  test('a finger scrolls from the heading of a table, and moves the table by its icon', async ({
    page,
  }) => {
    await page.goto('/#/monitoring');
    await signIn(page, 'owner');
    await press(page, 'Uplinks');
    const ports = tableOf(page, 'Uplink ports');
    const lines = tableOf(page, 'Internet lines');
    await expect(ports.getByRole('gridcell').first()).toBeVisible();
    const topOf = async (table: Locator) => (await table.boundingBox())?.y ?? 0;
    const browser = await page.context().newCDPSession(page);
    async function swipeUp(from: Locator, by: number) {
      // Only once it stands still.
      await from.click({ trial: true });
      const { x, y } = (await from.boundingBox()) ?? { x: 0, y: 0 };
      const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', moved = 0) =>
        browser.send('Input.dispatchTouchEvent', {
          type,
          touchPoints: type === 'touchEnd' ? [] : [{ x: x + 10, y: y + 10 - moved }],
        });
      await touch('touchStart');
      for (const part of [0.25, 0.5, 0.75, 1]) await touch('touchMove', by * part);
      await touch('touchEnd');
    }

    const isAbove = async () => (await topOf(ports)) < (await topOf(lines));
    // A busy machine may miss a swipe, and people swipe again.
    await expect(async () => {
      await swipeUp(ports.locator('.tvx-widget__icon'), 400);
      await expect.poll(isAbove, { timeout: 3000 }).toBe(true);
    }).toPass();

    const before = await topOf(lines);
    await swipeUp(lines.getByRole('heading'), 400);
    await expect.poll(() => topOf(lines)).toBeLessThan(before);
    expect(await isAbove()).toBe(true);
  });
});
