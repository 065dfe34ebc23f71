// Finds the browser for the browser tests, and installs one where none is found.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function onPath() {
  for (const name of names) {
    const { status, stdout } = spawnSync('which', [name], { encoding: 'utf8' });
    if (status === 0) return stdout.trim();
  }
  return undefined;
}

/** The full path of a Chromium; undefined when the test tool keeps one of its own. */
export function findChromium() {
  const set = process.env.CHROMIUM;
  return set && existsSync(set) ? set : onPath();
}

/** False, with a word about it, where there is none and none can be installed. */
export function ensureChromium() {
  if (findChromium()) return true;
  try {
    installChromium();
    return true;
  } catch {
    console.log(
      "Chromium can't be installed here: CHROMIUM=/path/to/chromium names one that you have.",
    );
    return false;
  }
}

function installChromium() {
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium…');
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    execFileSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'], {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  } else {
    execFileSync('npx', ['playwright', 'install', 'chromium'], { stdio: 'inherit' });
  }
}
