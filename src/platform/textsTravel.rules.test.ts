import { posix } from 'node:path';
import { expect, it } from 'vitest';

const sources = import.meta.glob<string>(['/src/**/*.{ts,tsx}', '!/src/**/*.test.*'], {
  eager: true,
  query: '?raw',
  import: 'default',
});
const dictionaries = import.meta.glob<Record<string, unknown>>('/src/**/*.texts.ts', {
  eager: true,
});

/** They come with the first script. */
const ALWAYS_THERE = '/src/kit/kit.texts.ts';

const keysOf = (dictionary: object, path = ''): string[] =>
  Object.entries(dictionary).flatMap(([name, text]) =>
    typeof text === 'object' ? keysOf(text, `${path}${name}.`) : [path + name],
  );

const entries = Object.entries(dictionaries).flatMap(([file, exported]) =>
  Object.values(exported)
    .filter((one) => typeof one === 'object' && one !== null)
    .flatMap((dictionary) => keysOf(dictionary as object).map((key) => [key, file] as const)),
);
const home = new Map(entries);

/** With the texts of its constants in the place of their names, as in `${MENU}.PIN_COLUMN`. */
const withConstants = (code: string): string =>
  [...code.matchAll(/const (\w+) =\s*'([^']+)'/g)].reduce(
    (all, [, name, text = '']) => all.replaceAll(`\${${name}}`, () => text),
    code,
  );

/**
 * A word such as 'ALL' is often a value of the service; with a dot, or given to `translate`, it is a key. Of
 * one whose end follows from a value there is the beginning, with the "$" of that value.
 */
function keysNamedIn(source: string): string[] {
  const code = withConstants(source.replace(/\/\*[\s\S]*?\*\/|^\s*\/\/.*$/gm, ''));
  const dotted = [...code.matchAll(/['`]([A-Z][\w-]*(?:\.[\w-]+)+)['`]/g)];
  const translated = [...code.matchAll(/translate\(\s*['`]([^'`$]+)['`]/g)];
  const begun = [...code.matchAll(/`([A-Z][\w-]*\.[\w.-]*\$)\{/g)];
  return [...dotted, ...translated, ...begun].map(([, key = '']) => key);
}

/** Where the text of a key stands, or of all that begin like it. */
const homesOf = (key: string): (string | undefined)[] =>
  key.endsWith('$')
    ? entries.flatMap(([other, file]) => (other.startsWith(key.slice(0, -1)) ? file : []))
    : [home.get(key)];

function importsOf(file: string, source: string): Set<string> {
  const paths = [...source.matchAll(/(?:from|import)\s*'([^']+\.texts)'/g)];
  return new Set(
    paths.map(([, path = '']) =>
      path.startsWith('@/')
        ? `/src/${path.slice(2)}.ts`
        : `${posix.join(posix.dirname(file), path)}.ts`,
    ),
  );
}

it('every file that names a text brings it along', () => {
  const forgotten = Object.entries(sources).flatMap(([file, source]) => {
    if (file.endsWith('.texts.ts')) return [];
    const imported = importsOf(file, source);
    const isThere = (texts?: string) => !texts || texts === ALWAYS_THERE || imported.has(texts);
    return keysNamedIn(source)
      .map((key) => [key, homesOf(key)] as const)
      .filter(([, homes]) => homes.length > 0 && !homes.some(isThere))
      .map(([key, [texts]]) => `${file} names ${key} of ${texts}`);
  });
  expect(forgotten).toEqual([]);
});

it('no key has two texts', () => {
  const twice = entries.filter(([key, file]) => home.get(key) !== file);
  expect(twice).toEqual([]);
});

it('manifests bring only their labels into the first script', () => {
  const heavy = Object.entries(sources).flatMap(([file, source]) =>
    // The sign-in is the first script.
    file.endsWith('.module.ts') && !file.startsWith('/src/session/')
      ? [...importsOf(file, source)].filter((texts) => !texts.endsWith('.labels.texts.ts'))
      : [],
  );
  expect(heavy).toEqual([]);
});
