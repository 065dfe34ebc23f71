/*
 * Compares the paths of all source files in lower case, without their endings.
 */
import { expect, it } from 'vitest';

const files = Object.keys(import.meta.glob('/src/**/*.{ts,tsx}'));

it('has no two files whose names only their capitals tell apart: some systems load the wrong one', () => {
  const names = files.map((file) => file.replace(/\.tsx?$/, '')).sort();
  // The last of several equal keys wins, so an earlier name differs from it.
  const seen = new Map(names.map((name) => [name.toLowerCase(), name]));
  expect(names.filter((name) => seen.get(name.toLowerCase()) !== name)).toEqual([]);
});
