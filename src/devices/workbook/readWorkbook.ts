import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import type { EditableFields } from './editableFields';
import { allFields, editedSince } from './editedFields';
import { readRow } from './readRow';
import { findCells } from './sheetCells';
import type { SheetRow } from './sheetRows';

/** A row of the file, as people find it there. */
interface FoundRow {
  line: number;
  name: string;
  mac: string;
}

export interface RowError extends FoundRow {
  err: string;
}

export interface DeviceChange extends FoundRow {
  id: number;
  diff: Partial<EditableFields>;
  now: EditableFields;
}

export interface ReadRows {
  /** Rows with an identifier that are meant here. */
  counted: number;
  /** Rows about other devices than the one that is meant. */
  others: number;
  missing: number;
  errors: RowError[];
  changes: DeviceChange[];
}

/**
 * Compares an edited device list with the open site, or with a single device of it. Only what was edited
 * counts: the rest may have changed here since. A list in which nothing was edited counts as a whole:
 * people go back to it. Undefined when the file is none that the export has written.
 */
export function readWorkbook(rows: readonly SheetRow[], onlyId?: number): ReadRows | undefined {
  const [titles, ...lines] = rows;
  const cellsOf = titles && findCells(titles);
  if (!cellsOf) return undefined;
  const devices = devicesByMac();
  const wasEdited = lines.some((row) => editedSince(cellsOf(row))?.fields.length);
  const read: ReadRows = { counted: 0, others: 0, missing: 0, errors: [], changes: [] };
  for (const row of lines) {
    const cells = cellsOf(row);
    const identifier = cells.text('Identifier');
    if (!identifier) continue;
    const found = devices.get(identifier) ?? [];
    if (onlyId !== undefined && !found.some(({ id }) => id === onlyId)) {
      read.others++;
      continue;
    }
    read.counted++;
    if (found.length === 0) read.missing++;
    const place = { line: row.line, name: cells.text('Name'), mac: cells.text('MAC Address') };
    const edited = wasEdited ? editedSince(cells) : undefined;
    // A site that was set up anew has other devices, which know nothing of the row yet.
    const isOfThese = found.some(({ id }) => id === edited?.id);
    const result = readRow(cells, found, (isOfThese && edited?.fields) || allFields);
    if (typeof result === 'string') read.errors.push({ ...place, err: result });
    else if (result) read.changes.push({ ...place, ...result });
  }
  return read;
}

function devicesByMac(): Map<string, Device[]> {
  const all = new Map<string, Device[]>();
  for (const device of inject('deviceService').data.devices) {
    if (device.mac) all.set(device.mac, [...(all.get(device.mac) ?? []), device]);
  }
  return all;
}
