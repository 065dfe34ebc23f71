import { useEffect, useEffectEvent } from 'react';
import { rootScope } from '@/platform/rootScope';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** What was selected in a list of devices no longer counts. */
    clearSelectedDevicesEvent: [];
  }
}

export function useClearedSelection(onCleared: () => void): void {
  const end = useEffectEvent(onCleared);
  useEffect(() => rootScope.$on('clearSelectedDevicesEvent', () => end()), []);
}
