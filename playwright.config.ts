import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';
import type { Machine } from './tests/browser/test';

// Two checkouts can run their tests side by side.
const port = Number(process.env.TEST_PORT ?? 8090);
const galleryPort = port + 1;
const executablePath = findChromium();

export default defineConfig<object, Machine>({
  testDir: 'tests/browser',
  fullyParallel: true,
  // They end a test that hangs; a busy machine must not reach them.
  timeout: 300_000,
  expect: { timeout: 60_000 },
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 1440, height: 900 },
    // Most people see scrollbars, which take room from what stands beside them.
    launchOptions: {
      ...(executablePath && { executablePath }),
      ignoreDefaultArgs: ['--hide-scrollbars'],
    },
    trace: 'retain-on-failure',
    // What is closed goes at once, so no word stands there twice.
    contextOptions: { reducedMotion: 'reduce' },
    // `SLOWDOWN=4 npx playwright test`: as on an old machine.
    slowdown: Number(process.env.SLOWDOWN ?? 1),
  },
  projects: [
    { name: 'application', testIgnore: 'gallery/**' },
    {
      name: 'gallery',
      testMatch: 'gallery/**/*.spec.ts',
      use: { baseURL: `http://localhost:${galleryPort}/gallery/` },
    },
  ],
  webServer: [
    {
      // A folder of its own, so that a running `npm start` is left alone.
      command:
        'npx vite build --outDir dist-test && npx vite preview --outDir dist-test --bypass-lock',
      url: `http://localhost:${port}`,
      env: { PORT: String(port), SAMPLE_CALM: 'true' },
      reuseExistingServer: false,
      timeout: 120_000,
    },
    {
      command:
        'npx vite build -c gallery.config.ts && npx vite preview -c gallery.config.ts --bypass-lock',
      url: `http://localhost:${galleryPort}/gallery/`,
      env: { PORT: String(galleryPort) },
      reuseExistingServer: false,
      timeout: 120_000,
    },
  ],
});
