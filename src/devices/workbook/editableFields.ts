import type { Device } from '@/domain/devices/Device';
import { customerNameOf } from '@/domain/devices/facts/deviceNames';
import type { DeviceProperties } from '@/domain/devices/facts/deviceProperties';
import { inject } from '@/platform/injector';
import { writableText } from '@/platform/writableText';

/** What people can edit of a device in a workbook, as its cells hold it. */
export interface EditableFields {
  custom_name: string;
  importance: boolean;
  /** The label of the type. */
  user_type: string;
  room: string;
  zone: string;
}

export const editableFieldsOf = ({
  enriched_name,
  vital,
  typeLabel,
  details,
}: Device): EditableFields => ({
  custom_name: enriched_name,
  importance: vital,
  user_type: typeLabel,
  room: details?.room ?? '',
  zone: details?.zone ?? '',
});

/** What is read again of a value that was written into a cell. */
export const readAgain = (value: unknown): string =>
  writableText(String(value)).replace(/\r\n?/g, '\n').trim();

/** Those of the given fields in which a row says something else than the device. */
export function differences(
  device: Device,
  row: EditableFields,
  fields: readonly (keyof EditableFields)[],
): Partial<EditableFields> {
  const now = editableFieldsOf(device);
  const isOther = (name: keyof EditableFields) => {
    if (name === 'custom_name') return !isCalled(device, row.custom_name);
    return String(row[name]) !== readAgain(now[name]);
  };
  return Object.fromEntries(fields.filter(isOther).map((name) => [name, row[name]]));
}

/** Without a name in the file, a device goes by the one it was found with. */
function isCalled(device: Device, text: string): boolean {
  const { enriched_name, name, names, custom_name } = device;
  // The name that its customer gave it hides its own.
  if (customerNameOf(device)) return readAgain(enriched_name) === text;
  if (text === '') return !(custom_name ?? !Object.values(names ?? {}).includes(name));
  return [enriched_name, name].some((known) => readAgain(known) === text);
}

/**
 * What is sent for the changed fields. A new type would decide anew whether the device matters; the
 * file says it already, so that the same file finds nothing to change afterwards.
 */
export function propertiesFrom(
  { importance, user_type, ...texts }: Partial<EditableFields>,
  now: EditableFields,
): DeviceProperties {
  const type = user_type && inject('userTypeService').getUserTypeByLabel(user_type);
  const isVital = importance ?? (type ? now.importance : undefined);
  return {
    ...texts,
    ...(type && { user_type: type.id ?? 0 }),
    ...(isVital !== undefined && { importance: isVital ? 'VITAL' : 'FLOATING' }),
  };
}
