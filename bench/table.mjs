// node bench/table.mjs
// A table of 10,000 rows and 60 columns in a real browser, beside ag-grid-community with the same rows. One
// column has a filter with 10,000 choices, which the grid doesn't offer: there it is a text like the others.
import { rm } from 'node:fs/promises';
import { resolve } from 'node:path';
import { build, preview, runnerImport } from 'vite';
import { at, compare, launch, median, openPage } from './sideBySide.mjs';

const ROUNDS = 9;

const table = {
  scrolling: '.tvx-table-area',
  firstRow: '.tvx-table-row[style*="translateY(0px)"]',
  title: (column) => `[data-column="${column}"] button`,
  field: 'input[aria-label="Filter by value0"]',
};
const grid = {
  scrolling: '.ag-grid-viewport',
  firstRow: '.ag-row[row-index="0"]',
  title: (column) => `.ag-header-cell[col-id="${column}"] .ag-header-cell-label`,
  field: '.ag-floating-filter input',
};

async function measure(page, { scrolling, firstRow, title, field }) {
  // `evaluate` passes one argument into the page, so the method and its arguments travel as a pair
  // and are spread there: `time('press', '#open', firstRow)` runs `stopwatch.press('#open',
  // firstRow)`.
  const time = (method, ...names) =>
    page.evaluate(([name, rest]) => stopwatch[name](...rest), [method, names]);
  const slow = async (options) => at(await time('scroll', scrolling, options), 0.95);
  await page.bringToFront();
  const shown = await time('press', '#open', firstRow);
  const sorted = [];
  // The stopwatch waits without limit for another first row, so a press has to bring one to the
  // top. The series ends with value0 on purpose: `changeRows` alters the first row by name, and
  // only in that order do the `#change` presses below show at the top.
  for (const column of ['value0', 'value1', 'value1', 'value0'])
    sorted.push(await time('press', title(column), firstRow));
  const down = await slow();
  // 120 steps of 50 are 6,000 pixels, less than the 7,800 that 60 columns of 130 take.
  const across = await slow({ axis: 'scrollLeft', step: 50 });
  await page.locator('#select').click();
  const changed = [];
  for (let second = 0; second < 5; second++) changed.push(await time('press', '#change', firstRow));
  // `#change` is pressed at frames 30 and 90. Two of 120 frames are 1.7 %, which a share of 0.95
  // would pass over; 0.99 still reaches them.
  const changing = at(await time('scroll', scrolling, { presses: '#change' }), 0.99);
  const filtered = await time('type', field, 'gateway 9', firstRow);
  // Takes the table down, so that `#open` builds a new one in the next round.
  await page.locator('#leave').click();
  return {
    'to show it': shown,
    'to sort it': median(sorted),
    'to filter it': filtered,
    'to show changed rows': median(changed),
    'slow frame, scrolling down (95 %)': down,
    'slow frame, scrolling across (95 %)': across,
    'slowest frame, while rows change every second': changing,
  };
}

console.log('A table of 10,000 rows and 60 columns');
const folder = 'dist-bench';
/**
 * The plugins are TypeScript, which Vite loads here; with `configFile: false` below, they and the
 * alias have to be given by hand.
 */
const { styleVocabulary } = (await runnerImport('./tools/styleVocabulary.ts')).module;
const { iconSprite } = (await runnerImport('./tools/iconSprite.ts')).module;
// Reading the plugins has left it at "development", and React would be the slow one.
process.env.NODE_ENV = 'production';
await build({
  configFile: false,
  logLevel: 'error',
  base: './',
  plugins: [styleVocabulary(), iconSprite()],
  resolve: { alias: { '@': resolve('src') } },
  build: {
    outDir: folder,
    rolldownOptions: { input: ['bench/table/index.html', 'bench/table/grid.html'] },
  },
});
const server = await preview({
  configFile: false,
  build: { outDir: folder },
  preview: { port: 8095 },
});
const browser = await launch();
/**
 * `Promise.all` keeps the order of the files, so `ours` is index.html and `theirs` is grid.html.
 */
const [ours, theirs] = await Promise.all(
  ['index.html', 'grid.html'].map((file) =>
    openPage(browser, `${server.resolvedUrls.local[0]}bench/table/${file}`),
  ),
);
await compare(
  ROUNDS,
  { name: 'application', measure: () => measure(ours, table) },
  { name: 'ag-grid', measure: () => measure(theirs, grid) },
);
// The server reads from the folder, so the folder goes last.
await browser.close();
await server.close();
await rm(folder, { recursive: true });
