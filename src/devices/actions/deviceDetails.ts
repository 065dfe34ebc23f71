/*
 * Converts a device to the texts of its form and those back to the properties that are stored, and
 * saves them. `saveDetails` uses both conversions again to find out whether a save without an
 * answer has arrived.
 */
import { savedAnyway } from '@/api/savedAnyway';
import type { Device } from '@/domain/devices/Device';
import { createDeviceContext } from '@/domain/devices/facts/deviceContext';
import { customerNameOf } from '@/domain/devices/facts/deviceNames';
import { changesFrom, type DeviceProperties } from '@/domain/devices/facts/deviceProperties';
import { sameValues } from '@/platform/live';
import { rootScope } from '@/platform/rootScope';
import type { DeviceHost } from '../detail/DeviceHost';

/** What the form edits: a text for every field. */
export interface DeviceDetails {
  name: string;
  type: string;
  room: string;
  zone: string;
  note: string;
  /** Where a device outside the site's network is found. */
  host: string;
}

/**
 * The customer's name goes before the device's own, and a missing type becomes '0'.
 */
export function toDetails(device: Device): DeviceDetails {
  const { name, type, details } = device;
  return {
    name: customerNameOf(device) ?? name,
    type: String(type?.id ?? 0),
    room: details?.room ?? '',
    zone: details?.zone ?? '',
    note: details?.user_note ?? '',
    host: details?.user_host ?? '',
  };
}

export const toProperties = ({ name, type, room, zone, note, host }: DeviceDetails) => ({
  custom_name: name.trim(),
  user_type: Number(type),
  room: room.trim(),
  zone: zone.trim(),
  user_note: note.trim(),
  user_host: host.trim(),
});

export async function saveDetails(
  device: Device,
  properties: DeviceProperties,
  host: DeviceHost,
): Promise<void> {
  const saved = await savedAnyway(device.setProperties(properties), async () => {
    // Reads the device again and lays the sent properties over what is stored. If nothing differs,
    // they have arrived: room 'Cellar' over a stored 'Cellar' counts as saved, over 'Terrace' it
    // gives false.
    const stored = toProperties(toDetails(await device.refresh(true)));
    return (
      sameValues({ ...stored, ...properties }, stored) &&
      changesFrom(properties, createDeviceContext())
    );
  });
  // Reached only after a save; a failure leaves through the `await` above.
  rootScope.$broadcast('DeviceDetailUpdatedEvent');
  host.onDeviceUpdate?.(saved);
}
