/*
 * Stores whether a device is important and passes the same change to the host once it is accepted.
 * The bare import loads the texts, because only the key of the failure message is used here.
 */
import './actions.texts';
import { write } from '@/api/write';
import type { Device } from '@/domain/devices/Device';
import { whileEditing } from '@/domain/devices/openSite/useDeviceEditing';
import type { DeviceHost } from '../detail/DeviceHost';

/** A site tells at once when an important device is gone. */
export async function changeImportance(
  device: Device,
  host: DeviceHost,
  isImportant: boolean,
): Promise<void> {
  const change = { importance: isImportant ? 'VITAL' : 'FLOATING' } as const;
  const isAccepted = await whileEditing(() =>
    write(() => device.setProperties(change), {
      failed: 'DEVICE.EDIT.FAILED',
      tracks: [
        'DEVICE_SET_IMPORTANCE',
        { importance: isImportant ? 'important' : 'not important' },
      ],
    }),
  );
  // After a refusal the host hears nothing.
  if (isAccepted) host.onDeviceUpdate?.(change);
}
