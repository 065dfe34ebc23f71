import type { CustomFilter } from '@/requests/search/customFilters';

export type MonitoredEntity = 'AGENT' | 'DEVICE';
export type WidgetType = 'STATIC_TABLE' | 'VARIABLE_TABLE';
export type ValueType = 'STRING' | 'INT' | 'ENUM';

/** A column of a table, as people have arranged it. */
export interface WidgetColumn {
  id: string;
  label: string;
  /** "SNMP_SENSOR", "VARIABLE" or "STATIC". */
  type: string;
  value_type?: ValueType;
  /** Pixels. */
  size?: number;
  pinned: 'LEFT' | 'RIGHT' | 'NOT_PINNED';
  sort?: { order: 'ASC' | 'DESC'; priority: number };
  /** Tells apart the rows of one device. */
  is_identifier?: boolean;
  path?: string;
  /** What the service knows from its catalogue; nobody sends it. */
  description?: string;
  tag?: string;
  units?: string;
  possible_values?: { value: string }[];
}

/** A column as the service names it. */
export type SentColumn = Omit<
  WidgetColumn,
  'id' | 'description' | 'tag' | 'units' | 'possible_values'
> & {
  field: string;
};

/** What a table is made of, as it is sent. */
export interface SentConfiguration {
  type: string;
  sub_type?: string;
  variable_prefix?: string;
  overlay_id?: number;
  variable_cluster_name?: string;
  custom_driver_id?: number;
}

export interface WidgetConfiguration extends SentConfiguration {
  columns: WidgetColumn[];
  /** Chooses the icon. */
  category: string;
  name?: string;
  overlay_name?: string;
}

/** A table of a dashboard. */
export interface DashboardWidget {
  id: number;
  name: string;
  type: WidgetType;
  /** Devices, unless it says "AGENT". */
  entity_name?: MonitoredEntity;
  configuration: WidgetConfiguration;
  /** What chooses its rows; absent when that could not be stored. */
  custom_filter?: Pick<CustomFilter, 'id' | 'name' | 'visibility'>;
  /** Somebody has created it here just now. */
  isNew?: boolean;
}

export function mapColumnFromTableToBackend(column: WidgetColumn): SentColumn {
  const { id, description: _, tag: __, units: ___, possible_values: ____, ...rest } = column;
  return { field: id, ...rest };
}

/** Tables of fixed columns need no more than their type. */
export function buildConfigurationObj(
  { type: tableType, entity_name }: Pick<DashboardWidget, 'type' | 'entity_name'>,
  configuration: SentConfiguration,
): SentConfiguration {
  const { type, sub_type, variable_prefix, overlay_id, variable_cluster_name, custom_driver_id } =
    configuration;
  if (tableType === 'STATIC_TABLE') return { type };
  return {
    type,
    ...(entity_name !== 'AGENT' && variable_prefix && { variable_prefix }),
    ...(sub_type && { sub_type }),
    ...(custom_driver_id && { custom_driver_id }),
    ...(type === 'OVERLAY' ? { overlay_id } : { variable_cluster_name }),
  };
}
