/*
 * Checks which `null` entries `withoutEmptyPlaces` takes out of parsed answers, and the number it
 * reports.
 */
import { expect, it } from 'vitest';
import { withoutEmptyPlaces } from './withoutEmptyPlaces';

it.each([
  ['records', [{ id: 1 }, null], [{ id: 1 }], 1],
  [
    'records inside an answer',
    { data: { sites: [null, { ports: [null] }] } },
    { data: { sites: [{ ports: [] }] } },
    2,
  ],
  ['texts', { dns: ['192.0.2.1', null] }, { dns: ['192.0.2.1'] }, 1],
  ['fields', { name: null }, { name: null }, 0],
  ['a series', { delay: [null, 12, null] }, { delay: [null, 12, null] }, 0],
  ['a series of texts', { errors: ['0', null, '2.5'] }, { errors: ['0', null, '2.5'] }, 0],
])('takes nothing but empty records out of %s', (_, answer, expected, expectedCount) => {
  // The indented text has line breaks around each `null`, and the pattern must find it there too.
  for (const space of [0, 2]) {
    // Stays 0 where nothing is taken out, as `note` is not called then.
    let count = 0;
    const text = JSON.stringify(answer, null, space);
    const note = (taken: number) => {
      count = taken;
    };
    expect(withoutEmptyPlaces(JSON.parse(text), text, note)).toEqual(expected);
    expect(count).toBe(expectedCount);
  }
});
