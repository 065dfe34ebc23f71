/*
 * Builds the catalogue of sensors that a dashboard table can be made of. Four sources are brought
 * into the one shape of SupportedSensor: values of the site's line, SNMP overlays, parts of the
 * operating system, and the scripts of the asker's company. The list is put together anew on each
 * call, so it follows the scripts in the records. OF_SITES and OF_SYSTEMS are built once and
 * handed to every caller, so callers must copy them rather than change them.
 */
import { keptRun } from '../scripts/keptRuns';
import type { Script } from '../scripts/scripts.records';
import type { Asker } from '../search/schema';
import { OVERLAYS, type Overlay } from '../snmpSensors/overlays';
import { IP_CONFLICT } from './siteVariables.records';

/** What a table can show in one column. */
interface AvailableColumn {
  field: string;
  label: string;
  description?: string;
  tag?: string;
  value_type: 'STRING' | 'INT' | 'ENUM';
  type: string;
  units?: string;
  /**
   * Goes with the value type ENUM: the words that the value can be.
   */
  possible_values?: { value: string }[];
  /**
   * Marks the column that tells one row of a table from another.
   */
  is_identifier?: boolean;
  /**
   * Set only for values of sites, where each column is a variable with a full path of its own.
   */
  path?: string;
}

/** A kind of sensor that a table of a dashboard can be made of. */
export interface SupportedSensor {
  entity_name: 'AGENT' | 'DEVICE';
  type: 'OVERLAY' | 'CUSTOM_DRIVER' | 'OS_INFO' | 'GENERIC';
  /** That of an overlay. */
  id?: number;
  custom_driver_id?: number;
  /**
   * Where there is no overlay id, a stored widget finds its sensor by this name together with type
   * and custom_driver_id, so that combination has to stay unique and stable.
   */
  variable_cluster_name?: string;
  variable_prefix?: string;
  sub_type: 'TABLE' | 'SCALAR';
  name: string;
  display_name: string;
  sub_title: string;
  description: string;
  category: string;
  /** Of each device, out of what its site may have. */
  sensor_cost: number;
  available_columns: AvailableColumn[];
}

/**
 * The extras are spread last and so can replace the defaults INT and VARIABLE. A key that is
 * present but undefined replaces them as well.
 */
const column = (
  field: string,
  label: string,
  more: Partial<AvailableColumn> = {},
): AvailableColumn => ({ field, label, value_type: 'INT', type: 'VARIABLE', ...more });

const text = (field: string, label: string, more: Partial<AvailableColumn> = {}) =>
  column(field, label, { value_type: 'STRING', ...more });

const named = (field: string, label: string) => text(field, label, { is_identifier: true });

/**
 * The path of the variable serves as the field too, so a column and its variable can be matched
 * directly.
 */
const ofSite = (field: string, label: string, more: Partial<AvailableColumn> = {}) =>
  column(field, label, { path: field, ...more });

const BANDWIDTH = { units: 'bit/s' };
const SHARE = { units: '%' };

/**
 * The fields repeat the paths under which siteVariables.records.ts builds its variables,
 * 'agent_performance/' and the name of a figure; a path renamed there has to be renamed here.
 */
const OF_SITES: SupportedSensor = {
  entity_name: 'AGENT',
  type: 'GENERIC',
  variable_cluster_name: 'network_troubleshooting',
  sub_type: 'SCALAR',
  name: 'network_troubleshooting',
  display_name: 'Internet lines',
  sub_title: 'quality, loss and speed',
  description: 'How each site is connected, and conflicts on its network.',
  category: 'NETWORK_TROUBLESHOOTING',
  sensor_cost: 0,
  available_columns: [
    ofSite('agent_performance/bufferbloat', 'Line grade', {
      units: 'ms',
      description: 'How much slower the line answers while it is busy',
    }),
    ofSite('agent_performance/loaded-packet-loss', 'Loss under load', {
      ...SHARE,
      description: 'While the line is busy',
    }),
    ofSite('agent_performance/unloaded-packet-loss', 'Loss at rest', {
      ...SHARE,
      description: 'While nobody uses the line',
    }),
    ofSite('agent_performance/speed-test/download', 'Download', {
      ...BANDWIDTH,
      description: 'Of the last speed test',
    }),
    ofSite('agent_performance/speed-test/upload', 'Upload', {
      ...BANDWIDTH,
      description: 'Of the last speed test',
    }),
    ofSite('agent_performance/dhcp/request-rate', 'DHCP requests', {
      units: '/h',
      description: 'How often devices ask for an address',
    }),
    ofSite(IP_CONFLICT, 'IP conflict', {
      description: 'Whether several devices use one address',
      tag: 'New',
      value_type: 'ENUM',
      possible_values: [{ value: 'True' }, { value: 'False' }],
    }),
  ],
};

