/*
 * Browser test for opening a device's web page through the relay. It holds back the answer to the
 * connection request until the first window has been closed, then opens the page twice with the
 * button that now says Open. Finally it deletes the session and checks that the window says so and
 * can connect again.
 */
import { expect, type Locator } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

test('a device shows its web page through the relay, also when the window was closed too early, and says when it has ended', async ({
  page,
  context,
}) => {
  const violations = collectViolations(page);
  await page.goto('/#/site/107001/device/20001');
  await signIn(page, 'owner');
  const connect = page.getByRole('button', { name: 'Connect to Main Gateway on port 443' });
  const open = page.getByRole('button', { name: 'Open Main Gateway on port 443' });
  // Waiting and pressing start together, so a window that opens at once is not missed.
  const openWindow = async (button: Locator) => {
    const [opened] = await Promise.all([context.waitForEvent('page'), button.click()]);
    return opened;
  };
  let sessions = 0;
  let answer = () => {};
  // The executor runs immediately, so answer is the real resolve before any request comes. Each
  // POST then waits until the test calls it.
  const mayAnswer = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/c2e', async (route) => {
    if (route.request().method() === 'POST') {
      sessions++;
      await mayAnswer;
    }
    await route.continue();
  });

  const asked = page.waitForRequest(
    (request) => /c2e$/.test(request.url()) && request.method() === 'POST',
  );
  const impatient = await openWindow(connect);
  await asked;
  await expect(
    impatient.getByRole('heading', { name: 'Connecting to Main Gateway' }),
  ).toBeVisible();
  await impatient.close();
  // The held request goes on only now, when the window that caused it is already closed.
  answer();

  const first = await openWindow(open);
  await first.waitForURL('**/sample/relay/**');
  await expect(first.getByRole('heading', { name: 'Main Gateway' })).toBeVisible();
  // The page of a device must not get hold of ours.
  expect(await first.evaluate(() => window.opener)).toBeNull();
  await first.close();
  const second = await openWindow(open);
  await second.waitForURL('**/sample/relay/**');
  // Three windows have been opened by now but one session was asked for, so the later two used
  // what the closed one had begun.
  expect(sessions).toBe(1);

  await page.request.delete(second.url());
  await second.reload();
  await expect(second.getByRole('heading', { name: 'This connection has ended' })).toBeVisible();
  await second.getByRole('button', { name: 'Connect again' }).click();
  await expect(second.getByRole('heading', { name: 'Main Gateway' })).toBeVisible();
  expect(violations).toEqual([]);
});
