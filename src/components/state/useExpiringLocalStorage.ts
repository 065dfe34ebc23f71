/*
 * Under each key only the moment at which it runs out is stored. Setting writes that moment, and
 * getting compares it with the clock and removes the entry once it has passed.
 */
import { useMemo } from 'react';
import { $localStorage } from '@/platform/localStorage';
import { removeEntry } from '@/platform/storedEntries';
import { storeValue } from './storeValue';

const TEN_MINUTES = 600_000;
const entryName = (key: string) => `expiringItem.${key}`;

interface ExpiringItem {
  /** Milliseconds since 1970. */
  expiry: number;
}

/** Remembers that something happened less than a while ago, also after a reload. */
export function useExpiringLocalStorage(lifetime = TEN_MINUTES) {
  return useMemo(() => {
    const remove = (key: string) => removeEntry(entryName(key));
    const set = (key: string) => {
      const item: ExpiringItem = { expiry: Date.now() + lifetime };
      storeValue(entryName(key), JSON.stringify(item));
    };
    const get = (key: string): ExpiringItem | null => {
      const { expiry } = $localStorage.getObject<Partial<ExpiringItem>>(entryName(key), {}, true);
      // Without a stored expiry this compares NaN, which is false, so a missing entry ends like an
      // outdated one: removed, and null.
      if (Number(expiry) >= Date.now()) return { expiry: Number(expiry) };
      remove(key);
      return null;
    };
    return [set, get, remove] as const;
  }, [lifetime]);
}
