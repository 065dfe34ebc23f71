/*
 * Drives one account in two separate browser windows and checks that a save in one keeps what the
 * other has saved meanwhile. Both windows load before either saves, so the later save starts from
 * stale data. This is played through for a shared alert, the limits of a site, its device rules
 * and a deleted channel. The parts build on the same two sessions and run in order.
 */
import { expect, type Page } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/** The other window may go on only once the service has taken the change. */
const save = (page: Page, act: () => Promise<void>) =>
  Promise.all([page.waitForResponse((answer) => answer.request().method() === 'PUT'), act()]);
/**
 * Finds the field by its button whatever value that shows now: `Download` matches `Download: 33
 * Mb/s`. It returns only when the button shows the new value.
 */
const change = async (page: Page, name: string, value: string) => {
  await page.getByRole('button', { name: new RegExp(`^${name}: `) }).click();
  await page.getByRole('textbox', { name }).fill(value);
  await save(page, () => page.keyboard.press('Enter'));
  await expect(page.getByRole('button', { name: `${name}: ${value} Mb/s` })).toBeVisible();
};

test('two windows change the same alerts, and neither undoes what the other has changed', async ({
  browser,
}) => {
  // Separate contexts share no cookies or storage, so each window has to sign in for itself.
  const [one, other] = await Promise.all(
    [1, 2].map(async () => (await browser.newContext()).newPage()),
  );
  if (!one || !other) throw new Error('There are no two windows');
  const violations = [one, other].map(collectViolations);
  const both = (work: (page: Page) => Promise<unknown>) => Promise.all([one, other].map(work));

  // The same shared alert is open in both.
  await both(async (page) => {
    await page.goto('/#/alerts?tab=shared_alerts');
    await signIn(page, 'owner');
    await press(page, 'Edit Security watch');
  });
  await one.getByRole('checkbox', { name: 'Packet loss' }).check();
  await press(one, 'Leave out On-call mailbox');
  await press(one, 'Save');
  await expect(one.getByRole('dialog')).toBeHidden();
  // This dialog was opened before the first window saved, so it may still hold the old events and
  // channels; sending those back would undo that save.
  await other.getByRole('textbox', { name: 'Name' }).fill('Security at night');
  await press(other, 'Save');
  const alert = other.getByRole('article', { name: 'Security at night' });
  await expect(alert).toContainText('Packet loss');
  await expect(alert).not.toContainText('On-call mailbox');

  // The limits of a site, each in one window.
  await both((page) => page.goto('/#/site/107002/alerts'));
  // Both must have drawn the old limits before either changes one.
  await both((page) => page.getByRole('button', { name: /^Upload: / }).waitFor());
  await change(one, 'Download', '33');
  await change(other, 'Upload', '4');
  // After a reload the limits come from the service, not from what this window remembered.
  await one.reload();
  await expect(one.getByRole('button', { name: 'Download: 33 Mb/s' })).toBeVisible();
  await expect(one.getByRole('button', { name: 'Upload: 4 Mb/s' })).toBeVisible();

  // The rules that all its devices follow.
  const rule = (page: Page, event: string) =>
    page.getByRole('switch', { name: `${event}: E-mail` });
  await both(async (page) => {
    await page.goto('/#/site/107002/devices');
    await page.getByRole('list', { name: 'Devices' }).getByRole('link').first().click();
    await page.getByRole('tab', { name: 'Alerts' }).click();
    await expect(rule(page, 'Device went offline')).toBeChecked();
  });
  // A click toggles, so both rules have to be off at first for the checks below to hold.
  await save(one, () => rule(one, 'Device back after a long time').click());
  await save(other, () => rule(other, 'TCP service changed').click());
  await expect(rule(one, 'Device back after a long time')).toBeChecked();
  await expect(rule(other, 'TCP service changed')).toBeChecked();
  await one.reload();
  await expect(rule(one, 'Device back after a long time')).toBeChecked();
  await expect(rule(one, 'TCP service changed')).toBeChecked();

  // A channel goes in one window while an alert loses its other one in the second.
  await one.goto('/#/alerts?tab=contact_channels');
  await other.goto('/#/alerts?tab=shared_alerts');
  await press(other, 'Edit Cold rooms');
  await press(other, 'Leave out On-call mailbox');
  await press(other, 'Save');
  await expect(other.getByRole('dialog')).toBeHidden();
  // Cold rooms has just lost On-call mailbox in the other window, so this deletion takes its last
  // channel, though this window was opened before that.
  await press(one, 'Delete Night shift');
  await press(one, 'Yes, delete');
  await expect(one.getByText(/^“Cold rooms” had no other channel/)).toBeVisible();
  expect(violations.flat()).toEqual([]);
});
