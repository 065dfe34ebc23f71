import { encryptedValues } from './encryptedValues';
import {
  entryNames,
  isPartnerEdition,
  NOT_SUPPORTED,
  readEntry,
  removeEntry,
  storedName,
  writeEntry,
} from './storedEntries';

declare module '@/platform/injector' {
  interface Services {
    $localStorage: typeof $localStorage;
  }
}

/** Undefined for what is no JSON: it counts as not stored. */
function parse(text: string | null | undefined): unknown {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return undefined;
  }
}

/** What outlasts the page. The flag `noPrefix` names an entry that all editions share. */
export const $localStorage = {
  ...encryptedValues,

  set(key: string, value: string | number | boolean, noPrefix?: boolean): void {
    writeEntry(storedName(key, noPrefix), String(value));
  },

  /** The default stands in for a missing entry, not for a storage that can't be read. */
  get(key: string, fallback?: string, noPrefix?: boolean): string | undefined {
    const text = readEntry(storedName(key, noPrefix));
    return text === undefined ? undefined : text || fallback;
  },

  remove(key: string, noPrefix?: boolean): void {
    removeEntry(storedName(key, noPrefix));
  },

  setObject(key: string, value: unknown, noPrefix?: boolean): void {
    if (isPartnerEdition() && key.includes('tarvex.proposedForeign')) return;
    try {
      $localStorage.set(key, JSON.stringify(value), noPrefix);
    } catch {
      // Something that leads back to itself has no text.
      console.error(NOT_SUPPORTED);
    }
  },

  getObject<Stored>(key: string, fallback = {} as Stored, noPrefix?: boolean): Stored {
    const value = parse($localStorage.get(key, undefined, noPrefix));
    return value === undefined || value === null ? fallback : (value as Stored);
  },

  /** By the full name of the entries, as they stand in the storage. */
  getObjectsStartingWith<Stored>(prefix: string): { value: Stored; keyEnd: string }[] {
    return entryNames()
      .filter((name) => name.startsWith(prefix))
      .map((name) => ({
        value: parse(readEntry(name)) as Stored,
        keyEnd: name.slice(prefix.length),
      }))
      .filter(({ value }) => value !== undefined);
  },

  key: (index: number): string | null => entryNames()[index] ?? null,
  length: (): number => entryNames().length,
};
