import type { CellValue, Column } from '@/kit/table/column';
import { isNumeric } from '@/kit/values/isNumeric';
import { unitParser } from '@/kit/values/unitParser';
import { VariableCell } from './VariableCell';
import type { VariableRow } from './variableRows';
import { translate } from './variables.texts';
import { variableTime } from './variableTime';

/** A fact that the things of a table have. */
export interface VariableColumn {
  /** The name of its variable. */
  key: string;
  title: string;
  /** A text, unless told otherwise. */
  type?: 'NUMBER' | 'BOOLEAN' | 'DATETIME' | 'ENUM';
  /** The one of several texts that says all is well. */
  goodValue?: string;
  /** Where the rows differ, each tells its own. */
  unit?: string | ((row: VariableRow) => string | undefined);
  /** A percentage from which on something has to be done. */
  warnsFrom?: number;
  /** Names the row; it stays in sight, with what stands before it. */
  isIdentifier?: boolean;
  /** Texts are searched, unless told otherwise. */
  filter?: 'choice' | false;
  width?: number;
  /** Shown even when no row has a value. */
  staysEmpty?: boolean;
  /** Its former values are not shown, even where the service keeps them. */
  hidesHistory?: boolean;
  /** Files get values as they were read: other programs go on with them. */
  exportsRaw?: boolean;
}

interface Surroundings {
  siteId: number;
  formatDate: (time: string) => string;
  /** The ids of the variables that somebody is told about. */
  alertedVariableIds: readonly number[];
  /** What the values belong to, if not to the device itself. */
  owner?: string | undefined;
}

/** The columns of a table of variables. What none of its rows has is left out. */
export function variableColumns(
  columns: readonly VariableColumn[],
  rows: readonly VariableRow[],
  surroundings: Surroundings,
): Column<VariableRow>[] {
  const naming = columns.findIndex(({ isIdentifier }) => isIdentifier);
  const identifier = columns[naming]?.key ?? 'id';
  return columns
    .map((column, place) => ({
      ...columnOf(column, identifier, surroundings),
      pinned: place <= naming ? ('left' as const) : undefined,
    }))
    .filter(
      ({ id }, place) =>
        columns[place]?.staysEmpty || rows.length === 0 || rows.some(({ cells }) => cells[id]),
    );
}

function columnOf(
  column: VariableColumn,
  identifier: string,
  { siteId, formatDate, alertedVariableIds, owner }: Surroundings,
): Column<VariableRow> {
  const { key, title, type, unit, width, exportsRaw } = column;
  const unitOf = (row: VariableRow) => (typeof unit === 'function' ? unit(row) : unit);
  const read = ({ cells }: VariableRow) => cells[key]?.value ?? '';
  const text = (row: VariableRow) => {
    const value = read(row);
    if (!value) return '';
    if (type === 'BOOLEAN') return translate(isTrue(value) ? 'YES' : 'NO');
    return type === 'DATETIME' ? formatDate(value) : unitParser(value, unitOf(row));
  };
  return {
    id: key,
    title,
    text,
    value: (row) => sortable(read(row), type),
    cell: (row) => (
      <VariableCell
        variable={row.cells[key]}
        siteId={siteId}
        owner={owner}
        identifier={row.cells[identifier]?.value}
        column={{ ...column, unit: unitOf(row) }}
        isMonitored={alertedVariableIds.includes(row.cells[key]?.id ?? 0)}
      >
        {text(row)}
      </VariableCell>
    ),
    filter: filterOf(column),
    export: exportsRaw ? (row) => rawText(read(row), unitOf(row)) : text,
    isFigure: type === 'NUMBER' && unit !== '%',
    width,
  };
}

/** Two blanks keep a unit apart from what is part of the value. */
export const rawText = (value: string | null, unit?: string | null): string =>
  `${value ?? ''} ${unit ? ` ${unit}` : ''}`;

function filterOf({ type, filter }: VariableColumn): 'choice' | 'text' | undefined {
  if (type === 'BOOLEAN' || type === 'ENUM') return 'choice';
  return type || filter === false ? undefined : (filter ?? 'text');
}

const isTrue = (value: string) => value.toLowerCase() === 'true';

function sortable(value: string, type: VariableColumn['type']): CellValue {
  if (type === 'DATETIME') return variableTime(value) ?? null;
  return type !== 'BOOLEAN' && isNumeric(value) ? Number(value) : value || null;
}
