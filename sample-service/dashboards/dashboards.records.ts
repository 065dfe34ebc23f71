/*
 * Supplies the dashboards that a company starts with. The tables are written once as constants,
 * with small helpers for their columns, and `OWN` groups them into dashboards. When a company's
 * dashboards are made, each table is copied and given its ids, so later changes stay with that
 * company. Companies other than the main owner's, and all of them in a demo, start with an empty
 * map.
 */
import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';

/** A column of a table, as the application keeps it here. */
export interface StoredColumn {
  field: string;
  label?: string;
  type?: string;
  value_type?: string;
  size?: number;
  pinned?: 'LEFT' | 'RIGHT' | 'NOT_PINNED';
  /**
   * Where a table here sorts by several columns, the priorities count up from 0.
   */
  sort?: { order: 'ASC' | 'DESC'; priority: number };
  is_identifier?: boolean;
  path?: string;
}

/**
 * Which optional members are set depends on the kind of table: an overlay names its id and prefix,
 * a cluster of variables its name, and the static tables below have `type` alone.
 */
export interface Configuration {
  type: string;
  sub_type?: string;
  variable_prefix?: string;
  overlay_id?: number;
  variable_cluster_name?: string;
  custom_driver_id?: number;
}

export interface Widget {
  id: number;
  name: string;
  type: 'STATIC_TABLE' | 'VARIABLE_TABLE';
  entity_name: 'AGENT' | 'DEVICE';
  configuration: Configuration & { columns: StoredColumn[] };
  custom_filter_id: number | null;
  data_source: object;
}

export interface Dashboard {
  id: number;
  name: string;
  display_order: number;
  /**
   * A Map turns into an empty object in JSON, so the widgets have to be listed before they are
   * sent.
   */
  widgets: Map<number, Widget>;
}

declare module '../core/records' {
  interface Records {
    /** By company, then by id. */
    dashboards: LazyMap<number, Map<number, Dashboard>>;
  }
}

/**
 * A column of type STATIC. The name of the site or device is pinned to the left, so a table with
 * both `deviceName` and `agentName` pins the device only.
 */
const fixed = (field: string, label: string, size?: number): StoredColumn => ({
  field,
  label,
  size,
  type: 'STATIC',
  pinned: field === 'displayName' || field === 'deviceName' ? 'LEFT' : 'NOT_PINNED',
});
/**
 * A column of type VARIABLE. `more` is spread last, so it can replace the defaults, as 'ENUM' does
 * for `value_type`.
 */
const read = (field: string, label: string, more: Partial<StoredColumn> = {}): StoredColumn => ({
  field,
  label,
  type: 'VARIABLE',
  value_type: 'INT',
  pinned: 'NOT_PINNED',
  ...more,
});
/**
 * One name gives both field and path: 'bufferbloat' becomes agent_performance/bufferbloat in each.
 */
const ofLine = (name: string, label: string, more: Partial<StoredColumn> = {}) =>
  read(`agent_performance/${name}`, label, { path: `agent_performance/${name}`, ...more });

/**
 * Without the two members that are filled in when a widget is made.
 */
type Table = Omit<Widget, 'id' | 'data_source'>;

const LINES: Table = {
  name: 'Internet lines',
  type: 'VARIABLE_TABLE',
  entity_name: 'AGENT',
  custom_filter_id: 7,
  configuration: {
    type: 'GENERIC',
    sub_type: 'SCALAR',
    variable_cluster_name: 'network_troubleshooting',
    columns: [
      fixed('displayName', 'Site'),
      { ...fixed('status', 'Status'), sort: { order: 'ASC', priority: 0 } },
      ofLine('bufferbloat', 'Line grade', { sort: { order: 'DESC', priority: 1 } }),
      ofLine('loaded-packet-loss', 'Loss under load'),
      ofLine('unloaded-packet-loss', 'Loss at rest'),
      read('agent-network-issues/ip-conflict-status', 'IP conflict', {
        value_type: 'ENUM',
        path: 'agent-network-issues/ip-conflict-status',
      }),
    ],
  },
};

/**
 * The fields are short names such as ifDescr, because the common beginning stands once in
 * `variable_prefix`. The columns of `LINES` carry their whole path instead.
 */
