/*
 * Converts answers of the places service into what the chooser shows and reports. `toSuggestion`
 * splits a prediction into a main and an additional text, and `toAddress` gathers the parts of a
 * place. Parts that the service leaves out stay absent from the address.
 */
import type { Place, Position, Prediction } from './placesService';

export interface AddressTexts {
  street: string;
  city: string;
  state: string;
  zip: string;
  country: { full_name: string; iso_code: string };
}

export interface Address extends Partial<AddressTexts> {
  latitude?: number;
  longitude?: number;
}

export interface Suggestion {
  main: string;
  additional: string;
  placeId: string;
}

/**
 * Digits only, so "12a" does not count.
 */
const isNumber = (text: string | undefined) => text !== undefined && /^\d+$/.test(text);

/** A house number belongs to its street, on whichever side of it a country writes it. */
export function toSuggestion({ terms, place_id }: Prediction): Suggestion {
  const [first = '', second, ...others] = terms.map(({ value }) => value);
  // Needs three terms or more. "12", "Quay Street", "Bristol", "UK" gives "12 Quay Street" and
  // "Bristol, UK"; with two terms the second stays additional.
  const hasNumber = others.length > 0 && (isNumber(first) || isNumber(second));
  const rest = hasNumber || second === undefined ? others : [second, ...others];
  return {
    main: hasNumber ? `${first} ${second}` : first,
    additional: rest.join(', ') || '-',
    placeId: place_id,
  };
}

export function toAddress({ address_components = [], geometry }: Place): Address {
  const address: Address = {};
  for (const { types, long_name, short_name } of address_components) {
    const [type] = types;
    if (type === 'street_number' || type === 'route') {
      const part = type === 'route' ? long_name : short_name;
      // Joined in the order received, so the number may stand before or after the street.
      address.street = address.street ? `${address.street} ${part}` : part;
    }
    if (type === 'locality') address.city = long_name;
    // Most British places name no other town.
    if (type === 'postal_town') address.city ??= long_name;
    if (type === 'administrative_area_level_1') address.state = short_name;
    if (type === 'postal_code') address.zip = short_name;
    if (type === 'country') address.country = { full_name: long_name, iso_code: short_name };
  }
  // An access point is used only when the place has no location of its own; with neither, the
  // address has no coordinates.
  const position = geometry?.location ?? geometry?.access_points?.[0]?.location;
  return position
    ? {
        ...address,
        latitude: coordinate(position, 'latitude'),
        longitude: coordinate(position, 'longitude'),
      }
    : address;
}

function coordinate(position: Position, name: keyof Position): number {
  const value = position[name];
  // Called on its position, which it may read.
  return typeof value === 'function' ? value.call(position) : value;
}
