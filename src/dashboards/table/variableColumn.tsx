/*
 * Builds the column for a value read by sensors: one lookup feeds its text, cell, sorting and
 * export, while a separate check explains why a row has no data. That check also drives the
 * sorting, which ranks rows by their gap before it compares values. Whatever the site's own
 * columns hold under this column's id is spread last and replaces the fields set here.
 */
import { alphanumeric } from '@/kit/table/alphanumeric';
import type { Column, Gap } from '@/kit/table/column';
import { isNumeric } from '@/kit/values/isNumeric';
import { unitParser } from '@/kit/values/unitParser';
import { now, ONE_MINUTE } from '@/platform/dates';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import type { TableOfColumn } from './columnOf';
import { isDevice, type MonitoredRow } from './monitoredRow';
import { siteVariableColumns } from './siteVariableColumns';
import { translate } from './table.texts';
import { findColumnVariableData, VariableColumnCell } from './VariableColumnCell';

/** Values come within an hour after a device was linked to the sensor; later there are none. */
function gapOf(row: MonitoredRow, overlayId: number | undefined): Gap | undefined {
  // Data of whichever variable ends the gap, not just this column's.
  if (row.variable_data.length > 0) return undefined;
  // Ids are compared as numbers, so "7" matches 7. Without an overlay id the comparison is with
  // NaN, which equals nothing, and the row counts as having no data.
  const overlay =
    isDevice(row) && row.mib_overlay?.find(({ id }) => Number(id) === Number(overlayId));
  const linkedAt = overlay ? overlay.link_creation_time : undefined;
  // A link made 59 minutes ago is still fetching, one made 60 minutes ago has no data. An
  // unreadable date gives NaN, fails the comparison and ends there too.
  return linkedAt && now() - Date.parse(linkedAt) < 60 * ONE_MINUTE
    ? { text: translate('MONITORING_TABLE.FETCHING'), isLoading: true }
    : { text: translate('MONITORING_TABLE.NO_DATA') };
}

/**
 * Two numeric texts compare as numbers, so "9" comes before "10"; if either isn't numeric, both
 * compare as text. A missing value counts as an empty text.
 */
export function compareValues(one = '', other = ''): number {
  return isNumeric(one) && isNumeric(other)
    ? Number(one) - Number(other)
    : alphanumeric(one, other);
}

/** A column of values that sensors have read. */
export function variableColumn(
  column: WidgetColumn,
  { overlayId }: TableOfColumn,
): Omit<Column<MonitoredRow>, 'id' | 'title'> {
  const read = (row: MonitoredRow) => findColumnVariableData(row, column)?.value ?? undefined;
  const text = (row: MonitoredRow) => {
    const value = read(row);
    return value === undefined ? '–' : unitParser(value, column.units);
  };
  // Rows without data come first, then those that wait for it.
  const rank = (row: MonitoredRow) => {
    const gap = gapOf(row, overlayId);
    return gap ? (gap.isLoading ? 1 : 0) : 2;
  };
  return {
    value: (row) => read(row) ?? null,
    text,
    cell: (row) => (
      <VariableColumnCell column={column} row={row}>
        {text(row)}
      </VariableColumnCell>
    ),
    // Equal ranks give 0, and only then do the values decide.
    sort: (one, other) => rank(one) - rank(other) || compareValues(read(one), read(other)),
    filter:
      column.value_type === 'ENUM' && column.possible_values
        ? { choices: column.possible_values.map(({ value }) => ({ value, label: value })) }
        : 'text',
    gap: column.is_identifier ? undefined : (row) => gapOf(row, overlayId),
    isFigure: column.value_type === 'INT',
    width: 150,
    minWidth: 80,
    maxWidth: 400,
    // The unit is added only to a value that is there: "12" with "ms" gives "12 ms", a missing
    // value just "-".
    export: (row) => [read(row) ?? '-', read(row) && column.units].filter(Boolean).join(' '),
    ...siteVariableColumns[column.id]?.(column),
  };
}
