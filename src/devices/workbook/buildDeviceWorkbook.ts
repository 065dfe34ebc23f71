import type { DataValidation, Workbook, Worksheet } from 'exceljs';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import type { EditableFields } from './editableFields';
import { loadSpreadsheets } from './loadSpreadsheets';
import { SHEET_NAME, workbookColumns } from './workbookColumns';

const LAST_COLUMN = workbookColumns.length;
/** Holds what the cells with a choice accept, one value a row. */
const LIST_COLUMN = LAST_COLUMN + 1;

/** A file for spreadsheet programs, with one row for each device; `readWorkbook` reads it back. */
export async function buildDeviceWorkbook(devices: readonly Device[]): Promise<ArrayBuffer> {
  const workbook: Workbook = new (await loadSpreadsheets()).Workbook();
  workbook.creator = `TarvexApp_v${inject('configService').getVersion()}`;
  const sheet = workbook.addWorksheet(SHEET_NAME, { views: [{ state: 'frozen', ySplit: 1 }] });
  // It keeps people from editing what the import ignores, and is no secret: one round is enough.
  await sheet.protect(settings.WORKBOOK_PASSWORD, {
    spinCount: 1,
    formatCells: true,
    formatColumns: true,
    formatRows: true,
    sort: true,
    autoFilter: true,
  });
  writeTitles(sheet);
  const listed = devices.filter(isListed);
  listed.forEach((device, index) => {
    writeDevice(sheet, index + 2, device);
  });
  writeChoices(sheet, Math.max(listed.length, 1) + 1);
  return workbook.xlsx.writeBuffer();
}

/** Parts of a merged device go with it. */
const isListed = (device: Device): boolean =>
  device.isMainDevice() && Boolean(device.details) && !device.details?.is_blacklisted;

function writeTitles(sheet: Worksheet): void {
  workbookColumns.forEach(({ title, width, isHidden = false }, index) => {
    Object.assign(sheet.getColumn(index + 1), { width, hidden: isHidden });
    const cell = sheet.getCell(1, index + 1);
    cell.value = title;
    cell.font = { bold: true };
    cell.fill = { type: 'pattern', pattern: 'solid', fgColor: { argb: 'FFE2E7ED' } };
  });
  sheet.autoFilter = { from: { row: 1, column: 1 }, to: { row: 1, column: LAST_COLUMN } };
}

/** What the library's own types leave out: a rule for many cells. */
interface WithRules {
  dataValidations: { add(range: string, rule: DataValidation): void };
}

/** Cells of the type and of the importance accept what stands in the last column. */
function writeChoices(sheet: Worksheet, lastRow: number): void {
  const types = inject('userTypeService').data.user_types_array.map(({ label }) => label);
  const column = sheet.getColumn(LIST_COLUMN);
  column.hidden = true;
  [...types, true, false].forEach((value, index) => {
    sheet.getCell(index + 1, LIST_COLUMN).value = value;
  });
  const accept = (field: keyof EditableFields, from: number, to: number) => {
    const { letter } = sheet.getColumn(
      workbookColumns.findIndex(({ edits }) => edits === field) + 1,
    );
    // Given to each cell, the rules overlap in the file, which spreadsheet programs may refuse.
    (sheet as Worksheet & WithRules).dataValidations.add(`${letter}2:${letter}${lastRow}`, {
      type: 'list',
      formulae: [`$${column.letter}$${from}:$${column.letter}$${to}`],
      allowBlank: true,
      showErrorMessage: true,
      errorStyle: 'stop',
    });
  };
  accept('user_type', 1, types.length);
  accept('importance', types.length + 1, types.length + 2);
}

function writeDevice(sheet: Worksheet, row: number, device: Device): void {
  workbookColumns.forEach(({ edits, value }, index) => {
    const cell = sheet.getCell(row, index + 1);
    cell.value = value(device);
    // Without an identifier the import would pass over what was edited.
    cell.protection = { locked: !edits || !device.mac };
    // Otherwise a room called "2-12" becomes a date.
    if (edits && edits !== 'importance' && edits !== 'user_type') cell.numFmt = '@';
  });
}
