import type { DeviceChanges, DeviceDetails, DeviceEdit } from '@/requests/devices/deviceRecord';
import type { DeviceContext } from './deviceContext';

/** What a form edits about a device. */
export type DeviceProperties = Omit<DeviceEdit, 'details'>;

const DETAILS = ['room', 'zone', 'user_note', 'user_host'] as const;

/** The accepted properties in the places where the record has them. */
export function changesFrom(
  properties: DeviceProperties,
  { userType }: Pick<DeviceContext, 'userType'>,
): DeviceChanges {
  const { room, zone, user_note, user_host, ...changes } = properties;
  const { custom_name, user_type } = changes;
  const given = DETAILS.filter((name) => properties[name] !== undefined);
  const details: DeviceDetails = Object.fromEntries(given.map((name) => [name, properties[name]]));
  return {
    // The generic type is number 0.
    ...(typeof user_type === 'number' && typeChanges(user_type, userType(user_type))),
    ...changes,
    ...(given.length > 0 && { details }),
    ...(custom_name && { name: custom_name }),
  };
}

/** A new type decides anew whether the device matters, unless that was said with it. */
function typeChanges(id: number, type: ReturnType<DeviceContext['userType']>): DeviceChanges {
  return {
    type: { id, identifier: type.identifier, label: type.label },
    importance: type.vital ? 'VITAL' : 'FLOATING',
  };
}
