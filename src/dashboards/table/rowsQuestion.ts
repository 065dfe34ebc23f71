import type { Question } from '@/api/question';
import type { DashboardWidget } from '@/requests/dashboards/widgetRecord';
import { deviceRows, switchesFor } from './deviceRows';
import { type MonitoredRows, NEEDED_FEATURE } from './monitoredRows';
import { siteRows } from './siteRows';

/** More than that no table gets. */
const MOST_ROWS = 3000;

/** What a column reads that is known without a sensor: its id may stand behind a prefix. */
export const fieldOf = (id: string) => id.replace(/^static_/, '');

/**
 * What a table asks. It is the same question until another filter, sensor or column is chosen: where
 * columns stand and how wide they are changes nothing. Without a filter it would ask for the whole
 * account, so it asks nothing.
 */
export function rowsQuestion({
  id,
  type,
  entity_name,
  configuration,
  custom_filter,
}: DashboardWidget): Question<MonitoredRows> | undefined {
  if (!custom_filter) return undefined;
  const { columns } = configuration;
  const fields = new Set(columns.map(({ id }) => fieldOf(id)));
  if (entity_name === 'AGENT') {
    const paths = columns.flatMap(({ path }) => path ?? []).sort();
    return siteRows(id, custom_filter.id, fields.has('displayName'), paths);
  }
  const oids = columns.filter((column) => column.type === 'SNMP_SENSOR').map((column) => column.id);
  const { overlay_id, variable_cluster_name, custom_driver_id, variable_prefix } = configuration;
  const hasSensor = type === 'VARIABLE_TABLE';
  const variables = {
    data_source: {
      custom_filter_id: custom_filter.id,
      agent_filters: { features: [NEEDED_FEATURE] },
      ...(hasSensor && { overlay_id, variable_cluster_name, custom_driver_id }),
    },
    limit: MOST_ROWS,
    oids: oids.sort(),
    hasOids: oids.length > 0,
    ...(hasSensor && { variable_prefix }),
    ...switchesFor(fields),
  };
  const sensor = hasSensor
    ? {
        type: configuration.type,
        subtype: configuration.sub_type,
        hasPrefix: variable_prefix !== undefined,
      }
    : undefined;
  const identifier = columns.find((column) => column.is_identifier)?.id;
  return deviceRows(id, variables, sensor, identifier);
}
