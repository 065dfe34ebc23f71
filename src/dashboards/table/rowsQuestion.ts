import type { Question } from '@/api/question';
import type { DashboardWidget, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { deviceRows, switchesFor } from './deviceRows';
import { type MonitoredRows, NEEDED_FEATURE } from './monitoredRows';
import { siteRows } from './siteRows';

/** More than that no table gets. */
const MOST_ROWS = 3000;

const fieldOf = ({ id }: WidgetColumn) => id.replace(/^static_/, '');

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
  const fields = new Set(columns.map(fieldOf));
  if (entity_name === 'AGENT') {
    const paths = columns.flatMap(({ path }) => path ?? []).sort();
    return siteRows(id, custom_filter.id, fields.has('displayName'), paths);
  }
  const oids = columns.filter((column) => column.type === 'SNMP_SENSOR').map((column) => column.id);
  const { overlay_id, variable_cluster_name, custom_driver_id } = configuration;
  const hasVariables = type === 'VARIABLE_TABLE';
  const variables = {
    data_source: {
      custom_filter_id: custom_filter.id,
      agent_filters: { features: [NEEDED_FEATURE] },
      ...(hasVariables && { overlay_id, variable_cluster_name, custom_driver_id }),
    },
    limit: MOST_ROWS,
    oids: oids.sort(),
    hasOids: oids.length > 0,
    hasVariables,
    variable_prefix: configuration.variable_prefix,
    subtype: configuration.sub_type,
    ...switchesFor(fields),
  };
  const identifier = columns.find((column) => column.is_identifier)?.id;
  return deviceRows(id, variables, identifier);
}
