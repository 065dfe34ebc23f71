import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { type Plugin, runnerImport } from 'vite';

const moduleId = 'virtual:icon-sprite';
const fileName = 'icons.svg';

/**
 * One SVG sprite out of all `*.icons.ts` files. Each exports `icons`: our name of the icon to the
 * name of a line icon, or to a picture of our own beside the file ('./logo.svg').
 */
export function iconSprite(): Plugin {
  let sprite = '';
  return {
    name: 'icon-sprite',
    async buildStart() {
      sprite = await drawSprite(resolve('src'));
    },
    configureServer(server) {
      server.middlewares.use(`/${fileName}`, async (_request, response) => {
        response.setHeader('Content-Type', 'image/svg+xml');
        response.end(await drawSprite(resolve('src')));
      });
    },
    /** Browsers ask for it with each new icon, also while offline; its address carries its version. */
    configurePreviewServer({ middlewares }) {
      middlewares.use(`/${fileName}`, (_request, response, next) => {
        response.setHeader('Cache-Control', 'max-age=31536000, immutable');
        next();
      });
    },
    resolveId: (id) => (id === moduleId ? `\0${moduleId}` : undefined),
    load(id) {
      if (id !== `\0${moduleId}`) return undefined;
      const version = createHash('sha256').update(sprite).digest('hex').slice(0, 8);
      return `export const spriteAddress = '${fileName}?${version}';`;
    },
    generateBundle() {
      this.emitFile({ type: 'asset', fileName, source: sprite });
    },
  };
}

async function drawSprite(folder: string): Promise<string> {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.icons.ts'))
    .map((file) => join(folder, file));
  const symbols = await Promise.all(
    files.map(async (file) => {
      const { module } = await runnerImport<{ icons: Record<string, string> }>(file);
      return Object.entries(module.icons).map(([name, picture]) =>
        drawSymbol(name, pictureFile(picture, file)),
      );
    }),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg">${symbols.flat().join('')}</svg>`;
}

function pictureFile(picture: string, declaredIn: string): string {
  return picture.startsWith('.')
    ? resolve(dirname(declaredIn), picture)
    : resolve('node_modules/lucide-static/icons', `${picture}.svg`);
}

function drawSymbol(name: string, file: string): string {
  const svg = readFileSync(file, 'utf8').replace(/<!--.*?-->/gs, '');
  const [, attributes = '', content = ''] = /<svg([^>]*)>(.*)<\/svg>/s.exec(svg) ?? [];
  const kept = [
    ...attributes.matchAll(/\b(viewBox|fill|stroke|stroke-linecap|stroke-linejoin)="[^"]*"/g),
  ];
  return `<symbol id="${name}" ${kept.map(([attribute]) => attribute).join(' ')}>${content.replace(/\s+/g, ' ').trim()}</symbol>`;
}
