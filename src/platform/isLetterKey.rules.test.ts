import { expect, it } from 'vitest';
import { isLetterKey } from './isLetterKey';

it.each([
  ['f', 'KeyF', false, true],
  ['F', 'KeyF', false, true],
  // A French keyboard has its A where others have Q.
  ['a', 'KeyQ', false, false],
  ['а', 'KeyF', false, true],
  ['ы', 'KeyS', false, false],
  ['[', 'KeyF', true, false],
])('%s at the place %s, with Alt: %s, is an F: %s', (key, code, altKey, expected) => {
  expect(isLetterKey({ key, code, altKey } as KeyboardEvent, 'f')).toBe(expected);
});