/**
 * Each entry holds only what differs. The map below adds the shared fields and uses the cluster
 * name as the name.
 */
const OF_SYSTEMS: SupportedSensor[] = [
  {
    variable_cluster_name: 'logical_disks',
    variable_prefix: 'system/disk/logical',
    sub_type: 'TABLE' as const,
    display_name: 'Logical disks',
    sub_title: 'room on each disk',
    category: 'STORAGE',
    available_columns: [
      named('name', 'Disk'),
      text('mount_point', 'Mounted at'),
      column('usage', 'In use', { ...SHARE, description: 'What is taken of its room' }),
      column('size', 'Size', { units: 'B' }),
      column('free_space', 'Free', { units: 'B' }),
      text('file_system', 'File system'),
    ],
  },
  {
    variable_cluster_name: 'memory',
    variable_prefix: 'system/ram',
    sub_type: 'SCALAR' as const,
    display_name: 'Memory',
    sub_title: 'in use, and in all',
    category: 'RAM',
    available_columns: [column('usage', 'In use', SHARE), column('total', 'Size', { units: 'B' })],
  },
].map((sensor) => ({
  ...sensor,
  entity_name: 'DEVICE',
  type: 'OS_INFO',
  name: sensor.variable_cluster_name,
  description: 'Read on computers whose system was unlocked.',
  sensor_cost: 0,
}));

/**
 * Keyed by the last part of the variable's path. An entry here turns the column into an ENUM with
 * these words, whatever type the overlay gives.
 */
const STATES: Record<string, readonly string[]> = { ifOperStatus: ['up', 'down'] };

/**
 * The overlay's category, cost and path are taken over as they are; only its layout has to be
 * translated into columns.
 */
function ofOverlay({ id, name, display_name, description, ...overlay }: Overlay): SupportedSensor {
  const { tables, scalars = [] } = overlay.layout;
  // Only the first table of an overlay can be shown. The single values count only if that table is
  // absent.
  const shown = tables?.[0]?.columns ?? scalars;
  return {
    entity_name: 'DEVICE',
    type: 'OVERLAY',
    id,
    variable_prefix: overlay.variable_path,
    sub_type: tables ? 'TABLE' : 'SCALAR',
    name,
    display_name,
    sub_title: tables ? 'each port' : 'each device',
    description,
    category: overlay.category,
    sensor_cost: overlay.sensor_cost,
    available_columns: shown.map(({ display_name: label, ...one }, place) => {
      // ifOperStatus becomes an ENUM of up and down. Without states a STRING stays one, and every
      // other type is shown as INT. The first column identifies the row, but only in a table,
      // since single values have no rows to tell apart.
      const states = STATES[one.variable_path_suffix];
      return column(one.variable_path_suffix, label, {
        value_type: states ? 'ENUM' : one.value_type === 'STRING' ? 'STRING' : 'INT',
        possible_values: states?.map((value) => ({ value })),
        units: one.units,
        is_identifier: tables !== undefined && place === 0,
      });
    }),
  };
}

/**
 * The columns of a script are not declared anywhere in it: they are read off the output of its
 * kept run, so they change when that output does.
 */
function ofScript(script: Script): SupportedSensor {
  const { tables, variables } = keptRun(script);
  // Only the first table counts, and a script that has one does not show its single variables.
  const [table] = tables;
  // Script 7 with a table labelled Ports gets the prefix 'custom_driver/7/ports' and the cluster
  // 'ports'. Without a table these are 'custom_driver/7' and 'variables'.
  const prefix = `custom_driver/${script.id}`;
  return {
    entity_name: 'DEVICE',
    type: 'CUSTOM_DRIVER',
    custom_driver_id: script.id,
    variable_cluster_name: table?.label.toLowerCase() ?? 'variables',
    variable_prefix: table ? `${prefix}/${table.label.toLowerCase()}` : prefix,
    sub_type: table ? 'TABLE' : 'SCALAR',
    name: `custom_driver_${script.id}`,
    display_name: script.name,
    sub_title: table?.label ?? 'single values',
    description: script.description,
    category: 'CUSTOM_DRIVER',
    sensor_cost: 0,
    available_columns: table
      ? table.columnHeaders.map(({ id, label, unit }, place) =>
          text(id, label, { units: unit || undefined, is_identifier: place === 0 }),
        )
      : variables.map(({ uid, label, unit }) => text(uid, label, { units: unit || undefined })),
  };
}

/** Everything that tables can be made of; scripts only of the company that wrote them. */
export const supportedSensors = ({ world, user }: Asker): SupportedSensor[] => [
  OF_SITES,
  ...OVERLAYS.map(ofOverlay),
  ...OF_SYSTEMS,
  ...[...world.records.scripts.get(user.employer_id).values()].map(ofScript),
];
