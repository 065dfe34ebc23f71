/*
 * Once the bundle is written, walks from the entry chunks and the screen's chunk through their
 * static imports, then logs the summed gzip size or fails the build.
 */
import { gzipSync } from 'node:zlib';
import type { Plugin } from 'vite';

const LIMIT = 150;
const SCREEN = 'SignInScreen';

/** Says after each build how much script the sign-in screen needs. */
export function signInWeight(): Plugin {
  return {
    name: 'sign-in-weight',
    apply: 'build',
    writeBundle(_options, bundle) {
      const needed = new Set<string>();
      const need = (fileName: string) => {
        const chunk = bundle[fileName];
        // Counts a shared chunk once, and ends the walk where chunks import each other in a
        // circle.
        if (chunk?.type !== 'chunk' || needed.has(fileName)) return;
        needed.add(fileName);
        chunk.imports.forEach(need);
      };
      for (const chunk of Object.values(bundle)) {
        if (chunk.type === 'chunk' && (chunk.isEntry || chunk.name === SCREEN))
          need(chunk.fileName);
      }
      const bytes = [...needed].reduce((sum, fileName) => {
        const chunk = bundle[fileName];
        return sum + (chunk?.type === 'chunk' ? gzipSync(chunk.code).length : 0);
      }, 0);
      const weight = Math.round(bytes / 1000);
      const message = `The sign-in screen needs ${weight} KB of compressed script (at most ${LIMIT}).`;
      // The rounded weight decides: 150,499 bytes count as 150 and pass, 150,500 as 151 and fail.
      if (weight > LIMIT) this.error(message);
      else console.log(message);
    },
  };
}
