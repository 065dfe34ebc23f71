import { useEffect, useState } from 'react';
import { logFailure } from '@/api/failure';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';

/**
 * Reads how fast the site's devices answer: again with each refresh of the devices, and when the value
 * `since` is another one. Returns whether they were read: a device without one has none then.
 */
export function useDelays(areMeasured: boolean, since?: unknown): boolean {
  const [areRead, setRead] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever `since` is, another one is news
  useEffect(() => {
    if (!areMeasured) return;
    const read = () =>
      inject('deviceService')
        .loadDelays()
        .catch((error) => logFailure('The delays of the devices could not be read', error))
        .finally(() => setRead(true));
    void read();
    return rootScope.$on('DeviceListUpdatedEvent', read);
  }, [areMeasured, since]);
  return areRead;
}
