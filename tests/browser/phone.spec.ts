/*
 * Checks what is particular to phones: notifications, the in-app browser, the status bar, and
 * narrow or very low screens. The native side is imitated by a `tarvexNative` object that is put
 * on the window before the application's own scripts run. The layout tests set the size of the
 * window first, then measure boxes or ask whether an element lies in view. Those measurements are
 * polled, since an element may have no box while its screen is loading.
 */
import { expect, type Locator } from '@playwright/test';
import { signIn } from './signIn';
import { test } from './test';

test('a tap on what a phone was told of leads to the device, and Back away from it', async ({
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  // An init script runs at each page load ahead of the page's scripts, so the application finds
  // the object from the start. `register` keeps the listener as `notifyPhone`, through which the
  // test sends its own notifications later.
  await page.addInitScript(() => {
    const push = {
      register: async (_options: object, listener: unknown) => {
        Object.assign(window, { notifyPhone: listener });
        return 'token-of-the-phone';
      },
    };
    Object.assign(window, { tarvexNative: { ready: Promise.resolve(), push } });
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Sign in' }).click();
  // Both waits are set up before the sign-in, so that neither the request nor the script can pass
  // unnoticed.
  const isRegistered = page.waitForRequest(/\/contact-channel$/);
  // It comes ahead: the network may be away when somebody taps a notification.
  const hasNotice = page.waitForResponse(/\/showNotice-[^/]+\.js$/);
  await signIn(page, 'owner');
  await hasNotice;
  expect((await isRegistered).postDataJSON()).toMatchObject({ application: 'tarvex' });

  await page.getByRole('button', { name: 'Menu' }).click();
  const custom = { agent_id: 107_001, device_id: 20_041 };
  // The tags are there on purpose: dialogs and buttons are searched below by the full message, so
  // the tags must appear as plain text.
  const messages = ['offline', 'online', 'slow', 'quick'].map(
    (state) => `Camera 5 <b>is ${state}</b>`,
  );
  // The function runs in the page, which can't see the test's variables; they are handed over as
  // the second argument. All four notifications arrive in one go.
  await page.evaluate(
    ({ messages, additionalData }) => {
      const { notifyPhone } = window as unknown as { notifyPhone(told: object): void };
      for (const message of messages) {
        notifyPhone({ title: 'Harbour Clinic', message, additionalData });
      }
    },
    { messages, additionalData: { custom } },
  );
  await page.getByRole('button', { name: messages[0] }).click();
  await expect(page.getByRole('heading', { name: 'Camera 5' })).toBeVisible();
  // The others wait to be read, in the order in which they came.
  for (const message of messages.slice(1)) {
    const notice = page.getByRole('dialog').filter({ hasText: message });
    await notice.getByRole('button', { name: 'OK' }).click();
  }
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // A single step back must leave the device for the sites, with no stop at a notification in
  // between.
  await page.goBack();
  await expect(page).toHaveURL(/#\/sites/);

  // An address that is entered over the menu shows its screen, too.
  await page.getByRole('button', { name: 'Menu' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goto('/#/account');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page).toHaveURL(/#\/account/);
});

test('whoever acts as another user on a phone stays in the application', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  // The imitated in-app browser opens a real window, so leaving the application would show up as a
  // second page in the context.
  await page.addInitScript(() => {
    const inAppBrowser = { open: (address: string) => window.open(address) };
    Object.assign(window, { tarvexNative: { ready: Promise.resolve(), inAppBrowser } });
  });
  await page.goto('/#/account');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'Choose' }).click();
  await page
    .getByRole('button', { name: /^WebApp: / })
    .first()
    .click();
  // The dialog is awaited first; the pages are counted once and without waiting, which too early
  // would prove nothing.
  await expect(page.getByRole('dialog', { name: 'Impersonate User' })).toBeVisible();
  expect(page.context().pages()).toHaveLength(1);
});

test('every screen begins below the status bar of a phone', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  const browser = await page.context().newCDPSession(page);
  // A desktop browser has no status bar, so an inset of 47 pixels is set through the DevTools
  // protocol, which needs Chromium. The check is made before and after the sign-in, as these are
  // different screens.
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 47 } });
  await page.goto('/#/account');
  const top = async (name: string) => (await page.getByText(name).first().boundingBox())?.y;
  await expect.poll(() => top('Tarvex Pro')).toBeGreaterThan(47);
  await signIn(page, 'owner');
  await expect.poll(() => top('Account')).toBeGreaterThan(47);
});

test('what scripts and ports tell of a device ends with the screen of a small phone', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto('/#/site/107001/device/20002?tab=interfaces');
  await signIn(page, 'owner');
  // Gives the right edge: x 200 and width 150 make 350, which fits into 360. Without a box the
  // result is infinite, so the poll goes on instead of passing too early.
  const end = async (shown: Locator) => {
    const box = await shown.boundingBox();
    return box ? box.x + box.width : Number.POSITIVE_INFINITY;
  };
  await expect
    .poll(() => end(page.getByRole('columnheader', { name: 'Out, Mb/s' })))
    .toBeLessThanOrEqual(360);
  await page.getByRole('tab', { name: 'Scripts' }).click();
  await expect
    .poll(() => end(page.getByRole('heading', { name: 'Automation and scripts' })))
    .toBeLessThanOrEqual(360);
});

test('the findings of a site have their title on a phone held sideways', async ({ page }) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await page.goto('/#/site/107001/security');
  await signIn(page, 'owner');
  const title = page.getByRole('heading', { name: 'Security', exact: true });
  // A title squeezed to almost no height would still be found by its role, hence the measurement.
  await expect.poll(async () => (await title.boundingBox())?.height).toBeGreaterThan(10);
});

test('the names of a table stay above its other columns while those scroll', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto('/#/inventory?tab=sites');
  await signIn(page, 'owner');
  const row = page.getByRole('row').filter({ hasText: 'Harbour Clinic' });
  // The column must be in full view at first; otherwise its absence after scrolling would say
  // nothing.
  await expect(row.getByText('Online')).toBeInViewport({ ratio: 1 });
  // The wheel acts on what lies under the pointer, so the pointer is brought over the table first.
  await row.hover();
  await page.mouse.wheel(600, 0);
  await expect(row.getByText('Online')).not.toBeInViewport();
  await expect(row.getByText('Harbour Clinic')).toBeInViewport({ ratio: 1 });
  // Nothing lies over its filter, which stands beside the title.
  await page.getByRole('button', { name: 'Site: All' }).click();
});

test('a popup has its field in sight above the keyboard of a phone held sideways', async ({
  page,
}) => {
  // The height of 180 is what the keyboard leaves of the screen. A ratio of 1 asks for the whole
  // field, not just an edge of it.
  await page.setViewportSize({ width: 844, height: 180 });
  await page.goto('/#/monitoring');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'Add dashboard' }).click();
  await expect(page.getByRole('dialog').getByRole('textbox')).toBeInViewport({ ratio: 1 });

  await page.goto('/#/alerts');
  await page.getByRole('button', { name: 'Edit Site down' }).click();
  await expect(page.getByRole('textbox', { name: 'Name' })).toBeInViewport({ ratio: 1 });
});
