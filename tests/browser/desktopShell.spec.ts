/*
 * Browser test for unsaved changes in the window of a desktop shell. A script makes each page of
 * the context take itself for one in the shell and records what it sends there. A popup is then
 * led through a mail link, a restart, a reload and closing, where Cancel has to keep the typed
 * phone number and Leave has to let go of it.
 */
import { expect } from '@playwright/test';
import { signIn } from './signIn';
import { test } from './test';

test('the window of the desktop shell asks before it closes or starts again over something unsaved', async ({
  context,
  page,
}) => {
  // Added to the context and not to the page, so that the popup opened later gets it too.
  await context.addInitScript(() => {
    const sent: string[] = [];
    const sendEventToElectron = (type: string) => sent.push(type);
    Object.assign(window, { isTarvexElectron: true, sendEventToElectron, sent });
  });
  await page.goto('/config_variables.js');
  const opening = page.waitForEvent('popup');
  // Only a window that a page has opened may close itself.
  await page.evaluate(() => void window.open('/#/site/107001/settings'));
  const shell = await opening;
  // The shell gives up without a word when the page objects.
  shell.on('dialog', (dialog) => dialog.dismiss());
  await signIn(shell, 'owner');
  const phone = shell.getByLabel('Phone', { exact: true });
  // Kept because the reload after Leave must bring this value back.
  const stored = await phone.inputValue();
  await phone.fill('+1 555 0100');

  // Whoever writes an e-mail leaves nothing.
  const mail = shell.waitForEvent('popup');
  await shell.evaluate(() => location.assign('mailto:support@sample.test'));
  await mail;

  const question = shell.getByRole('dialog', { name: 'Leave without saving?' });
  const answer = (name: string) => question.getByRole('button', { name }).click();
  await shell.evaluate(() => window.sendEventToWebapp?.('UPDATE_READY'));
  await shell.getByRole('button', { name: 'Restart now' }).click();
  await answer('Cancel');
  // The cancelled restart must not have reached the shell, so the recorded messages are read from
  // the window.
  expect(await shell.evaluate(() => Reflect.get(window, 'sent'))).not.toContain(
    'update-and-restart',
  );

  await shell.evaluate(() => location.reload());
  await answer('Leave');
  await expect(phone).toHaveValue(stored);

  await phone.fill('+1 555 0100');
  // Without runBeforeUnload Playwright would close the page without letting it object.
  await shell.close({ runBeforeUnload: true });
  await answer('Cancel');
  await expect(phone).toHaveValue('+1 555 0100');
  const closing = shell.waitForEvent('close');
  await shell.close({ runBeforeUnload: true });
  await answer('Leave');
  await closing;
});
