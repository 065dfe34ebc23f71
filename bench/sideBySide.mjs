// What the measurements beside another library share: they alternate in one run, and only the ratio counts.
import { readFile } from 'node:fs/promises';
import { chromium } from '@playwright/test';
import { ensureChromium, findChromium } from '../scripts/chromium.mjs';

export const at = (numbers, share) =>
  numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length * share)];

export const median = (numbers) => at(numbers, 0.5);

export function launch() {
  if (!ensureChromium()) process.exit(1);
  return chromium.launch({
    ...(findChromium() && { executablePath: findChromium() }),
    // A frame lasts as long as its work, not until the next beat of the screen.
    args: ['--disable-frame-rate-limit', '--disable-gpu-vsync'],
  });
}

export async function openPage(browser, address) {
  const page = await browser.newPage({ viewport: { width: 1440, height: 900 } });
  await page.addInitScript(await readFile('bench/stopwatch.js', 'utf8'));
  await page.goto(address);
  return page;
}

/** Measures both in turns and prints the medians of each figure with their ratio. */
export async function compare(rounds, ours, theirs) {
  const measured = { ours: [], theirs: [] };
  for (let round = 0; round < rounds; round++) {
    measured.ours.push(await ours.measure());
    measured.theirs.push(await theirs.measure());
  }
  const report = {};
  for (const figure of Object.keys(measured.ours[0])) {
    const [own, other] = [measured.ours, measured.theirs].map((all) =>
      median(all.map((one) => one[figure])),
    );
    report[figure] = {
      [ours.name]: own.toFixed(1),
      [theirs.name]: other.toFixed(1),
      ratio: (own / other).toFixed(2),
    };
  }
  console.log(`Milliseconds, medians of ${rounds} rounds`);
  console.table(report);
}
