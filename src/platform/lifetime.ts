import { useEffect, useState } from 'react';
import { liveChanged } from './live';

/** A lifetime that starts again when it ends: each session, each opened site. */
export interface Renewable {
  readonly signal: AbortSignal;
  end(): void;
}

export function renewable(parent?: Renewable): Renewable {
  let current = new AbortController();
  const end = () => {
    const ended = current;
    current = new AbortController();
    ended.abort();
    follow();
  };
  const follow = () =>
    parent?.signal.addEventListener('abort', end, { once: true, signal: current.signal });
  follow();
  return {
    get signal() {
      return current.signal;
    },
    end,
  };
}

/** From one sign-in to the sign-out that follows. */
export const sessionLifetime = renewable();

/** Each call gives a lifetime that ends with the next call: only the latest search counts. */
export function latestLifetime(parent?: AbortSignal): () => AbortSignal {
  let current = new AbortController();
  return () => {
    current.abort();
    current = new AbortController();
    return parent ? AbortSignal.any([parent, current.signal]) : current.signal;
  };
}

export function runAfter(milliseconds: number, run: () => void, lifetime: AbortSignal): void {
  if (lifetime.aborted) return;
  const timer = setTimeout(() => {
    lifetime.removeEventListener('abort', cancel);
    run();
    liveChanged();
  }, milliseconds);
  const cancel = () => clearTimeout(timer);
  lifetime.addEventListener('abort', cancel, { once: true });
}

export function runEvery(milliseconds: number, run: () => void, lifetime: AbortSignal): void {
  runAfter(
    milliseconds,
    () => {
      runEvery(milliseconds, run, lifetime);
      run();
    },
    lifetime,
  );
}

/** Rejects when the lifetime ends: nobody waits any more. */
export function pause(milliseconds: number, lifetime: AbortSignal): Promise<void> {
  return new Promise((resolve, reject) => {
    lifetime.throwIfAborted();
    lifetime.addEventListener('abort', () => reject(lifetime.reason), { once: true });
    runAfter(milliseconds, resolve, lifetime);
  });
}

/**
 * The lifetime of the screen that calls it. It also ends when the screen is hidden for a while, so a
 * spinner of the screen's own always stops when the work is done, whatever this says.
 */
export function useLifetime(): AbortSignal {
  const [lifetime, start] = useState(() => new AbortController());
  useEffect(() => {
    // What comes back into sight needs a lifetime of its own.
    if (lifetime.signal.aborted) start(new AbortController());
    return () => lifetime.abort();
  }, [lifetime]);
  return lifetime.signal;
}
