import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { differences, type EditableFields, editableFieldsOf } from './editableFields';
import type { RowCells } from './sheetCells';

interface FoundChange {
  id: number;
  /** What the row says, where it differs. */
  diff: Partial<EditableFields>;
  /** How the device was when the file was read. */
  now: EditableFields;
}

/**
 * What a row changes in the given fields of the devices that have its identifier; or why it can't be
 * used.
 */
export function readRow(
  cells: RowCells,
  found: readonly Device[],
  fields: readonly (keyof EditableFields)[],
): FoundChange | string | undefined {
  const [device] = found;
  if (!device) return 'Missing Device';
  const user_type = cells.text('Type');
  const isKnown = inject('userTypeService').getUserTypeByLabel(user_type) !== null;
  // The maker's own boxes have types that nobody can choose.
  if (
    fields.includes('user_type') &&
    !isKnown &&
    !found.some(({ typeLabel }) => typeLabel === user_type)
  ) {
    return `UserType ${user_type} not exist`;
  }
  const importance = cells.value('Important');
  if (typeof importance !== 'boolean') {
    return `Important value must be TRUE or FALSE, found ${cells.text('Important')}`;
  }
  const row: EditableFields = {
    custom_name: cells.text('Name'),
    importance,
    user_type,
    room: cells.text('Location'),
    zone: cells.text('Zone'),
  };
  const diffs = found.map((one) => differences(one, row, fields));
  const [diff] = diffs;
  if (!diff || diffs.some((one) => Object.keys(one).length === 0)) return undefined;
  // Devices that people have entered share one address.
  if (found.length > 1) return 'Several devices have this identifier';
  return { id: device.id, diff, now: editableFieldsOf(device) };
}
