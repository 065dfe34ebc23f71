// Runs before anything is installed, so it uses only what Node.js brings.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const installed = `${root}node_modules/.package-lock.json`;
const wanted = `${root}package-lock.json`;

/**
 * npm writes this inner lock file as it installs, so a package-lock.json changed since then is
 * newer and leads to `npm ci`, as does a missing node_modules.
 */
const isCurrent = existsSync(installed) && statSync(installed).mtimeMs >= statSync(wanted).mtimeMs;

if (!isCurrent) {
  console.log('Installing packages…');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  // `status` is null when npm was killed or never started.
  if (status !== 0) process.exit(status ?? 1);
}