const PORTS: Table = {
  name: 'Uplink ports',
  type: 'VARIABLE_TABLE',
  entity_name: 'DEVICE',
  custom_filter_id: 8,
  configuration: {
    type: 'OVERLAY',
    sub_type: 'TABLE',
    overlay_id: 1,
    variable_prefix: 'snmp/overlay/1',
    columns: [
      fixed('deviceName', 'Device'),
      fixed('agentName', 'Site'),
      read('ifDescr', 'Port', { value_type: 'STRING', is_identifier: true, pinned: 'LEFT' }),
      read('ifOperStatus', 'State', { value_type: 'ENUM' }),
      read('in', 'Traffic in', { sort: { order: 'DESC', priority: 0 } }),
      read('out', 'Traffic out'),
    ],
  },
};

const NETWORK_PERFORMANCE: Table = {
  name: 'Network performance',
  type: 'STATIC_TABLE',
  entity_name: 'DEVICE',
  custom_filter_id: 1,
  configuration: {
    type: 'DEVICE_NETWORK_PERFORMANCE',
    columns: [
      fixed('deviceName', 'Device'),
      fixed('agentName', 'Site'),
      { ...fixed('static_status', 'Status'), sort: { order: 'ASC', priority: 0 } },
      fixed('uptime7d', 'Uptime 7 days'),
      fixed('rtd_loss', 'Loss'),
      fixed('rtd_median', 'Delay'),
    ],
  },
};

/**
 * Like `read`, but the field is the OID itself and the type is SNMP_SENSOR.
 */
const snmp = (field: string, label: string, more: Partial<StoredColumn> = {}): StoredColumn => ({
  field,
  label,
  type: 'SNMP_SENSOR',
  value_type: 'INT',
  pinned: 'NOT_PINNED',
  ...more,
});

const SNMP_VALUES: Table = {
  name: 'Switches',
  type: 'STATIC_TABLE',
  entity_name: 'DEVICE',
  custom_filter_id: 10,
  configuration: {
    type: 'CUSTOM_OID',
    columns: [
      fixed('deviceName', 'Device'),
      fixed('agentName', 'Site'),
      fixed('deviceType', 'Type'),
      fixed('has_custom_offline', 'Own offline rule'),
      snmp('1.3.6.1.2.1.1.3.0', 'Running'),
      snmp('1.3.6.1.2.1.2.2.1.10.1', 'Received on port 1'),
    ],
  },
};

const DISKS: Table = {
  name: 'Servers',
  type: 'VARIABLE_TABLE',
  entity_name: 'DEVICE',
  custom_filter_id: 9,
  configuration: {
    type: 'OS_INFO',
    sub_type: 'TABLE',
    variable_cluster_name: 'logical_disks',
    variable_prefix: 'system/disk/logical',
    columns: [
      fixed('deviceName', 'Device'),
      read('name', 'Disk', { value_type: 'STRING', is_identifier: true, pinned: 'LEFT' }),
      read('usage', 'In use', { sort: { order: 'DESC', priority: 0 } }),
      read('free_space', 'Free'),
    ],
  },
};

/**
 * The position decides both id and display order, so moving an entry renumbers the dashboards and
 * their widgets. An empty list makes a dashboard without widgets.
 */
const OWN: [name: string, tables: Table[]][] = [
  ['Core network', [NETWORK_PERFORMANCE, SNMP_VALUES]],
  ['Uplinks', [LINES, PORTS, DISKS]],
  ['Wireless', []],
];

export const records = {
  dashboards: ({ main }: World) =>
    new LazyMap((companyId: number) => {
      const own = companyId === main.ownerId && !main.isDemo ? OWN : [];
      return new Map(
        own.map(([name, tables], place): [number, Dashboard] => {
          const id = place + 1;
          const widgets = tables.map((table, at): [number, Widget] => {
            // The second dashboard has the widgets 200, 201 and 202. The ids stay unique across
            // the dashboards as long as none has more than 100 tables.
            const widgetId = id * 100 + at;
            // The constants serve every company and every service in the process. Without a deep
            // copy, a change to a widget's columns would alter them for all.
            return [widgetId, { ...structuredClone(table), id: widgetId, data_source: {} }];
          });
          return [id, { id, name, display_order: place, widgets: new Map(widgets) }];
        }),
      );
    }),
};
