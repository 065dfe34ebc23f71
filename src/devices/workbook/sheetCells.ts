import type { CellValue, Row, Worksheet } from 'exceljs';
import { workbookColumns } from './workbookColumns';

/** The cells of a row, by the titles of their columns. */
export interface RowCells {
  text(title: string): string;
  value(title: string): CellValue;
}

/** Undefined when a column is missing that the import needs: somebody else has made the sheet. */
export function findCells(sheet: Worksheet): ((row: Row) => RowCells) | undefined {
  const places = new Map<string, number>();
  sheet.getRow(1).eachCell((cell, column) => places.set(textOf(cell.text), column));
  const isNeeded = ({ title, edits }: (typeof workbookColumns)[number]) =>
    edits || ['Identifier', 'MAC Address'].includes(title);
  if (!workbookColumns.filter(isNeeded).every(({ title }) => places.has(title))) return undefined;
  const cell = (row: Row, title: string) => row.getCell(places.get(title) ?? 0);
  return (row) => ({
    text: (title) => textOf(cell(row, title).text),
    value: (title) => {
      const { value, result } = cell(row, title);
      return value && typeof value === 'object' ? (result ?? value) : value;
    },
  });
}

/** Some cells have no text at all, whatever their type says. */
const textOf = (text: string | null | undefined): string => String(text ?? '').trim();
