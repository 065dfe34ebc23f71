// Everything that must hold before a change lands, in one run with one closing line.
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import './install.mjs';
import { ensureChromium } from './chromium.mjs';

// `npm test -- src/sites` runs the tests of one folder, while something is being built. Words that were
// forgotten show in no other test of that folder; and whoever waits for a wrong query waits 10 seconds.
const chosen = process.argv.slice(2);
if (chosen.length > 0) {
  const { status } = spawnSync('npx', ['vitest', 'run', ...chosen, 'src/platform/textsTravel'], {
    stdio: 'inherit',
    env: { TEST_PATIENCE: '10000', ...process.env },
  });
  process.exit(status ?? 1);
}

const reports = mkdtempSync(join(tmpdir(), 'tarvex-tests-'));
let passed = 0;
let failed = 0;
/** Repeated at the end, where people look first. */
const failures = [];

function run(title, command, args, env = {}) {
  console.log(`\n— ${title}`);
  const { status } = spawnSync('npx', [command, ...args], {
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });
  return status === 0;
}

function count(title, isGood) {
  if (isGood) {
    passed += 1;
  } else {
    failed += 1;
    failures.push(title);
  }
}

function readReport(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return undefined;
  }
}

for (const [title, command, args] of [
  ['Type check', 'tsc', []],
  ['Lint, format and import arrows', 'biome', ['check']],
]) {
  count(title, run(title, command, args));
}

const isWhole = ({ status }) => status === 'passed';

/** Unit tests of some files, or of all. */
function runUnits(title, files = []) {
  const report = join(reports, `${title}.json`);
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${report}`];
  const isGood = run(title, 'vitest', ['run', ...reporters, ...files]);
  const results = readReport(report)?.testResults ?? [];
  for (const { name, message, assertionResults } of results) {
    const file = relative('.', name);
    if (message) failures.push(`${title}: ${file}: ${message}`);
    for (const { fullName, failureMessages } of assertionResults) {
      if (failureMessages.length === 0) continue;
      failures.push(`${title}: ${file}: ${fullName}\n${failureMessages.join('\n')}`);
    }
  }
  return { isGood, results };
}

let units = runUnits('Unit tests');
if (!units.isGood) {
  // A busy machine may fail a test once: its file has a second try, with nothing left of the first.
  const failedFiles = units.results.filter((file) => !isWhole(file)).map(({ name }) => name);
  const second = runUnits('Second try of unit tests', failedFiles);
  const kept = failedFiles.length > 0 ? units.results.filter(isWhole) : [];
  units = { isGood: second.isGood, results: [...kept, ...second.results] };
}
const outcomes = units.results.flatMap(({ assertionResults }) => assertionResults);
const failedUnits = outcomes.filter(({ status }) => status === 'failed').length;
passed += outcomes.filter(isWhole).length;
failed += failedUnits;
if (!units.isGood && failedUnits === 0) count('Unit tests', false);

if (ensureChromium()) {
  const browserReport = join(reports, 'browser.json');
  const options = ['--retries=1', '--reporter=list,json'];
  const isBrowserGood = run('Browser tests', 'playwright', ['test', ...options], {
    PLAYWRIGHT_JSON_OUTPUT_FILE: browserReport,
  });
  const browser = readReport(browserReport)?.stats;
  passed += (browser?.expected ?? 0) + (browser?.flaky ?? 0);
  failed += browser?.unexpected ?? 0;
  if (!isBrowserGood && !browser?.unexpected) count('Browser tests', false);
} else {
  count('Browser tests: not tried, so not known to hold', false);
}

rmSync(reports, { recursive: true, force: true });
for (const failure of failures) console.log(`\n✘ ${failure}`);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed === 0 ? 0 : 1);
