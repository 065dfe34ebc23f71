import { useRouter } from '@uirouter/react';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { ONE_MINUTE } from '@/platform/dates';
import { runEvery } from '@/platform/lifetime';

interface PollingOptions {
  /** The screens that want fresh values: one, several, or "*" for all. */
  stateName: string | readonly string[];
  /** Milliseconds; one minute unless told otherwise. */
  interval?: number;
  /** Also polls at once, and again whenever the polling starts anew. */
  triggerAtBeginning?: boolean;
}

/**
 * Polls while one of the screens is open, and on each arrival there. It starts anew when a dependency
 * changes, and when the returned function is called.
 */
export function usePollingOnState(
  poll: () => void,
  { stateName, interval, triggerAtBeginning = false }: PollingOptions,
  dependencies: readonly unknown[] = [],
): () => void {
  const { globals, transitionService } = useRouter();
  const [restarts, setRestarts] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller knows what the polling depends on
  const start = useMemo(() => ({}), [restarts, ...dependencies]);
  const stateNames = [stateName].flat().join();
  const pollIfOpen = useEffectEvent(() => {
    const isOpen = stateName === '*' || [stateName].flat().includes(globals.current.name ?? '');
    if (isOpen) poll();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: other screens and another start begin it anew
  useEffect(() => {
    const polling = new AbortController();
    if (triggerAtBeginning) pollIfOpen();
    runEvery(interval || ONE_MINUTE, pollIfOpen, polling.signal);
    const stopListening = transitionService.onSuccess({}, (transition) => {
      if (!transition.dynamic()) pollIfOpen();
    });
    return () => {
      polling.abort();
      stopListening();
    };
  }, [transitionService, interval, triggerAtBeginning, stateNames, start]);

  return () => setRestarts((count) => count + 1);
}
