import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { type Plugin, runnerImport } from 'vite';

/**
 * Puts the pictures of all `*.icons.ts` files into the page, where each icon finds its own at once: out
 * of a file it would be asked for again by every row of a list that scrolls. The files export `icons`:
 * our name of the icon to the name of a line icon, or to a picture of our own beside the file
 * ('./logo.svg').
 */
export function iconSprite(): Plugin {
  return {
    name: 'icon-sprite',
    transformIndexHtml: async () => [
      {
        tag: 'div',
        attrs: { id: 'icons', hidden: true },
        children: await drawSprite(resolve('src')),
        injectTo: 'body',
      },
    ],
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
  return `<symbol id="icon-${name}" ${kept.map(([attribute]) => attribute).join(' ')}>${content.replace(/\s+/g, ' ').trim()}</symbol>`;
}
