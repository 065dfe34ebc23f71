/*
 * Reads the stylesheets under src and fails when two feature folders both style the same class on
 * its own.
 */
import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

const sheets = Object.keys(import.meta.glob('/src/**/*.css'));

/** The classes whose looks a sheet decides by itself, not only inside something else. */
function classesOf(file: string): string[] {
  const sheet = readFileSync(`.${file}`, 'utf8').replace(/\/\*[\s\S]*?\*\//g, '');
  const selectors = [...sheet.matchAll(/([^{}]+)\{/g)].flatMap(([, rule = '']) => rule.split(','));
  // `.row` counts, while `.list .row` and `.row:hover` don't.
  return selectors.map((selector) => selector.trim()).filter((one) => /^\.[\w-]+$/.test(one));
}

it('no class has its looks from two features: the styles of a screen stay when people leave it', () => {
  const owners = new Map<string, string>();
  const shared = sheets.flatMap((file) => {
    // '/src/sites/list.css' splits into '', 'src' and 'sites', so the third part is the feature.
    const [, , feature = ''] = file.split('/');
    return classesOf(file).filter((name) => {
      const owner = owners.get(name) ?? feature;
      owners.set(name, owner);
      return owner !== feature;
    });
  });
  // If the sheets were not found or not understood, the check below would pass on nothing.
  expect(owners.size).toBeGreaterThan(100);
  expect(shared).toEqual([]);
});
