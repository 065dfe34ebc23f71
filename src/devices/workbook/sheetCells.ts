import type { CellValue, SheetRow } from './sheetRows';
import { workbookColumns } from './workbookColumns';

/** The cells of a row, by the titles of their columns. */
export interface RowCells {
  text(title: string): string;
  value(title: string): CellValue;
}

/** Undefined when a column is missing that the import needs: somebody else has made the sheet. */
export function findCells(titles: SheetRow): ((row: SheetRow) => RowCells) | undefined {
  const isNeeded = ({ title, edits }: (typeof workbookColumns)[number]) =>
    edits || ['Identifier', 'MAC Address'].includes(title);
  const needed = workbookColumns.filter(isNeeded);
  if (!needed.every(({ title }) => titles.cells.includes(title))) return undefined;
  return ({ cells }) => {
    const value = (title: string) => cells[titles.cells.indexOf(title)] ?? '';
    return { value, text: (title) => String(value(title)) };
  };
}
