/*
 * Runs `placeOf` over a table of locations: numbers and numeric strings give the same place, 0 is
 * a valid latitude, and a missing, unreadable or out-of-range coordinate, such as latitude 530,
 * gives undefined.
 */
import { expect, it } from 'vitest';
import { placeOf } from './placeOf';

it.each([
  [
    { latitude: 53.5, longitude: 10 },
    { latitude: 53.5, longitude: 10 },
  ],
  [
    { latitude: '53.5', longitude: '10' },
    { latitude: 53.5, longitude: 10 },
  ],
  [
    { latitude: 0, longitude: -60 },
    { latitude: 0, longitude: -60 },
  ],
  [{ latitude: null, longitude: null }, undefined],
  [{ latitude: 53.5 }, undefined],
  [{ latitude: 530, longitude: 10 }, undefined],
  ['Hamburg', undefined],
  [null, undefined],
  [undefined, undefined],
])('%j is at %j', (location, place) => {
  expect(placeOf(location as never)).toEqual(place);
});
