import { type BrowserContext, type Page, test as plainTest } from '@playwright/test';

export interface Machine {
  /** How many times slower than this machine the pages run. */
  slowdown: number;
}

/** The test of all journeys: it can pretend that the machine is an old one. */
export const test = plainTest.extend<object, Machine & { machine: undefined }>({
  slowdown: [1, { option: true, scope: 'worker' }],
  machine: [
    async ({ browser, slowdown }, use) => {
      async function slowDown(page: Page) {
        const session = await page.context().newCDPSession(page);
        await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
      }
      if (slowdown > 1) {
        browser.on('context', (context: BrowserContext) =>
          // A window may be closed again before it is slow.
          context.on('page', (page) => void slowDown(page).catch(() => {})),
        );
      }
      await use(undefined);
    },
    { auto: true, scope: 'worker' },
  ],
});
