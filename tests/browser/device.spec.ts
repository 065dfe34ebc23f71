/*
 * Browser tests for the device page: bringing an offline device back by its port, following a link
 * to another device, a script that does not load, a faulty number in a popup, and printing. Each
 * opens its page by address and then signs in as the owner. Only the first switches anything on
 * the site.
 */
import { expect } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

test('an offline device comes back once its port was switched off and on', async ({ page }) => {
  const violations = collectViolations(page);
  // Where nobody else looks: what is switched here stays switched for the other tests.
  await page.goto('/#/site/107004/devices');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: /^Offline/ }).click();
  const list = page.getByRole('list', { name: 'Devices' });
  const offline = list.getByRole('listitem').filter({ hasText: 'Camera 2' });
  await expect(offline).toContainText(/Offline \d+/);
  await expect(page).toHaveURL(/status=/);
  // The address carries the status filter by now, and going back has to return to exactly this
  // one.
  const address = page.url();
  await offline.getByRole('link').click();

  await expect(page.getByRole('heading', { name: 'Camera 2', level: 1 })).toBeVisible();
  const events = page.getByRole('list', { name: 'Last events' });
  await expect(events.locator('strong').first()).toContainText('Went offline');

  const power = page.getByRole('switch', { name: 'PoE Switch, Port 5' });
  await power.click();
  await page.getByRole('button', { name: 'Switch off' }).click();
  await expect(power).not.toBeChecked();
  await expect(page.getByText('has switched off its power')).toBeVisible();
  // Switching on takes effect with the one press, whereas switching off had to be confirmed.
  await power.click();
  await expect(power).toBeChecked();
  await expect(page.getByText(/^Online/).first()).toBeVisible();

  await page.goBack();
  await expect(page).toHaveURL(address);
  // The filter still stands after going back. With 0 devices offline, the camera that it showed
  // before must have dropped out of the list.
  await expect(page.getByRole('button', { name: 'Offline 0' })).toBeVisible();
  await expect(offline).toBeHidden();
  expect(violations).toEqual([]);
});

test('a link from one device to another takes the focus along and says where it has led', async ({
  page,
}) => {
  await page.goto('/#/site/107001/device/20002');
  await signIn(page, 'owner');
  const title = page.getByRole('status').filter({ hasText: 'Device details' });
  // Counted before the link and again after it, so a title left over from the first device would
  // fail as a second match.
  await expect(title).toHaveCount(1);
  // Pressing a key puts the focus on the link first, and that link disappears with its page. The
  // focus must then be on the main area instead of being lost.
  await page.getByRole('link', { name: /^Core Switch/ }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Core Switch', level: 1 })).toBeVisible();
  await expect(page.getByRole('main')).toBeFocused();
  await expect(title).toHaveCount(1);
});

test('a press whose script can not be fetched is not ignored', async ({ page }) => {
  // Set before the page opens and limited to one script, so the page itself loads and just the
  // action behind the button lacks its code.
  await page.route('**/changeImportance*.js', (route) => route.abort());
  await page.goto('/#/site/107002/device/40003');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'Important', exact: true }).click();
  // The failed press has to end in a dialog that offers another try.
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Load again' })).toBeVisible();
});

test('a field of a popup says what is wrong with it once people press elsewhere', async ({
  page,
}) => {
  await page.goto('/#/site/107002/device/40003');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'More actions' }).click();
  await page.getByRole('button', { name: /^Counts as offline after/ }).click();
  const hours = page.getByLabel('Hours');
  await page.getByLabel('May be silent for longer').check();
  // "2,5" is no whole number, yet filling it in does not leave the field. The press on Minutes
  // does, and the message is expected after that.
  await hours.fill('2,5');
  await page.getByLabel('Minutes').click();
  const problem = page.getByText('Enter a whole number');
  await expect(problem).toBeVisible();
  // Emptying the field has to take the message away at once, without leaving the field again.
  await hours.fill('');
  await expect(problem).toBeHidden();
});

test('a device is printed as a whole, not only what fits into the window', async ({ page }) => {
  await page.goto('/#/site/107001/device/20002');
  await signIn(page, 'owner');
  // This button serves as the mark for the end of the page.
  const end = page.getByRole('button', { name: 'See it in ConnectWise PSA' });
  await expect(end).toBeVisible();
  await page.emulateMedia({ media: 'print' });
  // The button is on paper if its lower edge lies above that of the body: 1800 fits into a body
  // that ends at 2400, but not into one that ends at 720.
  const isOnPaper = () =>
    end.evaluate(
      (button) =>
        button.getBoundingClientRect().bottom < document.body.getBoundingClientRect().bottom,
    );
  await expect.poll(isOnPaper).toBe(true);
});
