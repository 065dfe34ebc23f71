/*
 * Defines the fixed columns that tables of sites and of devices can have, and derives from them
 * the ready-made lists for new tables. The derived lists hold the same column objects as the
 * groups, so a label changed here changes in all of them. Columns are looked up by id across the
 * groups, so an id must be unique among those of one entity.
 */
import type { MonitoredEntity, WidgetColumn } from '@/requests/dashboards/widgetRecord';

/** A set of columns that every table of sites or of devices can have. */
interface ColumnGroup {
  /**
   * The key is also the ending of a STATIC_COLUMNS text, so a new group needs its title in
   * columns.texts.
   */
  key: 'GENERAL_INFO' | 'NETWORK_PERFORMANCE' | 'OS_INFO';
  columns: readonly WidgetColumn[];
}

const column = (id: string, label: string): WidgetColumn => ({
  id,
  label,
  type: 'STATIC',
  pinned: 'NOT_PINNED',
});
/**
 * The spread has to come first, so that LEFT replaces NOT_PINNED. This sets only the pinning, not
 * the place in the list: deviceName stands second in its group.
 */
const first = (id: string, label: string): WidgetColumn => ({
  ...column(id, label),
  pinned: 'LEFT',
});

const OF_SITES: readonly ColumnGroup[] = [
  { key: 'GENERAL_INFO', columns: [first('displayName', 'Site'), column('status', 'Status')] },
];

/**
 * The order counts: the panel lists the columns this way, and several that are added at once enter
 * the table in this order.
 */
const OF_DEVICES: readonly ColumnGroup[] = [
  {
    key: 'GENERAL_INFO',
    columns: [
      column('agentName', 'Site'),
      first('deviceName', 'Device'),
      column('deviceType', 'Type'),
      column('static_mainIp', 'IP address'),
      column('static_status', 'Status'),
      column('hw_address', 'MAC address'),
      column('vendor', 'Make'),
      column('model', 'Model'),
      column('room', 'Location'),
      column('zone', 'Zone'),
      column('serial', 'Serial number'),
      column('has_custom_offline', 'Own offline rule'),
      column('snmp_status', 'SNMP'),
    ],
  },
  {
    key: 'NETWORK_PERFORMANCE',
    columns: [
      column('rtd_loss', 'Loss'),
      column('rtd_median', 'Delay'),
      column('rtd_worst', 'Worst delay'),
      column('count_status_change', 'Status changes'),
      column('uptime24h', 'Uptime 24 hours'),
      column('uptime7d', 'Uptime 7 days'),
      column('uptime30d', 'Uptime 30 days'),
    ],
  },
  {
    key: 'OS_INFO',
    columns: [
      column('os_name', 'System'),
      column('os_family', 'System family'),
      column('os_vendor', 'System maker'),
      column('os_version', 'System version'),
      column('os_build_number', 'Build'),
      column('os_architecture', 'Architecture'),
      column('os_serial', 'System serial'),
    ],
  },
];

export const builtInColumns = (entity: MonitoredEntity): readonly ColumnGroup[] =>
  entity === 'AGENT' ? OF_SITES : OF_DEVICES;

/**
 * The empty array makes flatMap skip the other groups, which leaves a flat list of the seven
 * columns of this one.
 */
export const networkPerformanceColumns = OF_DEVICES.flatMap(({ key, columns }) =>
  key === 'NETWORK_PERFORMANCE' ? columns : [],
);

/**
 * The result follows the order of the ids, not that of the groups. An id that no device column has
 * is left out without an error, so a misspelt one only shows as a shorter list.
 */
const named = (ids: readonly string[]): WidgetColumn[] => {
  const all = OF_DEVICES.flatMap(({ columns }) => columns);
  return ids.flatMap((id) => all.find((one) => one.id === id) ?? []);
};

/** What a new table shows beside its own values, until somebody chooses otherwise. */
export const usualColumns = {
  sites: OF_SITES.flatMap(({ columns }) => columns),
  devices: named(['agentName', 'deviceName', 'deviceType', 'static_mainIp', 'static_status']),
  devicesOfOwnValues: named(['agentName', 'deviceName', 'deviceType', 'static_status']),
  networkPerformance: named(['rtd_loss', 'rtd_median', 'rtd_worst', 'count_status_change']),
};
