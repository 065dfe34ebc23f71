import { useMemo } from 'react';
import { readEntry, removeEntry, writeEntry } from '@/platform/storedEntries';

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
      writeEntry(entryName(key), JSON.stringify(item));
    };
    const get = (key: string): ExpiringItem | null => {
      const item: ExpiringItem | null = JSON.parse(readEntry(entryName(key)) ?? 'null');
      if (!item || Date.now() <= item.expiry) return item;
      remove(key);
      return null;
    };
    return [set, get, remove] as const;
  }, [lifetime]);
}
