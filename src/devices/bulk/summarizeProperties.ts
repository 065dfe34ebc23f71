/*
 * Sums up the descriptive fields of a selection, one column value per field. Most go through
 * summarize with a reader that picks the field from a device; importance is a tick, and the type
 * has a summary of its own because it carries an icon too.
 */
import './bulk.texts';
import type { Device } from '@/domain/devices/Device';
import { customerNameOf } from '@/domain/devices/facts/deviceNames';
import { type ColumnValue, EMPTY_VALUE, isShared, multipleValues, summarize } from './columnValue';
import { summarizeTick, type TickValue } from './tickValue';

export interface TypeValue extends ColumnValue {
  /** Null when there are several types. */
  icon?: string | null;
  enriched_type?: Device['enriched_type'];
}

export interface DeviceProperties {
  importance: TickValue;
  name: ColumnValue;
  type: TypeValue;
  vendor: ColumnValue;
  model: ColumnValue;
  location: ColumnValue;
  zone: ColumnValue;
  serial: ColumnValue;
}

/** What the devices are, and what they have in common of it. */
export function summarizeProperties(devices: readonly Device[]): DeviceProperties {
  // The device's own name is used only where customerNameOf gives null or undefined. Devices
  // without details read as undefined for location, zone and serial.
  return {
    importance: summarizeTick(devices, {
      // A device of which the service says nothing is as important as its type.
      read: ({ vital }) => vital,
      yes: true,
      texts: ['EDIT_COLUMN.IMPORTANT', 'EDIT_COLUMN.NOT_IMPORTANT'],
    }),
    name: summarize(devices, (device) => customerNameOf(device) ?? device.name),
    type: summarizeTypes(devices),
    vendor: summarize(devices, ({ vendor }) => vendor),
    model: summarize(devices, ({ model }) => model),
    location: summarize(devices, ({ details }) => details?.room),
    zone: summarize(devices, ({ details }) => details?.zone),
    serial: summarize(devices, ({ details }) => details?.serial),
  };
}

function summarizeTypes(devices: readonly Device[]): TypeValue {
  const [first] = devices;
  if (!first) return EMPTY_VALUE;
  const areAlike =
    isShared(devices, ({ icon }) => icon) && isShared(devices, ({ typeLabel }) => typeLabel);
  // Icon and label must both agree: two devices with the same icon but different labels end up
  // here. The null icon tells this case from an empty selection, which returns above.
  if (!areAlike) return { ...multipleValues('MULTIPLE_TYPES'), icon: null };
  // Only icon and label were compared; enriched_type is that of the first device.
  const { icon, typeLabel: label, enriched_type } = first;
  return { label, unique: true, icon, enriched_type };
}
