const isBookkeeping = (key: string) => key.startsWith('$') || key === '__typename';

/** Thousands of records have the same few keys. */
const knownKeys = new Map<string, string>();

/** As the store names it: "loaded-packet_loss" is "loadedPacketLoss". */
export function groomedKey(key: string): string {
  const groomed = knownKeys.get(key) ?? camelCase(key);
  knownKeys.set(key, groomed);
  return groomed;
}

function camelCase(key: string): string {
  const [first = '', ...others] = key.split(/[_\-\s]+|(?<=[a-z\d])(?=[A-Z])/).filter(Boolean);
  return [
    first.toLowerCase(),
    ...others.map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase()),
  ].join('');
}

/** Turns what the service sends into the store's form: a deep copy with keys in camel case. */
export function groomDto<Groomed>(value: unknown): Groomed {
  return groom(value) as Groomed;
}

/** Grooms the records of a list. Callers may name a model and a check, as they once did: neither has an effect. */
export const createDtoMapper =
  <Dto, Row = Dto>(
    _model?: { fields?: object } | null,
    transform: (groomed: Dto) => Row = (groomed) => groomed as unknown as Row,
    _skipsCheck?: boolean,
  ) =>
  (records: readonly unknown[]): Row[] =>
    records.map((record) => transform(groomDto(record)));

function groom(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(groom);
  const prototype = Object.getPrototypeOf(value);
  if (prototype === Object.prototype || prototype === null) {
    return Object.fromEntries(
      Object.entries(value)
        .filter(([key]) => !isBookkeeping(key))
        .map(([key, inner]) => [groomedKey(key), groom(inner)]),
    );
  }
  // What makes a date lies in no field.
  if (value instanceof Date) return new Date(value);
  const copy = Object.create(prototype);
  for (const [key, inner] of Object.entries(value)) copy[key] = groom(inner);
  return copy;
}
