/*
 * Pins down how predictions become suggestion texts and how the parts of a place become an
 * address. The cases cover number placement, the choice between town names, both forms of
 * coordinates and missing data.
 */
import { expect, it } from 'vitest';
import { toAddress, toSuggestion } from './placeAddress';

// A number joins its street from either side, but only if a further term follows. A lone term gets
// "-" as its second text.
it.each([
  [['12', 'Quay Street', 'Bristol', 'UK'], '12 Quay Street', 'Bristol, UK'],
  [['Hafenweg', '7', 'Bremen'], 'Hafenweg 7', 'Bremen'],
  [['Bristol', 'UK'], 'Bristol', 'UK'],
  [['Harbour Road', 'Bristol', 'UK'], 'Harbour Road', 'Bristol, UK'],
  [['Iceland'], 'Iceland', '-'],
])('suggests %j as "%s", "%s"', (terms, main, additional) => {
  const prediction = { place_id: 'p1', terms: terms.map((value) => ({ value })) };
  expect(toSuggestion(prediction)).toEqual({ main, additional, placeId: 'p1' });
});

it('reads the address and the position of a place', () => {
  // The second type is there to be ignored: only the first one decides.
  const part = (type: string, long_name: string, short_name = long_name) => ({
    types: [type, 'political'],
    long_name,
    short_name,
  });
  const address_components = [
    part('street_number', '12'),
    part('route', 'Quay Street', 'Quay St'),
    part('locality', 'Bristol'),
    part('administrative_area_level_1', 'England', 'ENG'),
    part('administrative_area_level_2', 'Avon'),
    part('country', 'United Kingdom', 'GB'),
    part('postal_code', 'BS1 4'),
  ];
  const location = { latitude: 51.4, longitude: -2.6 };
  // These differ from `location`, so the result shows which of the two was used.
  const access_points = [{ location: { latitude: () => 51, longitude: () => -2 } }];
  expect(toAddress({ address_components, geometry: { location, access_points } })).toEqual({
    street: '12 Quay Street',
    city: 'Bristol',
    state: 'ENG',
    country: { full_name: 'United Kingdom', iso_code: 'GB' },
    zip: 'BS1 4',
    ...location,
  });
  // The locality wins in either order, and the postal town only fills a gap.
  const [village, town] = [part('locality', 'Pill'), part('postal_town', 'Bristol')];
  expect(toAddress({ address_components: [town] })).toEqual({ city: 'Bristol' });
  expect(toAddress({ address_components: [town, village] })).toEqual({ city: 'Pill' });
  expect(toAddress({ address_components: [village, town] })).toEqual({ city: 'Pill' });
  expect(toAddress({ geometry: { access_points } })).toEqual({ latitude: 51, longitude: -2 });
  expect(toAddress({})).toEqual({});
});
