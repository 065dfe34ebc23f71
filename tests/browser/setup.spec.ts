/*
 * Plays a phone whose account has no collector set up yet: the service reports one on the local
 * network, the page offers it, and a button opens its own setup page in a second window. Both the
 * report and the collector's answers are faked by routes that have to stand before the first load.
 */
import { expect } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

test.describe('on a phone', () => {
  // The phone app is told by its bridge; the browser of the tests passes for it by its name.
  test.use({ viewport: { width: 390, height: 844 }, userAgent: 'TarvexTestBrowser' });

  test('the collector nearby is found, and opened for who is signed in', async ({
    page,
    context,
  }) => {
    const violations = collectViolations(page);
    const nearby = { id: 1, private_ip: '10.0.4.57', port: 3000 };
    await page.route('**/not-configured-agent', (route) => route.fulfill({ json: [nearby] }));
    // Set on the context, because a route of the page wouldn't cover the window that opens later.
    await context.route('http://10.0.4.57:3000/**', (route) =>
      route.fulfill({
        json: { mode: 'RESTRICTED' },
        headers: { 'Access-Control-Allow-Origin': '*' },
      }),
    );
    await page.goto('/');
    await page.getByRole('button', { name: 'Sign in' }).click();
    await signIn(page, 'newcomer');
    await page.getByRole('button', { name: 'Add site' }).click();
    await expect(page.getByText('10.0.4.57:3000')).toBeVisible();
    // Awaited only after the click, so that the new window can't be missed.
    const collector = context.waitForEvent('page');
    await page.getByRole('button', { name: 'Set it up' }).click();
    await expect(await collector).toHaveURL(
      /^http:\/\/10\.0\.4\.57:3000\/#\/setup\?.*&mobile=true$/,
    );
    expect(violations).toEqual([]);
  });
});
