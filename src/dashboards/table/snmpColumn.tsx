/*
 * Builds the table column for one SNMP sensor, whose oid is the id of the column. Display,
 * sorting, filter and export all start from the same lookup of that sensor in the row. The cell
 * tells apart a device without the sensor, a sensor still waiting for its first value, and one
 * that has been read.
 */
import { Badge } from '@/kit/Badge';
import { Spinner } from '@/kit/Spinner';
import type { Column, OwnFilter } from '@/kit/table/column';
import { isNumeric } from '@/kit/values/isNumeric';
import { now } from '@/platform/dates';
import { figure, typedNumber } from '@/platform/figures';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { AddSensorCell } from './AddSensorCell';
import { isDevice, isOffline, type MonitoredRow, type RowSensor } from './monitoredRow';
import { type Range, RangeFilter } from './RangeFilter';
import { translate } from './table.texts';
import { compareValues } from './variableColumn';

/** Until the collector has read a new sensor, in milliseconds. */
const FIRST_READING = 240_000;

/** A column of values that are read over SNMP, one sensor on each device. */
export function snmpColumn(column: WidgetColumn): Omit<Column<MonitoredRow>, 'id' | 'title'> {
  // Undefined for a site as well as for a device without this sensor; the callbacks below rely on
  // that.
  const sensorOf = (row: MonitoredRow): RowSensor | undefined =>
    (isDevice(row) && row.oid_sensors?.find(({ oid }) => oid === column.id)) || undefined;
  const text = (row: MonitoredRow) => {
    const { latest_enum_value: word, latest_value: value } = sensorOf(row) ?? {};
    // An enum value "up" with the raw value "1" reads "up (1)"; without a word the raw value
    // stands alone.
    return word ? `${word} (${value})` : (value ?? '–');
  };
  const isFigure = column.value_type === 'INT';
  const between: OwnFilter<MonitoredRow> = {
    Control: RangeFilter,
    matches: (row, wanted) => isBetween(sensorOf(row)?.latest_value, wanted as Range),
  };
  return {
    value: (row) => sensorOf(row)?.latest_value ?? null,
    text,
    cell: (row) => {
      const sensor = sensorOf(row);
      // For a site this is false, which React renders as nothing.
      if (!sensor) return isDevice(row) && <AddSensorCell row={row} column={column} />;
      if (sensor.latest_enum_value) return <Badge>{text(row)}</Badge>;
      // Without a creation time the parsed date is NaN and the comparison false, so the sensor
      // does not count as new.
      const isNew = now() - Date.parse(sensor.creation_time ?? '') < FIRST_READING;
      if (sensor.latest_value == null && isNew && !isOffline(row)) {
        return (
          <span className="tvx-cell-waiting">
            <Spinner Component="span" width={14} />
            {translate('MONITORING_TABLE.CHECKING')}
          </span>
        );
      }
      return isFigure && isNumeric(sensor.latest_value) ? figure(sensor.latest_value) : text(row);
    },
    // Missing values are compared as empty text.
    sort: (one, other) =>
      compareValues(sensorOf(one)?.latest_value ?? '', sensorOf(other)?.latest_value ?? ''),
    filter: isFigure ? between : column.value_type === 'ENUM' ? 'choice' : 'text',
    isFigure,
    width: 160,
    minWidth: 85,
    maxWidth: 400,
    export: text,
  };
}

/**
 * Both ends are included and an empty end is open: ["", ""] lets every numeric value through, but
 * still no missing or non-numeric one.
 */
function isBetween(value: string | null | undefined, [least, most]: Range): boolean {
  if (!isNumeric(value)) return false;
  return (
    (least === '' || Number(value) >= typedNumber(least)) &&
    (most === '' || Number(value) <= typedNumber(most))
  );
}
