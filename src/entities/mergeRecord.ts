interface Options {
  /** The record is all that the service has to say: what its lists lack is gone. */
  isWhole?: boolean;
}

/**
 * Takes a record into an object in place. Nested records merge field by field, and so do the lists
 * of a partial record; a field without a value keeps the old one, null replaces it.
 */
export function mergeRecord(
  target: object,
  record: object,
  { isWhole = false }: Options = {},
): void {
  for (const [name, value] of Object.entries(record)) {
    // A name like this would change what the object is.
    if (value === undefined || name === '__proto__') continue;
    // What the object works out by itself refuses to be set, and stays.
    Reflect.set(target, name, merged(Reflect.get(target, name), value, isWhole));
  }
}

/** Copies as it goes, so that a later change of the object leaves the answer as it came. */
function merged(old: unknown, value: unknown, isWhole: boolean): unknown {
  if (Array.isArray(value)) {
    const kept = isWhole || !Array.isArray(old) ? [] : old.slice(value.length);
    const replaced = value.map((item, index) =>
      merged(isWhole || !Array.isArray(old) ? undefined : old[index], item, isWhole),
    );
    return [...replaced, ...kept];
  }
  if (!isPlain(value)) return value;
  const record = isPlain(old) ? old : {};
  mergeRecord(record, value, { isWhole });
  return record;
}

const isPlain = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
