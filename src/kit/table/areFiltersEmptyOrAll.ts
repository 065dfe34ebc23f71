/** Nothing that a filter could look for: no value, an empty one, or a bare figure or switch. */
const isBlank = (value: unknown) =>
  value === null ||
  (typeof value === 'object'
    ? Object.keys(value).length === 0
    : typeof value !== 'string' || !value);

/**
 * Whether a filter lets everything through. Besides texts a filter may hold groups of choices, each
 * of which can be "ALL".
 */
export function areFiltersEmptyOrAll(value: unknown): boolean {
  if (isBlank(value)) return true;
  const entries = typeof value === 'string' ? [...value] : Object.values(value as object);
  return !entries.some(
    (entry) => !isBlank(entry) && Object.values(entry).some((choice) => choice !== 'ALL'),
  );
}
