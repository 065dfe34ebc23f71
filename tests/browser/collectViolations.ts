import type { Page } from '@playwright/test';

/** What the browser itself complains about: scripts and styles that the content policy stopped. */
export function collectViolations(page: Page): string[] {
  const violations: string[] = [];
  page.on('console', (message) => {
    if (/content security policy/i.test(message.text())) violations.push(message.text());
  });
  return violations;
}
