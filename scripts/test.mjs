// Everything that must hold before a change lands, in one run with one closing line.
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import './install.mjs';
import { ensureChromium } from './chromium.mjs';

// `npm test -- src/sites` runs the tests of one folder, while something is being built.
const chosen = process.argv.slice(2);
if (chosen.length > 0) {
  process.exit(spawnSync('npx', ['vitest', 'run', ...chosen], { stdio: 'inherit' }).status ?? 1);
}

const reports = mkdtempSync(join(tmpdir(), 'tarvex-tests-'));
let passed = 0;
let failed = 0;

function run(title, command, args, env = {}) {
  console.log(`\n— ${title}`);
  const { status } = spawnSync('npx', [command, ...args], {
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });
  return status === 0;
}

function count(isGood) {
  if (isGood) passed += 1;
  else failed += 1;
}

function readReport(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return undefined;
  }
}

count(run('Type check', 'tsc', []));
count(run('Lint, format and import arrows', 'biome', ['check']));

const unitReport = join(reports, 'unit.json');
const isUnitGood = run('Unit tests', 'vitest', [
  'run',
  '--reporter=default',
  '--reporter=json',
  `--outputFile.json=${unitReport}`,
]);
const unit = readReport(unitReport);
passed += unit?.numPassedTests ?? 0;
failed += unit?.numFailedTests ?? 0;
if (!isUnitGood && !unit?.numFailedTests) failed += 1;

if (ensureChromium()) {
  const browserReport = join(reports, 'browser.json');
  const isBrowserGood = run('Browser tests', 'playwright', ['test', '--reporter=list,json'], {
    PLAYWRIGHT_JSON_OUTPUT_FILE: browserReport,
  });
  const browser = readReport(browserReport)?.stats;
  passed += (browser?.expected ?? 0) + (browser?.flaky ?? 0);
  failed += browser?.unexpected ?? 0;
  if (!isBrowserGood && !browser?.unexpected) failed += 1;
} else {
  // What was not tried is not known to hold.
  failed += 1;
}

rmSync(reports, { recursive: true, force: true });
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed === 0 ? 0 : 1);
