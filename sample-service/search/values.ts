/** The value at a dotted path; a path through a list gives the values of all its members. */
export function valueAt(row: object, path: string): unknown {
  return path.split('.').reduce<unknown>((value, name) => {
    if (Array.isArray(value)) return value.flatMap((member) => member?.[name] ?? []);
    return (value as Record<string, unknown> | null | undefined)?.[name];
  }, row);
}

type Key = number | string | null;

const texts = new Intl.Collator('en', { sensitivity: 'base', numeric: true });

export const sortKey = (value: unknown): Key =>
  value == null ? null : typeof value === 'number' ? value : String(value);

/** Numbers by size, texts as people sort them, what is missing first. */
export function compareKeys(a: Key, b: Key): number {
  if (a === null || b === null) return Number(a !== null) - Number(b !== null);
  return typeof a === 'number' && typeof b === 'number' ? a - b : texts.compare(`${a}`, `${b}`);
}
