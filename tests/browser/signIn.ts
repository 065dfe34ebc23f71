import type { Page } from '@playwright/test';

export async function signIn(page: Page, account: string, password = 'sample') {
  await page.getByLabel('E-mail').fill(`${account}@sample.test`);
  await page.getByLabel('Password').fill(password);
  await page.getByRole('button', { name: 'Sign in' }).click();
}

/** What the browser itself complains about: scripts and styles that the content policy stopped. */
export function collectViolations(page: Page): string[] {
  const violations: string[] = [];
  page.on('console', (message) => {
    if (/content security policy/i.test(message.text())) violations.push(message.text());
  });
  return violations;
}
