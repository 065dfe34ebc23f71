import { graphqlQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import type { MonitoredDevice } from './monitoredRow';
import { monitoredRows, type RawRow } from './monitoredRows';

/** What is asked of the values that sensors have read. */
const VALUES = `rows {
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
}`;

/** `deviceQuery` puts what a sensor has read in the place of the comments. */
const DEVICES = `query monitoring_table_get_devices(
  $data_source: DeviceFilters
  $limit: Int
  $oids: [String]
  $hasOids: Boolean!
  # prefix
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
    has_more
    data {
      id
      agent_id
      agent_name
      agent_status
      name
      status
      last_status_change
      has_custom_offline
      protocol
      type { id internal_id user_type label }
      vendor @include(if: $vendor)
      model @include(if: $model)
      hw_address @include(if: $hw_address)
      main_ip_address @include(if: $mainIp)
      ip_addresses @include(if: $mainIp)
      details @include(if: $details) { room zone serial }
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
      # values
    }
  }
}`;

/** What a table shows of a sensor, in the words of its configuration. */
export interface ShownSensor {
  type?: string | undefined;
  subtype?: string | undefined;
  hasPrefix: boolean;
}

/**
 * The service takes type and subtype as bare words, which no variable can hold. A table without a sensor
 * doesn't name any of this, since a service that doesn't know one of the names refuses the whole query.
 */
export function deviceQuery(sensor: ShownSensor | undefined): string {
  if (!sensor) return DEVICES;
  const { type, subtype, hasPrefix } = sensor;
  const named = [
    'data_source: $data_source',
    hasPrefix && 'prefix: $variable_prefix',
    isWord(type) && `type: ${type}`,
    isWord(subtype) && `subtype: ${subtype}`,
  ];
  const values = `mib_overlay { id is_linked link_creation_time }
      variable_data(${named.filter(Boolean).join(', ')}) { ${VALUES} }`;
  return DEVICES.replace('# prefix', () => (hasPrefix ? '$variable_prefix: String' : '')).replace(
    '# values',
    () => values,
  );
}

const isWord = (text: string | undefined) => /^[A-Z]\w*$/i.test(text ?? '');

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

/** Which parts of a device the columns with these fields read. */
export const switchesFor = (fields: ReadonlySet<string>): Record<string, boolean> =>
  Object.fromEntries(
    Object.entries(SWITCHES).map(([name, shownBy]) => [
      name,
      shownBy.some((one) => fields.has(one)),
    ]),
  );

/** The id of the table comes first: each has a question of its own, whatever the others show. */
export const deviceRows = question(
  'monitoredDevices',
  async (
    lifetime,
    _widgetId: number,
    variables: Record<string, unknown>,
    sensor: ShownSensor | undefined,
    identifier: string | undefined,
  ) => {
    const { data } = await graphqlQuery<{
      devices: { data: RawRow<MonitoredDevice>[]; has_more?: boolean | null };
    }>(
      { query: deviceQuery(sensor), fetchPolicy: 'no-cache', variables, lifetime },
      'monitoring_table_get_devices',
    );
    return monitoredRows<MonitoredDevice>(
      soundRecords(data.devices.data, 'The devices of a table', ['id', 'agent_id']),
      identifier,
      data.devices.has_more === true,
    );
  },
);
