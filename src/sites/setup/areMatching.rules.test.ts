/*
 * Checks areMatching for one name: missing records, an extra field, a number against a string, and
 * one-sided absence.
 */
import { expect, it } from 'vitest';
import { areMatching } from './areMatching';

it.each([
  [undefined, null, true],
  [{ a: 1 }, { a: 1, b: 2 }, true],
  [{ a: 1 }, { a: '1' }, false],
  [{ a: 1 }, undefined, false],
])('%o and %o hold the same as "a": %s', (first, second, expected) => {
  expect(areMatching(first, second)('a')).toBe(expected);
});
