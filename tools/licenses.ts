import { readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { Plugin } from 'vite';

const FILE = 'licenses.md';
/** What the bundler doesn't see: libraries of workers, the font, the icons. */
const UNSEEN = ['exceljs', 'cytoscape-dagre', '@fontsource-variable/inter', 'lucide-static'];

/** The texts of all licences travel with the build in one file. */
export function licenses(): Plugin {
  return {
    name: 'licenses',
    apply: 'build',
    enforce: 'post',
    config: () => ({ build: { license: { fileName: FILE } } }),
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        const file = bundle[FILE];
        if (file?.type !== 'asset') throw new Error(`The bundler wrote no ${FILE}.`);
        const inside = readFileSync(resolve('tools/licensesInside.md'), 'utf8');
        file.source = [file.source, ...UNSEEN.map(textOf), inside].join('\n');
      },
    },
  };
}

function textOf(name: string): string {
  const folder = resolve('node_modules', name);
  const { version, license } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  return `## ${name} - ${version} (${license})\n\n${readFileSync(join(folder, 'LICENSE'), 'utf8')}`;
}
