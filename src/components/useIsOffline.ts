import { useSyncExternalStore } from 'react';
import { isDemo } from '@/platform/demo';

function subscribe(changed: () => void): () => void {
  addEventListener('online', changed);
  addEventListener('offline', changed);
  return () => {
    removeEventListener('online', changed);
    removeEventListener('offline', changed);
  };
}

/** Whether this device has no network at all; the demo needs none. */
export const useIsOffline = (): boolean =>
  useSyncExternalStore(subscribe, () => !navigator.onLine && !isDemo());
