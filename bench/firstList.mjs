// node bench/firstList.mjs [folder of an earlier build]
// How long somebody waits from the press on "Sign in" to the list of sites, and how long the page is
// frozen at a time, then and when the map is zoomed in. On a machine four times slower, over a network
// like a phone's; an earlier build is measured in turns with this one.
import { rm } from 'node:fs/promises';
import { chromium } from '@playwright/test';
import { build, preview } from 'vite';
import { ensureChromium, findChromium } from '../scripts/chromium.mjs';

const ROUNDS = 5;
const PORT = 8093;
const OWN = 'dist-bench';
const [earlier] = process.argv.slice(2);

const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** In the page: notes when the form is sent, when the first row stands, and every long task. */
function watch() {
  window.noted = { tasks: [] };
  new PerformanceObserver((list) => {
    for (const { startTime, duration } of list.getEntries()) {
      noted.tasks.push({ startTime, duration });
    }
  }).observe({ type: 'longtask' });
  addEventListener('submit', () => (noted.sent = performance.now()), true);
  new MutationObserver(() => {
    if (noted.sent && document.querySelector('.tvx-site-row')) noted.listed ??= performance.now();
  }).observe(document, { childList: true, subtree: true });
}

async function measure(browser, port) {
  const context = await browser.newContext({ viewport: { width: 1440, height: 900 } });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 40,
    downloadThroughput: 1_250_000,
    uploadThroughput: 500_000,
  });
  await page.addInitScript(watch);
  const longest = (from) =>
    page.evaluate(
      (from) =>
        Math.max(0, ...noted.tasks.filter((t) => t.startTime > from).map((t) => t.duration)),
      from,
    );
  const now = () => page.evaluate(() => performance.now());

  await page.goto(`http://localhost:${port}/`);
  await page.getByLabel('E-mail').pressSequentially('owner@sample.test', { delay: 100 });
  await page.getByLabel('Password').pressSequentially('sample', { delay: 100 });
  await page.keyboard.press('Enter');
  await page.locator('.tvx-sites-map__land').first().waitFor({ state: 'attached' });
  await page.waitForTimeout(3000);
  const { sent, listed } = await page.evaluate(() => noted);
  const frozenAtStart = await longest(sent);

  const zoomed = await now();
  for (const _step of [1, 2, 3]) {
    await page.getByRole('button', { name: 'Zoom in' }).click();
    await page.waitForTimeout(1000);
  }
  await page.waitForTimeout(2000);
  const frozenByZoom = await longest(zoomed);
  await context.close();
  return { list: listed - sent, frozenAtStart, frozenByZoom };
}

if (!ensureChromium()) process.exit(1);
await build({ logLevel: 'error', build: { outDir: OWN } });
const builds = { 'this build': OWN, ...(earlier && { 'the earlier one': earlier }) };
const servers = await Promise.all(
  Object.values(builds).map((outDir, index) =>
    preview({ logLevel: 'error', build: { outDir }, preview: { port: PORT + index } }),
  ),
);
const browser = await chromium.launch({ executablePath: findChromium() });
const rounds = servers.map(() => []);
for (let round = 0; round <= ROUNDS; round++) {
  for (const index of servers.keys()) {
    const result = await measure(browser, PORT + index);
    // The first round warms the servers.
    if (round > 0) rounds[index].push(result);
  }
}
for (const [index, name] of Object.keys(builds).entries()) {
  const of = (figure) => Math.round(median(rounds[index].map((round) => round[figure])));
  console.log(
    `${name}: ${of('list')} ms from the press to the list; longest task ${of('frozenAtStart')} ms, ` +
      `${of('frozenByZoom')} ms while zooming in`,
  );
}
await browser.close();
await Promise.all(servers.map((server) => server.close()));
await rm(OWN, { recursive: true });
process.exit();
