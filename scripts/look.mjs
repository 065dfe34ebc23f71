// npm run look -- "/site/107001/device/20002" [account]
// Signs in, takes a picture at the size of a desktop and of a phone, and tells what the console said.
// With PORT it looks at the server that runs there, else it starts one where nothing changes by itself.
import { mkdir } from 'node:fs/promises';
import { resolve } from 'node:path';
import './install.mjs';
import { ensureChromium, findChromium } from './chromium.mjs';

const SIZES = [
  { width: 1440, height: 900 },
  { width: 390, height: 844 },
];
const FOLDER = resolve('pictures');
/** Polls never end, so a page that still asks after this time is shown as it is. */
const PATIENCE = 10_000;
const DEVELOPMENT_NOISE = /^\[vite\]|React DevTools/;

const [path = '/', account = 'owner'] = process.argv.slice(2);
const view = path.replace(/^\/?#?\/?/, '');

async function startServer() {
  process.env.SAMPLE_CALM ??= 'true';
  const { createServer } = await import('vite');
  const server = await createServer({
    logLevel: 'error',
    server: { port: 0, strictPort: false, hmr: false },
  });
  await server.listen();
  return server;
}

async function signIn(page) {
  const name = account.includes('@') ? account : `${account}@sample.test`;
  await page.getByLabel('E-mail').fill(name);
  await page.getByLabel('Password').fill('sample');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByLabel('Password').waitFor({ state: 'detached' });
}

/** Until a second goes by in which nothing more comes to stand there. */
async function settle(page) {
  await page.waitForLoadState('networkidle', { timeout: PATIENCE }).catch(() => undefined);
  const end = Date.now() + PATIENCE;
  for (let before = ''; Date.now() < end; ) {
    const text = await page.locator('body').innerText();
    if (text === before) return;
    before = text;
    await page.waitForTimeout(1000);
  }
}

async function look(browser, origin, size) {
  const said = [];
  const page = await browser.newPage({ viewport: size, isMobile: size.width < 600 });
  page.on('console', (message) => {
    if (DEVELOPMENT_NOISE.test(message.text())) return;
    const { url } = message.location();
    said.push(`${message.type()}: ${message.text()}${url && ` (${url.replace(origin, '')})`}`);
  });
  page.on('pageerror', (error) => said.push(`uncaught: ${error.stack ?? error}`));

  const file = resolve(FOLDER, `${view.replace(/[^\w-]+/g, '-') || 'home'}-${size.width}.png`);
  try {
    await page.goto(`${origin}/#/${view}`);
    await signIn(page);
    await settle(page);
  } catch (error) {
    said.push(`not reached: ${error.message}`);
    process.exitCode = 1;
  }
  await page.screenshot({ path: file });
  console.log(`\n${size.width} x ${size.height}, ${page.url().replace(origin, '')}\n  ${file}`);
  for (const line of new Set(said)) console.log(`  ${line}`);
  if (said.length === 0) console.log('  The console said nothing.');
}

if (!ensureChromium()) process.exit(1);
await mkdir(FOLDER, { recursive: true });
const server = process.env.PORT ? undefined : await startServer();
const { chromium } = await import('@playwright/test');
const browser = await chromium.launch({
  executablePath: findChromium(),
  ignoreDefaultArgs: ['--hide-scrollbars'],
});
try {
  const port = process.env.PORT ?? server.httpServer.address().port;
  await Promise.all(SIZES.map((size) => look(browser, `http://localhost:${port}`, size)));
} finally {
  await browser.close();
  await server?.close();
}
