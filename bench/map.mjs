// node bench/map.mjs
// The map of 1,000 devices in a real browser, beside the libraries that draw and arrange it.
import { rm } from 'node:fs/promises';
import { chromium } from '@playwright/test';
import { build, preview } from 'vite';
import { ensureChromium, findChromium } from '../scripts/chromium.mjs';

const ROUNDS = 9;
const PORT = 8095;
const folder = 'dist-bench';

/**
 * Of 9 rounds this takes index 4, the true middle.
 */
const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

if (!ensureChromium()) process.exit(1);
console.log('A network map of 1,000 devices');
/**
 * Build and preview share these settings, so the server delivers the folder that was just written.
 */
const quietly = {
  logLevel: 'error',
  build: { outDir: folder, rolldownOptions: { input: 'bench/map/index.html' } },
};
await build(quietly);
const server = await preview({ ...quietly, preview: { port: PORT } });
const browser = await chromium.launch({
  ...(findChromium() && { executablePath: findChromium() }),
});
const page = await browser.newPage({ viewport: { width: 1200, height: 800 } });
await page.goto(`http://localhost:${PORT}/bench/map/`);
// The page sets its measurements at the end of its script, so nothing can be asked of it earlier.
await page.waitForFunction(() => 'measurements' in globalThis);

/**
 * The names choose the map in the page, and their order is the one in which the report unpacks the
 * medians.
 */
const measured = { folded: [], unfolded: [], cytoscape: [], empty: [] };
// The first round fetches scripts.
for (let round = 0; round <= ROUNDS; round++) {
  for (const name of Object.keys(measured)) {
    const result = await page.evaluate((which) => measurements.create(which), name);
    if (round > 0) measured[name].push(result);
  }
}
await browser.close();
await server.close();
await rm(folder, { recursive: true });

const report = {};
for (const [figure, title] of [
  ['time', 'to draw it'],
  ['longest', 'longest task of the page'],
]) {
  const [folded, unfolded, other, empty] = Object.values(measured).map((all) =>
    median(all.map((one) => one[figure])),
  );
  // The ratio compares the two maps that draw every device on its own: 300 ms against 400 ms gives
  // 0.75, and less than 1 means that the application is faster.
  report[title] = {
    folded: folded.toFixed(0),
    unfolded: unfolded.toFixed(0),
    cytoscape: other.toFixed(0),
    'cytoscape, empty': empty.toFixed(0),
    ratio: (unfolded / other).toFixed(2),
  };
}
console.log(`Milliseconds, medians of ${ROUNDS} rounds`);
console.table(report);
