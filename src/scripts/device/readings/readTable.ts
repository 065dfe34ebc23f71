/*
 * Turns a table that a script has read into the columns and rows of a variables table. `columnsOf`
 * and `rowsOf` both take their headers through `headersOf` and key by the header's `id`, so each
 * cell finds its column. The header that `namesRows` accepts is marked as the identifier in the
 * one and gives each row its name in the other.
 */
import { soundFields } from '@/api/soundFields';
import type { VariableColumn } from '@/components/variables/variableColumns';
import type { VariableRow } from '@/components/variables/variableRows';
import { isNumeric } from '@/kit/values/isNumeric';
import type { ReadTable } from '@/requests/scripts/scriptRecords';

type Header = ReadTable['columnHeaders'][number];

/** The column that is called "ID", in whatever letters, names the rows. */
const namesRows = ({ label }: Header): boolean => String(label ?? '').toLowerCase() === 'id';

const headersOf = ({ columnHeaders }: ReadTable): Header[] =>
  columnHeaders.filter(({ id }) => id !== undefined && id !== null);

/**
 * A column counts as figures when each filled cell is numeric, so an empty column counts, too.
 * `type` is spread twice and the later one wins: an empty column whose label ends in DATETIME is a
 * time.
 */
export const columnsOf = (table: ReadTable): VariableColumn[] =>
  headersOf(table).map((header) => {
    const { id, unit } = header;
    const label = String(header.label ?? id);
    const isIdentifier = namesRows(header);
    const isTime = label.endsWith('DATETIME');
    const isFigure =
      !isIdentifier &&
      (table.variableRows ?? []).every((row) => !row[id]?.value || isNumeric(row[id].value));
    return {
      key: id,
      title: label,
      isIdentifier,
      filter: false,
      exportsRaw: true,
      staysEmpty: true,
      // Four of them fit beside the single values; a time needs more.
      width: isTime ? 220 : 120,
      ...(unit && { unit }),
      ...(isFigure && { type: 'NUMBER' }),
      ...(isTime && { type: 'DATETIME' }),
    };
  });

export function rowsOf(table: ReadTable, deviceId: number): VariableRow[] {
  const headers = headersOf(table);
  const naming = headers.find(namesRows);
  return (table.variableRows ?? []).map((row, place) => {
    // Without a naming column or a value in it the row is called by its place, from 0.
    const name = String((naming && row[naming.id]?.value) ?? place);
    const cells = headers.flatMap(({ id, unit, variable_path, has_history }) => {
      const cell = row[id] && soundFields(row[id], { value: 'reading' });
      if (!cell) return [];
      const variable = {
        id: cell.id,
        value: cell.value,
        device_id: deviceId,
        path: (variable_path ?? '').replace('{rowId}', () => name),
        metric: '',
        value_update_time: '',
        unit: unit ?? null,
        save_history: has_history ? ('ALWAYS' as const) : ('NEVER' as const),
      };
      return [[id, variable] as const];
    });
    // The place keeps ids apart when two rows share a name: "0 eth0" and "1 eth0".
    return { id: `${place} ${name}`, cells: Object.fromEntries(cells) };
  });
}
