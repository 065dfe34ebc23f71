import { useEffect } from 'react';
import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';

/** Reads how fast the site's devices answer, and again with each refresh of the devices. */
export function useDelays(areMeasured: boolean): void {
  const { data, loadDelays } = inject('deviceService');
  const refreshes = useLive(() => data.devicesUpdateCounter.counter);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each refresh asks anew
  useEffect(() => {
    if (!areMeasured) return;
    loadDelays().catch((error) => logFailure('The delays of the devices could not be read', error));
  }, [areMeasured, loadDelays, refreshes]);
}
