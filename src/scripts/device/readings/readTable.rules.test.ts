/*
 * Checks how a table read by a script becomes columns and rows: the path of each value, odd
 * content, and columns that are nearly alike. The sample has the column 'no', whose value names
 * the row, and two columns whose ids differ only in their capitals.
 */
import { expect, it } from 'vitest';
import type { ReadTable } from '@/requests/scripts/scriptRecords';
import { columnsOf, rowsOf } from './readTable';

/**
 * `{rowId}` is to be replaced by the name of the row, as in 'custom_driver/3/ports/eth1/SPEED'.
 * Only the column 'no' has no history.
 */
const header = (id: string, label: string, unit?: string) => ({
  id,
  label,
  unit: unit ?? null,
  variable_path: `custom_driver/3/ports/{rowId}/${id}`,
  has_history: id !== 'no',
});
const cell = (id: number, value: string | null) => ({ id, value });

/**
 * The first row is named '$&eth0' on purpose: as a replacement text, `$&` stands for what was
 * matched, so a plain `replace` would put '{rowId}' back into the path.
 */
const table: ReadTable = {
  label: 'Ports',
  columnHeaders: [header('no', 'Id'), header('speed', 'Speed', 'b/s'), header('SPEED', 'speed')],
  variableRows: [
    { no: cell(1, '$&eth0'), speed: cell(2, '1000'), SPEED: cell(3, 'fast') },
    { no: cell(4, 'eth1'), speed: null, SPEED: cell(5, null) },
  ],
};

it('the value of a row is found under the name of the row, whatever stands in it', () => {
  const [first, second] = rowsOf(table, 7);
  expect(first?.cells.speed).toMatchObject({
    id: 2,
    path: 'custom_driver/3/ports/$&eth0/speed',
    save_history: 'ALWAYS',
  });
  // A cell that is null gives no entry at all, whereas a cell whose value is null is kept with its
  // path.
  expect(second?.cells.speed).toBeUndefined();
  expect(second?.cells.SPEED?.path).toContain('/eth1/');
});

it('odd labels, values and rows cost no more than their own place', () => {
  // A label that is a number although the type says text; it has to come out as the title '7'.
  const odd = { ...header('7', ''), label: 7 as never };
  const ports = {
    ...table,
    columnHeaders: [...table.columnHeaders, odd, { ...header('8', ''), label: null }],
    variableRows: [{ no: cell(1, 3 as never), 7: cell(2, 0 as never), 8: cell(3, false as never) }],
  };
  // The column without a label takes its id '8' as its title.
  expect(columnsOf(ports).map(({ title }) => title)).toEqual(['Id', 'Speed', 'speed', '7', '8']);
  const [row] = rowsOf(ports, 7);
  expect([row?.cells['7']?.value, row?.cells['8']?.value]).toEqual(['0', 'false']);
  expect(row?.cells['7']?.path).toContain('/3/');
  // Rows that are null count as none.
  expect(rowsOf({ ...table, variableRows: null }, 7)).toEqual([]);
});

it('columns that differ only in their capitals stay two, and only figures are figures', () => {
  // 'speed' holds '1000' and an empty place and is a figure; 'SPEED' holds 'fast' and is not.
  expect(columnsOf(table).map(({ key, isIdentifier, type }) => [key, isIdentifier, type])).toEqual([
    ['no', true, undefined],
    ['speed', false, 'NUMBER'],
    ['SPEED', false, undefined],
  ]);
});
