import { useState } from 'react';
import { readEntry, removeEntry } from '@/platform/storedEntries';
import { storeValue } from './storeValue';

/**
 * A value that outlives a reload, in this browser only. `map` turns what was stored, perhaps by an older
 * version, into what is wanted now.
 */
export function useLocalStorage<Value>(
  key: string,
  initialValue: Value,
  map: (stored: unknown) => Value = (stored) => stored as Value,
): [value: Value, setValue: (next: Value | ((current: Value) => Value)) => void] {
  const [value, setValue] = useState(() => {
    const stored = read(key);
    if (stored === null || stored === undefined) return initialValue;
    const mapped = map(stored);
    write(key, mapped);
    return mapped;
  });

  return [
    value,
    (next) => {
      const chosen = next instanceof Function ? next(value) : next;
      setValue(() => chosen);
      write(key, chosen);
    },
  ];
}

function read(key: string): unknown {
  const text = readEntry(key);
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    // A text is stored as it is.
    return text;
  }
}

function write(key: string, value: unknown): void {
  if (value === undefined) removeEntry(key);
  else storeValue(key, typeof value === 'string' ? value : JSON.stringify(value));
}
