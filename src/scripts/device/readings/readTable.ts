import type { VariableColumn } from '@/components/variables/variableColumns';
import type { VariableRow } from '@/components/variables/variableRows';
import { isNumeric } from '@/kit/values/isNumeric';
import type { ReadTable } from '@/requests/scripts/scriptRecords';

type Header = ReadTable['columnHeaders'][number];

/** The column that is called "ID", in whatever letters, names the rows. */
const namesRows = ({ label }: Header): boolean => label.toLowerCase() === 'id';

export const columnsOf = ({ columnHeaders, variableRows }: ReadTable): VariableColumn[] =>
  columnHeaders.map((header) => {
    const { id, label, unit } = header;
    const isIdentifier = namesRows(header);
    const isTime = label.endsWith('DATETIME');
    const isFigure =
      !isIdentifier && variableRows.every((row) => !row[id]?.value || isNumeric(row[id].value));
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

export function rowsOf(
  { columnHeaders, variableRows }: ReadTable,
  deviceId: number,
): VariableRow[] {
  const naming = columnHeaders.find(namesRows);
  return variableRows.map((row, place) => {
    const name = (naming && row[naming.id]?.value) ?? String(place);
    const cells = columnHeaders.flatMap(({ id, unit, variable_path, has_history }) => {
      const cell = row[id];
      if (!cell) return [];
      const variable = {
        id: cell.id,
        value: cell.value,
        device_id: deviceId,
        path: variable_path.replace('{rowId}', () => name),
        metric: '',
        value_update_time: '',
        unit: unit ?? null,
        save_history: has_history ? ('ALWAYS' as const) : ('NEVER' as const),
      };
      return [[id, variable] as const];
    });
    return { id: `${place} ${name}`, cells: Object.fromEntries(cells) };
  });
}
