/*
 * Browser tests for the configuration backups of a device. The first compares an older backup,
 * restores it, reads why that worked only in part, and then opens and downloads the backup that
 * the restore has added. The second checks that a configuration is laid out at full length for
 * print.
 */
import { expect } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

test('a configuration goes back to what it was, as far as the device lets it', async ({ page }) => {
  const violations = collectViolations(page);
  // Where nobody else looks at configurations.
  await page.goto('/#/site/107002/device/40002?tab=configuration');
  await signIn(page, 'owner');
  const rows = page.getByTestId('configuration-backup-row');
  await rows
    .filter({ hasText: 'Before new phone VLAN' })
    .getByRole('button', { name: 'View' })
    .click();
  // A locator is looked up anew at each use, so this one also stands for the comparison that opens
  // after the restore.
  const comparison = page.getByRole('dialog', { name: /^Compare configurations/ });
  await expect(comparison.getByText('vlan trunk allowed 10,40')).toBeVisible();
  await comparison.getByRole('button', { name: /^Restore/ }).click();
  await page.getByRole('button', { name: 'Restore now' }).click();
  const outcome = page.getByRole('dialog', { name: 'Only partly restored' });
  await outcome.getByText('Show errors').click();
  await expect(outcome).toContainText('VLAN 40 is in use');
  await outcome.getByRole('button', { name: 'View differences' }).click();
  await expect(comparison).toContainText('Restore of');
  await expect(comparison.getByText('name Phones')).toBeVisible();
  await comparison.getByRole('button', { name: 'Close' }).last().click();
  await expect(comparison).toBeHidden();

  // What people have written on a device is text, whatever it looks like.
  await expect(rows.first()).toContainText('Restore of');
  await rows.first().getByRole('button', { name: 'View' }).click();
  const alone = page.getByRole('dialog', { name: /^Configuration/ });
  // The text is found only if the markup is drawn as characters. Had it become an img element,
  // there would be nothing to match.
  await expect(alone.getByText('<img src="x" onerror="alert(1)">')).toBeVisible();
  await alone.getByRole('button', { name: 'Close' }).last().click();
  // The wait begins before the press, since a download that starts before anyone listens would be
  // missed.
  const file = page.waitForEvent('download');
  await rows
    .first()
    .getByRole('button', { name: /^Download/ })
    .click();
  // The name loses the space of "Restore of", goes on with the year and ends with word characters
  // in brackets.
  expect((await file).suggestedFilename()).toMatch(/^Restoreof20\d\d.*\(\w+\)$/);
  expect(violations).toEqual([]);
});

test('a configuration is printed as a whole, without the page below it', async ({ page }) => {
  await page.goto('/#/site/107001/device/20002?tab=configuration');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'View' }).first().click();
  const lines = page.getByRole('dialog').getByTestId('virtualRowsContainer');
  await expect(lines.getByText('ntp enable')).toBeAttached();
  await page.emulateMedia({ media: 'print' });
  await expect(page.locator('main')).toBeHidden();
  // Measures how much of the scroll area is hidden: 900 of content in a box of 600 gives 300, and
  // 0 means that nothing is cut off. It is polled because the layout may follow the change to
  // print with a delay.
  const outOfSight = () =>
    lines.evaluate(({ parentElement: area }) => area && area.scrollHeight - area.clientHeight);
  await expect.poll(outOfSight).toBe(0);
});
