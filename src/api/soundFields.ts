type KindOf<Value> = Value extends string
  ? 'text' | 'time' | 'reading'
  : Value extends number
    ? 'number' | 'id'
    : Value extends boolean
      ? 'boolean'
      : Value extends readonly (infer Entry)[]
        ?
            | 'list'
            | (Entry extends string
                ? 'texts'
                : Entry extends number
                  ? 'ids'
                  : Entry extends object
                    ? readonly [Kinds<Entry>]
                    : never)
        : 'record' | Kinds<Value>;

/** What the fields of a record hold; fields that are not named may hold anything. */
export type Kinds<Entry> = { readonly [Name in keyof Entry]?: KindOf<NonNullable<Entry[Name]>> };

/** The kinds of a record whose type nobody knows here. */
export interface AnyKinds {
  readonly [name: string]: Kind | undefined;
}
/**
 * In brackets: a list of records that hold this. A reading is whatever a device tells, a switch too. An id
 * is a number, though it may come as a text.
 */
type Kind =
  | 'text'
  | 'time'
  | 'reading'
  | 'number'
  | 'id'
  | 'ids'
  | 'boolean'
  | 'list'
  | 'texts'
  | 'record'
  | AnyKinds
  | readonly [AnyKinds];

/**
 * The record as screens can read it. A number in place of a text becomes text; a value of any other wrong
 * kind counts as missing, so it costs no more than its own place. Only for what is shown: whatever is
 * written back stays as it came.
 */
export function soundFields<Entry extends object>(entry: Entry, kinds: Kinds<Entry>): Entry {
  return withKinds(entry, kinds as AnyKinds) as Entry;
}

function withKinds(entry: object, kinds: AnyKinds): object {
  const told = entry as Record<string, unknown>;
  let sound = told;
  for (const name in kinds) {
    const value = told[name];
    if (value === undefined || value === null) continue;
    const readable = asKind(value, kinds[name] as Kind);
    if (readable === value) continue;
    // Nearly all records are sound, and stay the same object.
    if (sound === told) sound = { ...told };
    if (readable === undefined) delete sound[name];
    else sound[name] = readable;
  }
  return sound;
}

function asKind(value: unknown, kind: Kind): unknown {
  if (kind === 'text' && typeof value === 'number') return String(value);
  if (kind === 'time' && typeof value === 'number') return timeText(value);
  if (kind === 'text' || kind === 'time') return typeof value === 'string' ? value : undefined;
  if (kind === 'reading') return typeof value === 'object' ? undefined : String(value);
  if (kind === 'id') return numericId(value);
  if (kind === 'ids') return eachOf(value, numericId);
  if (kind === 'number' || kind === 'boolean') return typeof value === kind ? value : undefined;
  if (kind === 'list') return Array.isArray(value) ? value : undefined;
  if (kind === 'texts') return eachOf(value, (entry) => asKind(entry, 'text'));
  if (Array.isArray(kind)) return eachOf(value, (entry) => asKind(entry, kind[0]));
  if (typeof value !== 'object' || Array.isArray(value)) return undefined;
  return kind === 'record' ? value : withKinds(value as object, kind as AnyKinds);
}

const numericId = (value: unknown): number | undefined => {
  const id = typeof value === 'string' && /^\d+$/.test(value) ? Number(value) : value;
  return typeof id === 'number' ? id : undefined;
};

/** Its figures alone would be read as a year. */
function timeText(milliseconds: number): string | undefined {
  const time = new Date(milliseconds);
  return Number.isNaN(time.getTime()) ? undefined : time.toISOString();
}

function eachOf(values: unknown, read: (entry: unknown) => unknown): unknown {
  if (!Array.isArray(values)) return undefined;
  const readable = values.map((value) => (value === null ? undefined : read(value)));
  if (readable.every((value, place) => value === values[place])) return values;
  return readable.filter((value) => value !== undefined);
}
