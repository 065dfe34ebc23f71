// Everything that must hold before a change lands, in one run with one closing line.
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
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

const unitReport = join(reports, 'unit.json');
// A busy machine may fail a test once: a second try counts, and is named at the end.
const isUnitGood = run('Unit tests', 'vitest', [
  'run',
  '--retry=1',
  '--reporter=default',
  '--reporter=json',
  `--outputFile.json=${unitReport}`,
]);
const unit = readReport(unitReport);
passed += unit?.numPassedTests ?? 0;
failed += unit?.numFailedTests ?? 0;
for (const { name, message, assertionResults } of unit?.testResults ?? []) {
  const file = relative('.', name);
  if (message) failures.push(`${file}: ${message}`);
  for (const { status, fullName, failureMessages } of assertionResults) {
    if (failureMessages.length === 0) continue;
    const outcome = status === 'failed' ? 'failed' : 'passed at the second try only';
    failures.push(`${file}: ${fullName} (${outcome})\n${failureMessages.join('\n')}`);
  }
}
if (!isUnitGood && !unit?.numFailedTests) count('Unit tests', false);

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
