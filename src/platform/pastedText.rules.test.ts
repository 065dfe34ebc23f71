import { expect, it } from 'vitest';
import { isFoundIn } from './pastedText';

it.each([
  ['Büro\u00a0am Markt', 'büro am', true],
  ['Alder\u200b Clinic', 'ALDER\u3000CLINIC', true],
  ['İzmir', 'izmir', true],
  ['DIYARBAKIR', 'dıyarbakır', true],
  // A name and what else its row is found by.
  ['Alder Clinic\nOffice', 'clinic office', false],
  [undefined, 'clinic', false],
])('of %j the search for %j is right: %s', (text, search, expected) => {
  expect(isFoundIn(text, search)).toBe(expected);
});
