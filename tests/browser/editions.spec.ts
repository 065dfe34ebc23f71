/*
 * Runs the same test for three editions by changing the configuration script on its way to the
 * page. The page then has to refuse the owner, let in the account named like the edition and show
 * no "Tarvex Pro".
 */
import { expect } from '@playwright/test';
import { signIn } from './signIn';
import { test } from './test';

for (const edition of ['norbek', 'cobalt', 'saffron']) {
  test(`the ${edition} edition bears its own name and lets in its own people only`, async ({
    page,
  }) => {
    await page.route('**/config_variables.js', async (route) => {
      const response = await route.fetch();
      // Added at the end, so that this value wins over an earlier assignment in the script.
      const body = `${await response.text()}\nvar APPLICATION_IDENTIFIER = '${edition}';`;
      await route.fulfill({ response, body });
    });
    await page.goto('/');
    await expect(page.getByText('New to Tarvex?')).toBeVisible();

    await signIn(page, 'owner');
    await expect(page.getByText('The e-mail address or the password is wrong.')).toBeVisible();
    await signIn(page, edition);
    await expect(page.getByRole('button', { name: 'Add site' })).toBeVisible();
    // The rendered text is what counts here; the source of scripts in the body would otherwise be
    // searched too.
    await expect(page.locator('body')).not.toContainText('Tarvex Pro', { useInnerText: true });
  });
}
