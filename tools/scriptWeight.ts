import { gzipSync } from 'node:zlib';
import type { Plugin, Rolldown } from 'vite';

/** What a first visit loads until a screen shows, by the names of its scripts, and what it should weigh. */
const screens = [
  { name: 'The sign-in screen', chunks: ['signIn'], goal: 160 },
  { name: 'The sites list', chunks: ['signIn', 'firstList'], goal: 275 },
];

/** Says after each build how much script the first screens need; a feature more never stops a build. */
export function scriptWeight(): Plugin {
  return {
    name: 'script-weight',
    apply: 'build',
    writeBundle(_options, bundle) {
      // The gallery has other screens.
      if (!bundle['index.html']) return;
      for (const { name, chunks, goal } of screens) {
        const weight = Math.round(bytesOf(chunks, bundle) / 1000);
        console.log(`${name} needs ${weight} KB of compressed script (the goal is ${goal}).`);
      }
    },
  };
}

function bytesOf(names: string[], bundle: Rolldown.OutputBundle): number {
  const needed = new Map<string, number>();
  const need = (fileName: string) => {
    const chunk = bundle[fileName];
    if (chunk?.type !== 'chunk' || needed.has(fileName)) return;
    needed.set(fileName, gzipSync(chunk.code).length);
    chunk.imports.forEach(need);
  };
  for (const chunk of Object.values(bundle)) {
    if (chunk.type === 'chunk' && (chunk.isEntry || names.includes(chunk.name))) {
      need(chunk.fileName);
    }
  }
  return [...needed.values()].reduce((sum, bytes) => sum + bytes, 0);
}
