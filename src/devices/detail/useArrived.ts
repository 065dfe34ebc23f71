import { useEffect, useState } from 'react';
import type { DeviceSection } from './deviceParts';

type Load = DeviceSection['component'];

const arrived = new WeakSet<Load>();

/**
 * Whether the scripts of the cards are here that a device begins with. They show together: one that comes
 * late would push down what people are about to press.
 */
export function useArrived(loads: readonly Load[]): boolean {
  const [isReady, setReady] = useState(() => loads.every((load) => arrived.has(load)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: cards that follow later come on their own
  useEffect(() => {
    if (isReady) return;
    let isHere = true;
    // One that can't be had says so in its own place.
    void Promise.allSettled(loads.map((load) => load())).then(() => {
      for (const load of loads) arrived.add(load);
      if (isHere) setReady(true);
    });
    return () => {
      isHere = false;
    };
  }, []);
  return isReady;
}
