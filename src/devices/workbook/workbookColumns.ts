/*
 * Defines what the exported sheet shows: each column has a title, a width and a function that
 * takes its cell from a device. Columns made by `edited` can be changed by people, the others are
 * locked. Two hidden ones carry what the import needs to find a device and to see what was edited.
 */
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { isMacAddress } from '@/platform/networkAddress';
import { readConnections } from '../connections/readConnections';
import { shownSerial } from '../information/serialNumber';
import { type EditableFields, editableFieldsOf } from './editableFields';
import type { SheetColumn } from './sheetFile';
import type { CellValue } from './sheetRows';

interface WorkbookColumn extends SheetColumn {
  value(device: Device): CellValue;
}

/**
 * One key serves both as the mark that unlocks the column and as the field its value is read from,
 * so the two can't drift apart.
 */
const edited = (title: string, width: number, edits: keyof EditableFields): WorkbookColumn => ({
  title,
  width,
  edits,
  value: (device) => editableFieldsOf(device)[edits],
});

/** What a row said when it was exported, so that an import tells what people have edited since. */
export const AS_EXPORTED = 'As exported';

/** From left to right. The import finds them by their titles. */
export const workbookColumns: readonly WorkbookColumn[] = [
  { title: 'Identifier', width: 20, isHidden: true, value: ({ mac = '' }) => mac },
  edited('Name', 32, 'custom_name'),
  {
    title: 'MAC Address',
    width: 20,
    // An identifier need not be a MAC address, as with devices entered by hand. Those get an empty
    // cell here and keep their identifier in the hidden column.
    value: ({ mac = '' }) => (isMacAddress(mac) ? mac : ''),
  },
  { title: 'IP Address', width: 16, value: ({ ip = '' }) => ip },
  edited('Important', 12, 'importance'),
  edited('Type', 22, 'user_type'),
  { title: 'Make', width: 20, value: ({ enriched_vendor }) => enriched_vendor.name },
  { title: 'Model', width: 24, value: ({ enriched_model }) => enriched_model },
  edited('Location', 24, 'room'),
  edited('Zone', 20, 'zone'),
  { title: 'Serial Number', width: 20, value: shownSerial },
  {
    // Under the filter like the others: sorting moves only what stands there.
    title: AS_EXPORTED,
    width: 20,
    isHidden: true,
    // The id stands beside the editable fields, so that the state can be matched to its device.
    value: (device) => JSON.stringify({ id: device.id, ...editableFieldsOf(device) }),
  },
  { title: 'Connected to PDU', width: 24, value: (device) => powerHostsOf(device).join(', ') },
  { title: 'Connected to Switch', width: 28, value: ({ id }) => networkHostsOf(id).join(', ') },
];

const powerHostsOf = (device: Device): string[] =>
  unique(readConnections(device).flatMap(({ kind, host }) => (kind === 'power' ? host.name : [])));

function networkHostsOf(id: number): string[] {
  const { data, getDevice } = inject('deviceService');
  // A device without links has no entry in the map, and hosts that aren't found add no name.
  const links = data.attached_network_map[id] ?? [];
  return unique(links.flatMap((link) => getDevice(link.host_device_id)?.enriched_name ?? []));
}

/**
 * A set keeps the order of first appearance: A, B, A becomes A, B.
 */
const unique = (names: string[]): string[] => [...new Set(names)];
