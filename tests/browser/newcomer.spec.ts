/*
 * Follows people who are new to the application: one who is invited to a site as a guest, and one
 * who sets up a site of their own. The guest story needs two windows with separate sessions,
 * because owner and guest act in turn and each must see what the other did. The other tests use
 * one window and cover the installation from the application, a part of the program that fails to
 * load, and an activation that starts from the instructions.
 */
import { expect } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

test('a guest is invited, works on the site and leaves it, and the owner sees so', async ({
  browser,
}) => {
  // Each window has a browser context of its own, with its own cookies and storage. Two pages of
  // one context would share the sign-in.
  const [owner, guest] = await Promise.all(
    [1, 2].map(async () => (await browser.newContext()).newPage()),
  );
  // Besides guarding the run, this tells the type checker that both entries exist.
  if (!owner || !guest) throw new Error('There are no two windows');
  const violations = [owner, guest].map(collectViolations);

  await owner.goto('/#/site/107004/sharing');
  await signIn(owner, 'owner');
  await owner.getByRole('button', { name: 'Invite' }).click();
  await owner.getByLabel('E-mail address').fill('newcomer@sample.test');
  await owner.keyboard.press('Enter');
  // A locator is looked up anew at each use, so this one serves for “Pending”, “Accepted” and
  // “Left” alike, even after the screen was reopened.
  const invited = owner.getByRole('listitem').filter({ hasText: 'newcomer@sample.test' });
  await expect(invited).toContainText('Pending');

  await guest.goto('/');
  await signIn(guest, 'newcomer');
  await guest.getByRole('link', { name: /^1 Site offered to you/ }).click();
  await guest.getByRole('button', { name: 'Answer about Old Mill Bakery' }).click();
  await guest.getByRole('button', { name: 'Accept' }).click();
  await guest.getByRole('link', { name: 'Old Mill Bakery' }).click();
  await guest.getByRole('link', { name: 'People' }).click();
  await guest.getByRole('button', { name: 'Add note' }).click();
  await guest
    .getByRole('textbox', { name: 'Note' })
    .fill('The oven is on the same fuse as the switch.');
  // The button that opened the dialog has the same name, so the search is limited to the dialog.
  await guest.getByRole('dialog').getByRole('button', { name: 'Add note' }).click();
  await expect(guest.getByText(/same fuse/)).toBeVisible();

  // What others have done shows when the screen is opened.
  const reopen = async () => {
    await owner.getByRole('link', { name: 'Dashboard' }).click();
    await owner.getByRole('link', { name: 'People' }).click();
  };
  // The owner's screen still shows the state from before the guest's answer, hence the reopening
  // ahead of both checks.
  await reopen();
  await expect(owner.getByText(/same fuse/)).toBeVisible();
  await expect(invited).toContainText('Accepted');

  await guest.getByRole('link', { name: 'Dashboard' }).click();
  await guest.getByRole('link', { name: /Your access/ }).click();
  await guest.getByRole('button', { name: 'Leave this site' }).click();
  await guest.getByRole('button', { name: 'Yes, Remove' }).click();
  await expect(guest).toHaveURL(/#\/sites/);
  await expect(guest.getByRole('link', { name: 'Old Mill Bakery' })).toBeHidden();
  await reopen();
  await expect(invited).toContainText('Left');
  // One empty list for each window.
  expect(violations).toEqual([[], []]);
});

test('a newcomer sets up a site, which appears by itself', async ({ page, context }) => {
  const violations = collectViolations(page);
  await page.goto('/');
  await signIn(page, 'newcomer');
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: /Download and Install now/ }).click();
  expect((await download).suggestedFilename()).toBe('tarvex-windows-x64-10.exe');

  await page.getByRole('button', { name: 'Activate Agent' }).click();
  // Activation opens a second tab. The wait is set up before the click and on the context, which
  // reports new pages.
  const collector = context.waitForEvent('page');
  // Without `exact` the name would fit “Activate Agent” as well.
  await page.getByRole('button', { name: 'Activate', exact: true }).click();
  await (await collector).getByRole('button', { name: 'Activate' }).click();
  // The first page is neither reloaded nor clicked after the activation in the other tab; the link
  // has to come by itself.
  await expect(page.getByRole('link', { name: 'Main office' })).toBeVisible();
  expect(violations).toEqual([]);
});

test('a newcomer gets on to the first site after an update', async ({ page }) => {
  // After an update the script files of the earlier build may be gone from the server. A 404 for
  // this one puts the page in that position.
  await page.route('**/NoAgentModal*.js', (route) => route.fulfill({ status: 404 }));
  await page.goto('/');
  await signIn(page, 'newcomer');
  // The question is closed by many who have not read it.
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  // The block is lifted before the button is pressed, or the second attempt would meet the same
  // 404.
  await page.unroute('**/NoAgentModal*.js');
  await page.getByRole('button', { name: 'Load again' }).click();
  await expect(page.getByRole('button', { name: /Download and Install now/ })).toBeVisible();
});

test('a site that was set up a moment ago shows its devices', async ({ page }) => {
  // The site is activated here before anybody has signed in; the account is picked from a list
  // instead.
  await page.goto('/instructions/raspberry/');
  await page.getByRole('button', { name: 'It is installed: activate it' }).click();
  await page.getByLabel('Account').selectOption('Lena Novak');
  await page.getByRole('button', { name: 'Activate' }).click();
  await expect(page.getByText('Main office is connected')).toBeVisible();
  await page.goto('/');
  await signIn(page, 'newcomer');
  await page.getByRole('link', { name: 'Main office' }).click();
  const tabs = page.getByRole('navigation', { name: 'Screens of the site' });
  await tabs.getByRole('link', { name: 'Devices' }).click();
  // The first digit must be 1 to 9, so “All Devices 0” does not pass.
  await expect(page.getByRole('button', { name: /^All Devices [1-9]/ })).toBeVisible();
});
