// npm run bench
// The list of a site's 10,000 devices in a real browser, beside ag-grid-community with the same rows in
// an area of the same size.
import { rm } from 'node:fs/promises';
import { build, preview } from 'vite';
import { at, compare, launch, median, openPage as open } from './sideBySide.mjs';

const ROUNDS = 9;
const PORT = '8092';
const SITE = '#/site/107001';
Object.assign(process.env, { PORT, SAMPLE_SITES: '300', SAMPLE_DEVICES: '10000' });

const application = {
  open: `.tvx-site-tabs__tab[href="${SITE}/devices"]`,
  leave: `.tvx-site-tabs__tab[href="${SITE}"]`,
  area: '.tvx-device-rows',
  scrolling: '.tvx-device-rows .tvx-virtual-rows',
  firstRow: '.tvx-device-rows li',
  title: (column) => `.tvx-device-titles .tvx-device-columns__${column} button`,
};
const grid = {
  open: '#open',
  leave: '#leave',
  area: '#area',
  scrolling: '.ag-grid-viewport',
  firstRow: '.ag-row[row-index="0"] [col-id="name"]',
  title: (column) => `.ag-header-cell[col-id="${column}"] .ag-header-cell-label`,
};

/** What the application's rows say. */
const asText = ({ name, type, vendor, model, status, main_ip_address, details }) => ({
  name,
  kind: [type?.label, vendor, model].filter(Boolean).join(' '),
  status,
  since: '2 days',
  address: main_ip_address,
  location: [details?.room, details?.zone].filter(Boolean).join(', '),
});

async function serve() {
  const folder = 'dist-bench';
  const quietly = { logLevel: 'error', build: { outDir: folder } };
  await build(quietly);
  await build({
    configFile: false,
    logLevel: 'error',
    root: 'bench/deviceList',
    base: './',
    build: { outDir: `../../${folder}/grid` },
  });
  const server = await preview(quietly);
  return async () => {
    await server.close();
    await rm(folder, { recursive: true });
  };
}

const openPage = (browser, path) => open(browser, `http://localhost:${PORT}/${path}`);

/** The application with the site open, and the records that it got about the site's devices. */
async function openSite(browser) {
  const page = await openPage(browser, SITE);
  await page.getByLabel('E-mail').fill('owner@sample.test');
  await page.getByLabel('Password', { exact: true }).fill('sample');
  const answer = page.waitForResponse(/\/agent\/107001\/device$/);
  await page.keyboard.press('Enter');
  const records = await (await answer).json();
  await page.locator(application.open).waitFor();
  return { page, records };
}

/** The grid's page with the same rows, and as much room for them. */
async function openGrid(browser, records, room) {
  const page = await openPage(browser, 'grid/');
  await page.evaluate(
    ({ devices, width, height }) => {
      Object.assign(globalThis, { devices });
      document.querySelector('#area').style = `width: ${width}px; height: ${height}px`;
    },
    { devices: records.map(asText), ...room },
  );
  return page;
}

/** Opens the list, sorts it by two columns in both directions, and scrolls through a part of it. */
async function measure(page, { open, leave, scrolling, firstRow, title }) {
  const press = (target) => page.evaluate((names) => stopwatch.press(...names), [target, firstRow]);
  await page.bringToFront();
  const shown = await press(open);
  const sorted = [];
  for (const column of ['name', 'address', 'address', 'name']) {
    sorted.push(await press(title(column)));
  }
  const frames = await page.evaluate((area) => stopwatch.scroll(area), scrolling);
  await page.locator(leave).click();
  return {
    'until the list shows': shown,
    'to sort it': median(sorted),
    'slow frame while scrolling (95 %)': at(frames, 0.95),
  };
}

console.log('The list of 10,000 devices');
const stopServing = await serve();
const browser = await launch();
const { page, records } = await openSite(browser);
await page.locator(application.open).click();
const room = await page.locator(application.area).boundingBox();
await page.locator(application.leave).click();
const gridPage = await openGrid(browser, records, room);

await compare(
  ROUNDS,
  { name: 'application', measure: () => measure(page, application) },
  { name: 'ag-grid', measure: () => measure(gridPage, grid) },
);
await browser.close();
await stopServing();
