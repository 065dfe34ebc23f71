// node bench/chart.mjs
// A chart of 100,000 points in a real browser, beside the library that draws it.
import { rm } from 'node:fs/promises';
import { chromium } from '@playwright/test';
import { build, preview } from 'vite';
import { ensureChromium, findChromium } from '../scripts/chromium.mjs';

const ROUNDS = 25;
const PORT = 8094;
const folder = 'dist-bench';

/** The lower quartile: what a busy machine adds to some of the rounds says nothing about the chart. */
const typical = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 4)];

/** Draws the chart, then zooms into its middle. */
async function measure(page, name) {
  const create = await page.evaluate((which) => measurements.create(which), name);
  const { x, y, width, height } = await page.locator('.u-over').boundingBox();
  await page.mouse.move(x + width * 0.3, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width * 0.7, y + height / 2, { steps: 3 });
  const zoomed = page.evaluate(() => measurements.untilZoomed());
  await page.evaluate(() => undefined);
  await page.mouse.up();
  return { 'to draw it': create, 'to zoom into it': await zoomed };
}

if (!ensureChromium()) process.exit(1);
console.log('A chart of 100,000 points');
const quietly = {
  logLevel: 'error',
  build: { outDir: folder, rolldownOptions: { input: 'bench/chart/index.html' } },
};
await build(quietly);
const server = await preview({ ...quietly, preview: { port: PORT } });
const browser = await chromium.launch({
  ...(findChromium() && { executablePath: findChromium() }),
  // A frame lasts as long as its work, not until the next beat of the screen.
  args: ['--disable-frame-rate-limit', '--disable-gpu-vsync'],
});
const page = await browser.newPage({ viewport: { width: 1100, height: 500 } });
await page.goto(`http://localhost:${PORT}/bench/chart/`);
await page.waitForFunction(() => 'measurements' in globalThis);

const measured = { application: [], uplot: [] };
// The first round fetches scripts.
for (let round = 0; round <= ROUNDS; round++) {
  for (const name of Object.keys(measured)) {
    const result = await measure(page, name);
    if (round > 0) measured[name].push(result);
  }
}
await browser.close();
await server.close();
await rm(folder, { recursive: true });

const report = {};
for (const figure of Object.keys(measured.uplot[0])) {
  const [own, other] = Object.values(measured).map((all) => typical(all.map((one) => one[figure])));
  report[figure] = {
    application: own.toFixed(1),
    uplot: other.toFixed(1),
    ratio: (own / other).toFixed(2),
  };
}
console.log(`Milliseconds, lower quartiles of ${ROUNDS} rounds`);
console.table(report);
