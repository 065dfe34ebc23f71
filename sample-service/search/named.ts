import type { Filtering } from './select';

/** Filters given by name, as conditions: a list means one of its members, a text any part of it. */
export function named(filters: Record<string, unknown>): Filtering {
  return {
    fields: Object.entries(filters)
      .filter(([, value]) => value != null && value !== '')
      .map(([field, value]) => [
        Array.isArray(value)
          ? { field, values: value, operation: 'MATCH' }
          : { field, values: [value as string | number] },
      ]),
  };
}
