import { graphqlQuery } from '@/api/graphql';
import { type Question, question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { now } from '@/platform/dates';
import type { DashboardWidget, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import type { MonitoredDevice, MonitoredRow, MonitoredSite } from './monitoredRow';

/** More than that no table gets. */
const MOST_ROWS = 3000;

const SITES = `query monitoring_table_get_data(
  $filters: AgentFilters
  $displayName: Boolean!
  $variablePaths: [String]!
) {
  agents(filters: $filters) {
    data {
      id
      status { value last_change }
      display_name @include(if: $displayName)
      variable_data(paths: $variablePaths, type: GENERIC, subtype: SCALAR) {
        rows {
          columns {
            id
            field
            value
            save_history
            path
            metric
            has_monitoring_profile
            value_update_time
          }
        }
      }
    }
  }
}`;

const DEVICES = `query monitoring_table_get_devices(
  $data_source: DeviceFilters
  $limit: Int
  $oids: [String]
  $hasOids: Boolean!
  $hasVariables: Boolean!
  $variable_prefix: String
  $subtype: String
  $vendor: Boolean!
  $model: Boolean!
  $hw_address: Boolean!
  $mainIp: Boolean!
  $details: Boolean!
  $has_custom_offline: Boolean!
  $count_status_change: Boolean!
  $rtd_stats: Boolean!
  $snmp_status: Boolean!
  $statistics: Boolean!
  $os: Boolean!
) {
  devices(filters: $data_source, limit: $limit) {
    data {
      id
      agent_id
      agent_name
      agent_status
      name
      status
      last_status_change
      protocol
      type { id internal_id user_type label }
      vendor @include(if: $vendor)
      model @include(if: $model)
      hw_address @include(if: $hw_address)
      main_ip_address @include(if: $mainIp)
      details @include(if: $details) { room zone serial }
      has_custom_offline @include(if: $has_custom_offline)
      grace_period @include(if: $has_custom_offline)
      count_status_change @include(if: $count_status_change)
      rtd_stats @include(if: $rtd_stats) { worst median loss }
      snmp_status @include(if: $snmp_status) { status }
      statistics @include(if: $statistics) {
        uptime {
          uptime24h { agent device }
          uptime7d { agent device }
          uptime30d { agent device }
        }
      }
      os_info @include(if: $os) { family vendor version build_number architecture name serial }
      oid_sensors(oids: $oids) @include(if: $hasOids) {
        oid
        latest_value
        latest_enum_value
        creation_time
      }
      mib_overlay @include(if: $hasVariables) { id is_linked link_creation_time }
      variable_data(data_source: $data_source, prefix: $variable_prefix, subtype: $subtype)
        @include(if: $hasVariables) {
        rows {
          columns {
            id
            field
            value
            save_history
            path
            metric
            has_monitoring_profile
            value_update_time
          }
        }
      }
    }
  }
}`;

export interface MonitoredRows {
  rows: MonitoredRow[];
  readAt: number;
  /** There are more than a table can have. */
  hasMore: boolean;
}

type Told<Row> = Omit<Row, 'key' | 'variable_data'> & {
  variable_data?: { rows?: { columns?: MonitoredRow['variable_data'] | null }[] | null } | null;
};

/** A line for each one that its sensor has; without any the site or device still has one. */
function linesOf<Row extends MonitoredRow>(
  records: readonly Told<Row>[],
  identifier: string | undefined,
): MonitoredRow[] {
  return records.flatMap((record) => {
    const lines = soundRecords(record.variable_data?.rows, 'The values of a table', ['columns']);
    if (lines.length === 0) {
      return { ...record, key: `${record.id}`, variable_data: [] } as unknown as Row;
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
  });
}

const answerOf = (rows: MonitoredRow[], count: number): MonitoredRows => ({
  rows,
  readAt: now(),
  hasMore: count >= MOST_ROWS,
});

/** What the collector of a site has to know, so that tables can show it and its devices. */
export const NEEDED_FEATURE = 'monitoring_dashboards';

// The id of the table comes first: each has a question of its own, whatever the others show.
export const siteRows = question(
  'monitoredSites',
  async (lifetime, _widgetId: number, filterId: number, hasName: boolean, paths: string[]) => {
    const { data } = await graphqlQuery<{ agents: { data: Told<MonitoredSite>[] } }>(
      {
        query: SITES,
        fetchPolicy: 'no-cache',
        variables: {
          filters: { custom_filter_id: filterId, features: [NEEDED_FEATURE] },
          displayName: hasName,
          variablePaths: paths,
        },
        lifetime,
      },
      'monitoring_table_get_data',
    );
    const sites = soundRecords(data.agents.data, 'The sites of a table', ['id', 'status']);
    return answerOf(linesOf<MonitoredSite>(sites, undefined), sites.length);
  },
);

export const deviceRows = question(
  'monitoredDevices',
  async (
    lifetime,
    _widgetId: number,
    variables: Record<string, unknown>,
    identifier: string | undefined,
  ) => {
    const { data } = await graphqlQuery<{ devices: { data: Told<MonitoredDevice>[] } }>(
      { query: DEVICES, fetchPolicy: 'no-cache', variables, lifetime },
      'monitoring_table_get_devices',
    );
    const devices = soundRecords(data.devices.data, 'The devices of a table', ['id', 'agent_id']);
    return answerOf(linesOf<MonitoredDevice>(devices, identifier), devices.length);
  },
);

/** Which columns need a part of the record that isn't always asked for. */
const SWITCHES: Record<string, readonly string[]> = {
  vendor: ['vendor'],
  model: ['model'],
  hw_address: ['hw_address'],
  mainIp: ['mainIp'],
  details: ['room', 'zone', 'serial'],
  has_custom_offline: ['has_custom_offline'],
  count_status_change: ['count_status_change'],
  rtd_stats: ['rtd_worst', 'rtd_median', 'rtd_loss'],
  snmp_status: ['snmp_status'],
  statistics: ['uptime24h', 'uptime7d', 'uptime30d'],
  os: [
    'os_family',
    'os_vendor',
    'os_version',
    'os_build_number',
    'os_architecture',
    'os_name',
    'os_serial',
  ],
};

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
    ...Object.fromEntries(
      Object.entries(SWITCHES).map(([name, shownBy]) => [
        name,
        shownBy.some((one) => fields.has(one)),
      ]),
    ),
  };
  const identifier = columns.find((column) => column.is_identifier)?.id;
  return deviceRows(id, variables, identifier);
}
