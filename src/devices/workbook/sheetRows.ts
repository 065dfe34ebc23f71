import type { Workbook } from 'exceljs';

/** Numbers and dates are read as their text. */
export type CellValue = string | boolean;

export interface SheetRow {
  /** The number of the row in the file. */
  line: number;
  cells: readonly CellValue[];
}

export const SHEET_NAME = 'Device List';

/** The rows of the sheet, its titles first. Undefined when the workbook has none of that name. */
export function sheetRows(workbook: Pick<Workbook, 'getWorksheet'>): SheetRow[] | undefined {
  const rows: SheetRow[] = [];
  const sheet = workbook.getWorksheet(SHEET_NAME);
  sheet?.eachRow((row, line) => {
    const cells: CellValue[] = [];
    row.eachCell({ includeEmpty: true }, ({ value, result, text }) => {
      const known = value && typeof value === 'object' ? result : value;
      // Some cells have no text at all, whatever their type says.
      cells.push(typeof known === 'boolean' ? known : String(text ?? '').trim());
    });
    rows.push({ line, cells });
  });
  return sheet && rows;
}
