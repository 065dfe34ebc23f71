import { inject } from '@/platform/injector';
import { sameValues } from '@/platform/live';
import { createDeviceDtoFromServiceToEntity } from '@/store/deviceState';
import { deviceActions } from '@/store/devicesSlice';
import { store } from '@/store/store';

/**
 * Brings the store's copies up to date with the live devices. The store holds only the devices that
 * a screen has put there, so a large site costs it nothing.
 */
export function keepDeviceCopies(removed: readonly number[] = []): void {
  const { ids, entities } = store.getState().devices;
  const { getDevice } = inject('deviceService');
  const updates = ids.flatMap((id) => {
    const device = getDevice(id);
    if (!device) return [];
    const copy = { ...entities[id], ...createDeviceDtoFromServiceToEntity(device) };
    return sameValues(copy, entities[id]) ? [] : [copy];
  });
  const gone = removed.filter((id) => id in entities);
  if (updates.length > 0 || gone.length > 0) {
    store.dispatch(deviceActions.takenIn({ updates, gone }));
  }
}
