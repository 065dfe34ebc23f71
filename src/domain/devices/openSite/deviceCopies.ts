import { store } from '@/domain/core/store';
import type { Device } from '@/domain/devices/Device';
import { deviceStateOf } from '@/domain/devices/store/deviceState';
import { deviceActions } from '@/domain/devices/store/devicesSlice';
import { sameValues } from '@/platform/live';

/**
 * Brings the store's copies of changed devices up to date. The store holds only the devices that a
 * screen has put there, so a large site costs it nothing.
 */
export function keepDeviceCopies(changed: readonly Device[], removed: readonly number[]): void {
  const { ids, entities } = store.getState().devices;
  const shown = ids.length > 0 ? changed.filter(({ id }) => id in entities) : [];
  const updates = shown.flatMap((device) => {
    const copy = { ...entities[device.id], ...deviceStateOf(device) };
    // Copying for good is what costs, so only what has changed is copied.
    return sameValues(copy, entities[device.id]) ? [] : [structuredClone(copy)];
  });
  const gone = removed.filter((id) => id in entities);
  if (updates.length > 0 || gone.length > 0) {
    store.dispatch(deviceActions.takenIn({ updates, gone }));
  }
}
