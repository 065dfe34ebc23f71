/*
 * Reads every stylesheet under src and fails when the same class is styled from two top folders.
 * It collects the folders of each class in a map and then looks for classes with more than one.
 */
import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

const sheets = Object.keys(import.meta.glob('/src/**/*.css'));

/** The classes that a stylesheet gives a look to by their name alone. */
function classesOf(sheet: string): string[] {
  // Comments go first, since they could hold braces; then whatever stands before an opening brace
  // counts as a selector list.
  const rules = sheet.replace(/\/\*[\s\S]*?\*\//g, '').matchAll(/([^{}]+)\{/g);
  const selectors = [...rules].flatMap(([, selector = '']) => selector.split(','));
  // Only a selector that is one class and nothing else passes: ".tvx-a" does, ".tvx-a:hover" and
  // ".tvx-a .b" do not.
  return selectors.map((one) => one.trim()).filter((one) => /^\.tvx-[\w-]+$/.test(one));
}

it('never styles a class in two folders: styles stay when their screen is left', () => {
  const folders = new Map<string, Set<string>>();
  for (const file of sheets) {
    // "/src/kit/table/ChoiceList.css" splits into "", "src", "kit" and so on, so part 2 is "kit".
    const folder = file.split('/')[2] ?? '';
    for (const name of classesOf(readFileSync(`.${file}`, 'utf8'))) {
      folders.set(name, (folders.get(name) ?? new Set()).add(folder));
    }
  }
  // Guards the check below, which would also pass if the search found no stylesheets or classes.
  expect(folders.size).toBeGreaterThan(100);
  expect([...folders].filter(([, owners]) => owners.size > 1)).toEqual([]);
});
