import { useEffect, useEffectEvent } from 'react';
import { rootScope } from '@/platform/rootScope';

/** A panel about a device has nothing to show once the device is deleted, wherever that was done. */
export function useClosedWithDevice(id: number, onClose: () => void): void {
  const close = useEffectEvent(onClose);
  useEffect(() => {
    const panel = new AbortController();
    rootScope.$on('DeviceDeleted', ({ deviceId }) => deviceId === id && close(), panel.signal);
    return () => panel.abort();
  }, [id]);
}
