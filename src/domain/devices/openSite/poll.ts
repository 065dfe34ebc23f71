import { type Renewable, renewable, runEvery } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';

/** Work that is repeated for as long as something needs it. */
export function createPoll(milliseconds: number, run: () => void, parent: Renewable) {
  const lifetime = renewable(parent);
  let running: AbortSignal | undefined;

  return {
    /** False when it runs already. */
    start(): boolean {
      if (running === lifetime.signal) return false;
      running = lifetime.signal;
      runEvery(milliseconds, run, running);
      // Nobody should wait for the next turn once the network or the service is back.
      addEventListener('online', run, { signal: running });
      rootScope.$on('ServiceBackEvent', run, running);
      return true;
    },
    stop: () => lifetime.end(),
  };
}
