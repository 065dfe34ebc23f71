/*
 * Follows three ways into an account: creating one, accepting changed terms, and completing one
 * prepared by a marketplace. The journeys that create or activate an account also lose the answer
 * to the deciding request, and still have to end at the download of the collector. Each of these
 * two collects violations from the start and expects none at the end.
 */
import { expect, type Page } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

/** As when a phone changes its network: the service has done it, and nobody learns so. */
async function loseAnswer(page: Page, address: string) {
  // Only what fails at once is sent again, and on some machines this takes longer.
  await page.clock.setFixedTime(Date.now());
  await page.route(
    address,
    async (route) => {
      // The request reaches the service before the page is told that it failed. As the route
      // serves one request only, the repeated one gets through and meets an account that exists
      // already.
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
}

test('a visitor creates an account and lands where the first site is set up', async ({ page }) => {
  const violations = collectViolations(page);
  await page.goto('/?utm_source=news');
  await page.getByRole('link', { name: 'Create an account' }).click();
  await expect(page.getByRole('heading', { name: 'Create your account' })).toBeVisible();

  const email = page.getByLabel('E-mail');
  await email.fill('owner@sample.test');
  await page.getByLabel('Password', { exact: true }).fill('four grey herons');
  await page.getByLabel('Repeat the password').fill('four grey herons');
  await page.getByLabel('Country').click();
  await page.getByRole('button', { name: /^Yes/ }).click();
  // all() doesn't wait for elements; it takes the boxes present at that moment. The fields filled
  // before show that the form is there.
  for (const box of await page.getByRole('checkbox').all()) await box.check();
  await page.getByRole('button', { name: 'Continue' }).click();

  await page.getByLabel('First name').fill('Eva');
  await page.getByLabel('Last name').fill('Lund');
  // What was typed has to survive in both directions: the address on the way back, the name on the
  // way forward.
  await page.goBack();
  await expect(email).toHaveValue('owner@sample.test');
  await page.goForward();
  await expect(page.getByLabel('First name')).toHaveValue('Eva');
  await page.getByLabel('Whose networks').click();
  await page.getByRole('radio', { name: 'Managed service provider' }).press('Space');
  await page.getByRole('button', { name: 'Create account' }).click();

  // The address has an account: the step with the cause says so, and nothing is lost.
  await expect(page.getByText(/has an account already/)).toBeVisible();
  await email.fill('eva@lund.test');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByLabel('First name')).toHaveValue('Eva');
  // Set up only now, since the refused attempt before could have used up the single interception.
  await loseAnswer(page, '**/portal-api/v1/user');
  await page.getByRole('button', { name: 'Create account' }).click();

  await expect(page.getByRole('button', { name: /Download and Install now/ })).toBeVisible();
  await expect(page.getByText('Eva Lund')).toBeVisible();
  expect(violations).toEqual([]);
});

test('whoever accepted older terms reads the new ones first, and refusing signs out', async ({
  page,
}) => {
  await page.goto('/');
  await signIn(page, 'terms');
  const dialog = page.getByRole('dialog', { name: 'The terms and conditions have changed' });
  // Escape must leave the dialog open, otherwise there would be no button to refuse with.
  await dialog.press('Escape');
  await dialog.getByRole('button', { name: 'Refuse' }).click();
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('button', { name: 'Sign in' })).toBeEnabled();
});

test('whoever bought through a marketplace completes the account that it has prepared', async ({
  page,
}) => {
  const violations = collectViolations(page);
  // Base64 may contain "+", "/" and "=", which have meanings of their own in a query, hence the
  // encoding.
  const user = encodeURIComponent(btoa('market@sample.test'));
  const open = (token: string) => page.goto(`/#/marketplace?u=${user}&t=${btoa(token)}`);
  await open('prepared');
  await expect(page).toHaveURL(/#\/marketplace$/);
  // The address has lost its parameters by now, so the prepared name can come back only from what
  // the page has kept elsewhere.
  await page.reload();
  await expect(page.getByLabel('First name')).toHaveValue('Noah');
  await page.getByLabel('Password', { exact: true }).fill('four grey herons');
  await page.getByLabel('Repeat the password').fill('four grey herons');
  await page.getByLabel('Whose networks').click();
  await page.getByRole('radio', { name: 'My own home' }).press('Space');
  await loseAnswer(page, '**/credentials');
  await page.getByRole('button', { name: 'Activate account' }).click();
  await expect(page.getByRole('button', { name: /Download and Install now/ })).toBeVisible();

  // The link was good for one password.
  expect(await page.evaluate(() => JSON.stringify(sessionStorage))).not.toContain(btoa('prepared'));
  await open('prepared');
  await expect(page.getByText('This link is no longer valid')).toBeVisible();
  await expect(page).not.toHaveURL(/t=/);
  expect(violations).toEqual([]);
});
