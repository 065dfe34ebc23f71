import { useEffect } from 'react';
import { runEvery } from '@/platform/lifetime';

/** Calls a function at once and then every period. Another function or period starts it anew. */
export function useInterval(run: () => void, milliseconds: number): void {
  useEffect(() => {
    const running = new AbortController();
    run();
    runEvery(milliseconds, run, running.signal);
    return () => running.abort();
  }, [run, milliseconds]);
}
