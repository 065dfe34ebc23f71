import { useEffect } from 'react';
import { inject } from '@/platform/injector';
import { runEvery } from '@/platform/lifetime';

/** Between two refreshes of the whole list: who looks at one device wants to see it react. */
const EVERY = 10_000;

/** Reads a device at once and again and again, for as long as somebody looks at it. */
export function useDeviceReload(deviceId: number): void {
  useEffect(() => {
    const screen = new AbortController();
    const reload = () => {
      const device = inject('deviceService').getDevice(deviceId);
      // Entered by hand: there is nothing to find out. Otherwise, what can't be read stays as it was.
      if (!device?.isDummy) device?.refresh().catch(() => {});
    };
    reload();
    runEvery(EVERY, reload, screen.signal);
    return () => screen.abort();
  }, [deviceId]);
}
