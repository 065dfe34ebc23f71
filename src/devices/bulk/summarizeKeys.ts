/*
 * Works out which access purposes a selection of devices has in common, and whether the devices
 * are locked, as one column value. Purposes are compared first; the lock state only matters once
 * at least one is shared.
 */
import type { Device } from '@/domain/devices/Device';
import { kebabCase } from '@/domain/devices/facts/accessKeys';
import { translate } from './bulk.texts';
import { type ColumnValue, EMPTY_VALUE, isShared, multipleValues } from './columnValue';

export interface KeysValue extends ColumnValue {
  /** What a user and a password would open on all of the devices. */
  purposes: readonly string[];
}

type Locked = Pick<Device, 'device_access_keys' | 'getRequiredCredentials'>;

/** Each script has a key of its own, which no two devices share. */
const SCRIPTS = 'custom-driver-management';

export function summarizeKeys(devices: readonly Locked[]): KeysValue {
  // Purposes are brought to one spelling and repeats dropped; a device without keys gives an empty
  // list, and so does an empty selection.
  const [first = [], ...others] = devices.map(({ device_access_keys }) => [
    ...new Set(device_access_keys?.map(({ purpose }) => kebabCase(purpose))),
  ]);
  const purposes = first.filter(
    (purpose) => purpose !== SCRIPTS && others.every((keys) => keys.includes(purpose)),
  );
  const disabled = purposes.length === 0;
  // Nothing shared can mean two things: no device has keys, which is empty, or their keys differ,
  // which falls through to multiple values.
  if (disabled && [first, ...others].every((keys) => keys.length === 0))
    return { ...EMPTY_VALUE, purposes, disabled };
  const isLocked = (device: Locked) => device.getRequiredCredentials().length > 0;
  if (disabled || !isShared(devices, isLocked)) return { ...multipleValues(), purposes, disabled };
  // All agree by now, so one locked device speaks for the whole selection.
  const text = devices.some(isLocked) ? 'EDIT_COLUMN.LOCKED' : 'EDIT_COLUMN.UNLOCKED';
  return { label: translate(text), unique: true, purposes, disabled };
}
