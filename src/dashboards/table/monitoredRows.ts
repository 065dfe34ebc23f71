import { soundRecords } from '@/api/soundRecords';
import { now } from '@/platform/dates';
import type { MonitoredRow } from './monitoredRow';

/** What the collector of a site has to know, so that tables can show it and its devices. */
export const NEEDED_FEATURE = 'monitoring_dashboards';

export interface MonitoredRows {
  rows: MonitoredRow[];
  readAt: number;
  /** There are more than a table can have. */
  hasMore: boolean;
}

/** A site or device as the service tells it, with the values of its sensor. */
export type RawRow<Row> = Omit<Row, 'key' | 'variable_data'> & {
  variable_data?: { rows?: { columns?: MonitoredRow['variable_data'] | null }[] | null } | null;
};

/** A row for each line of the sensor; without any the site or device still has one. */
export const monitoredRows = <Row extends MonitoredRow>(
  records: readonly RawRow<Row>[],
  identifier?: string,
  hasMore = false,
): MonitoredRows => ({
  rows: records.flatMap((record) => linesOf(record, identifier)),
  readAt: now(),
  hasMore,
});

function linesOf<Row extends MonitoredRow>(
  record: RawRow<Row>,
  identifier: string | undefined,
): MonitoredRow[] {
  const lines = soundRecords(record.variable_data?.rows, 'The values of a table', ['columns']);
  if (lines.length === 0) {
    return [{ ...record, key: `${record.id}`, variable_data: [] } as unknown as Row];
  }
  const used = new Set<string>();
  return lines.map(({ columns }, place) => {
    const variable_data = soundRecords(columns, 'The values of a table', ['field']);
    const name = variable_data.find(({ field }) => field === identifier)?.value ?? place;
    const key = used.has(`${record.id} ${name}`)
      ? `${record.id} ${name} ${place}`
      : `${record.id} ${name}`;
    used.add(key);
    return { ...record, key, variable_data } as unknown as Row;
  });
}
