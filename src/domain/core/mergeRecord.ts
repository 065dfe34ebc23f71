interface Options {
  /** The record is all that the service has to say: what its lists lack is gone. */
  isWhole?: boolean;
  /** Fields that the caller takes in by itself. */
  except?: ReadonlySet<string>;
}

type Fields = Record<string, unknown>;

/**
 * Takes a record into an object in place. Nested records merge field by field, and so do the lists
 * of a partial record; a field without a value keeps the old one, null replaces it. What is taken
 * is copied, so a later change of the object leaves the answer as it came.
 */
export function mergeRecord(
  target: object,
  record: object,
  { isWhole = false, except }: Options = {},
): void {
  merge(target as Fields, record as Fields, isWhole, except);
}

function merge(
  target: Fields,
  record: Fields,
  isWhole: boolean,
  except?: ReadonlySet<string>,
): Fields {
  for (const name in record) {
    const value = record[name];
    if (value === undefined || !isSafe(name) || except?.has(name)) continue;
    target[name] = merged(target[name], value, isWhole);
  }
  return target;
}

function merged(old: unknown, value: unknown, isWhole: boolean): unknown {
  if (isPlain(value) && isPlain(old)) return merge(old, value, isWhole);
  if (isWhole || !Array.isArray(value) || !Array.isArray(old)) return copy(value);
  const replaced = value.map((item, index) => merged(old[index], item, isWhole));
  return [...replaced, ...old.slice(value.length)];
}

function copy(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(copy);
  return isPlain(value) ? merge({}, value, true) : value;
}

/** A field of this name would change what the object is. */
const isSafe = (name: string): boolean => name !== '__proto__';

const isPlain = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
