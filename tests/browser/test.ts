import { type BrowserContext, type Page, test as plainTest } from '@playwright/test';
import { ownAddress } from '../../tools/collectorServer';

export interface Machine {
  /** How many times slower than this machine the pages run. */
  slowdown: number;
}

/** The test of all journeys: each has a sample service of its own, and the machine may pass for an old one. */
export const test = plainTest.extend<object, Machine & { machine: undefined }>({
  // biome-ignore lint/correctness/noEmptyPattern: it tells what it needs by its pattern.
  storageState: async ({}, use, { testId, retry }) => {
    const cookie = {
      name: 'sample-world',
      value: `${testId}-${retry}`,
      path: '/',
      expires: -1,
      httpOnly: true,
      secure: false,
      sameSite: 'Lax' as const,
    };
    // The collector stands at an address of its own.
    const cookies = ['localhost', ownAddress()].map((domain) => ({ ...cookie, domain }));
    await use({ cookies, origins: [] });
  },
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
