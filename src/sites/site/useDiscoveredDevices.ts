/*
 * Reads the number for one site at once and then again at the polling interval, and hands the
 * latest one to the component.
 */
import { useEffect, useState } from 'react';
import { runEvery, useLifetime } from '@/platform/lifetime';
import { settings } from '@/platform/settings';
import { readLastDay } from './lastDay';

/** How many devices have joined the site since yesterday; its alert settings come along. */
export function useDiscoveredDevices(siteId: number | undefined): number {
  const [count, setCount] = useState(0);
  const lifetime = useLifetime();
  useEffect(() => {
    // Without a site nothing is read, and the count starts at 0.
    if (siteId === undefined) return;
    const look = async () => {
      const found = await readLastDay(siteId, lifetime);
      // An answer that arrives after the lifetime has ended is dropped.
      if (!lifetime.aborted) setCount(found);
    };
    void look();
    runEvery(settings.CONFIGURATIONS.USER_AGENTS_DYNAMIC_DATA_POLLING, look, lifetime);
  }, [siteId, lifetime]);
  return count;
}
