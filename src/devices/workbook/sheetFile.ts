import type { DataValidation, Worksheet } from 'exceljs';
import ExcelJS from 'exceljs';
import { writableText } from '@/platform/writableText';
import type { EditableFields } from './editableFields';
import { type CellValue, SHEET_NAME, type SheetRow, sheetRows } from './sheetRows';

export interface SheetColumn {
  title: string;
  /** The width of the column in characters. */
  width: number;
  isHidden?: boolean;
  /** The field that people change here; without one the cells are locked. */
  edits?: keyof EditableFields;
}

/** Plain values, so that a worker can take them. */
export interface DeviceSheet {
  creator: string;
  password: string;
  columns: readonly SheetColumn[];
  rows: readonly { cells: readonly CellValue[]; isLocked: boolean }[];
  /** The labels that a device's type can have. */
  types: readonly string[];
}

/** A file for spreadsheet programs with one protected sheet; `readSheet` reads it back. */
export async function writeSheet(content: DeviceSheet): Promise<ArrayBuffer> {
  const workbook = new ExcelJS.Workbook();
  workbook.creator = writableText(content.creator);
  const sheet = workbook.addWorksheet(SHEET_NAME, { views: [{ state: 'frozen', ySplit: 1 }] });
  // It keeps people from editing what the import ignores, and is no secret: one round is enough.
  await sheet.protect(content.password, {
    spinCount: 1,
    formatCells: true,
    formatColumns: true,
    formatRows: true,
    sort: true,
    autoFilter: true,
  });
  writeTitles(sheet, content);
  writeRows(sheet, content);
  writeChoices(sheet, content);
  return workbook.xlsx.writeBuffer();
}

function writeTitles(sheet: Worksheet, { columns }: DeviceSheet): void {
  columns.forEach(({ title, width, isHidden = false }, index) => {
    Object.assign(sheet.getColumn(index + 1), { width, hidden: isHidden });
    const cell = sheet.getCell(1, index + 1);
    cell.value = title;
    cell.font = { bold: true };
    cell.fill = { type: 'pattern', pattern: 'solid', fgColor: { argb: 'FFE2E7ED' } };
  });
  sheet.autoFilter = { from: { row: 1, column: 1 }, to: { row: 1, column: columns.length } };
  nameFilter(sheet, columns.length);
}

/** LibreOffice shows a filter only if its range has this name, of this sheet; the library knows none such. */
function nameFilter(sheet: Worksheet, columns: number): void {
  const range = `'${SHEET_NAME}'!$A$1:$${sheet.getColumn(columns).letter}$1`;
  const value = [{ name: '_xlnm._FilterDatabase', localSheetId: 0, ranges: [range] }];
  Object.defineProperty(sheet.workbook.definedNames, 'model', { value });
}

function writeRows(sheet: Worksheet, { columns, rows }: DeviceSheet): void {
  rows.forEach(({ cells, isLocked }, row) => {
    columns.forEach(({ edits }, column) => {
      const cell = sheet.getCell(row + 2, column + 1);
      const value = cells[column];
      cell.value = typeof value === 'string' ? writableText(value) : value;
      cell.protection = { locked: isLocked || !edits };
      // Otherwise a room called "2-12" becomes a date.
      if (edits && edits !== 'importance' && edits !== 'user_type') cell.numFmt = '@';
    });
  });
}

/** What the library's own types leave out: a rule for many cells. */
interface WithRules {
  dataValidations: { add(range: string, rule: DataValidation): void };
}

/** Cells of the type and of the importance accept what stands in the column after the last. */
function writeChoices(sheet: Worksheet, { columns, rows, types }: DeviceSheet): void {
  const column = sheet.getColumn(columns.length + 1);
  column.hidden = true;
  [...types, true, false].forEach((value, index) => {
    sheet.getCell(index + 1, columns.length + 1).value = value;
  });
  const lastRow = Math.max(rows.length, 1) + 1;
  const accept = (field: keyof EditableFields, from: number, to: number) => {
    const { letter } = sheet.getColumn(columns.findIndex(({ edits }) => edits === field) + 1);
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

export async function readSheet(file: ArrayBuffer): Promise<SheetRow[] | undefined> {
  const workbook = new ExcelJS.Workbook();
  // Rules for whole columns would be laid out cell by cell.
  await workbook.xlsx.load(file, { ignoreNodes: ['dataValidations'] });
  return sheetRows(workbook);
}
