import { useCallback, useRef, useSyncExternalStore } from 'react';

/** An object that changes in place while others hold on to it: a site, a device, the user. */
export abstract class Live {
  declare protected readonly isLive: true;
}

/** What a screen may take out of live objects: values, never the objects themselves. */
export type Plain<T> = T extends Live
  ? never
  : T extends (...args: never[]) => unknown
    ? T
    : T extends object
      ? { [Key in keyof T]: Plain<T[Key]> }
      : T;

const readers = new Set<() => void>();
let isScheduled = false;

/**
 * Makes screens look at the live objects again, once the running task is done: whoever waits for the
 * same answer has then taken it in.
 */
export function liveChanged(): void {
  if (isScheduled) return;
  isScheduled = true;
  setTimeout(() => {
    isScheduled = false;
    for (const lookAgain of [...readers]) lookAgain();
  });
}

/**
 * What a person does in a window may change live objects, whoever handles the event. Layers keep their
 * events to themselves, so this listens ahead of them.
 */
export function followPerson(page: Document): void {
  for (const event of ['click', 'input', 'change', 'submit', 'keydown']) {
    page.addEventListener(event, liveChanged, true);
  }
}

function subscribe(lookAgain: () => void): () => void {
  readers.add(lookAgain);
  return () => readers.delete(lookAgain);
}

/**
 * Reads values out of live objects and redraws the screen when they differ.
 * A costly `read` names in `since` all that it depends on; it then runs only when that changed.
 */
export function useLive<T>(read: () => T & Plain<T>, since?: () => readonly unknown[]): T {
  const last = useRef<{ value: T; since: readonly unknown[] | undefined }>(null);
  const snapshot = useCallback(() => {
    const now = since?.();
    const before = last.current;
    if (before && now && before.since && sameValues(now, before.since)) return before.value;
    const value = read();
    if (before && sameValues(value, before.value)) {
      before.since = now;
      return before.value;
    }
    last.current = { value, since: now };
    return value;
  }, [read, since]);
  return useSyncExternalStore(subscribe, snapshot);
}

/** Equal by content, so that a list read anew does not count as a change. */
export function sameValues(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return false;
  if (Object.getPrototypeOf(a) !== Object.getPrototypeOf(b)) return false;
  if (a instanceof Date && b instanceof Date) return a.getTime() === b.getTime();
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((value, index) => sameValues(value, b[index]));
  }
  const keys = Object.keys(a);
  return (
    keys.length === Object.keys(b).length &&
    keys.every((key) => key in b && sameValues(Reflect.get(a, key), Reflect.get(b, key)))
  );
}
