/*
 * Fetches the catalogue of sensors that tables can be made of. The query's aliases already give
 * most fields their names here; afterwards entries are filtered by what the caller says may be
 * seen, and each one left gets its `sensorId`. Columns go through the same `columnOfField` as
 * those of stored tables, so both have one shape.
 */
import { graphqlQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { columnOfField } from './dashboards';
import type { MonitoredEntity, WidgetColumn } from './widgetRecord';

/** A kind of sensor that a table can be made of. */
export interface SupportedSensor {
  /** Unique across all types. */
  sensorId: string;
  entityName?: MonitoredEntity;
  type?: 'OVERLAY' | 'CUSTOM_DRIVER' | 'OS_INFO' | 'GENERIC';
  /** That of an overlay. */
  id?: number;
  customDriverId?: number;
  variableClusterName?: string;
  variablePrefix?: string;
  name: string;
  displayName: string;
  subTitle?: string;
  subType?: string;
  description?: string;
  category?: string;
  supportedDeviceCount?: number;
  /** What each site or device takes from the site's sensors. */
  sensorCost?: number;
  /**
   * Absent when it wasn't asked for and also when the service says null; an empty list stays an
   * empty list.
   */
  availableColumns?: WidgetColumn[];
}

interface SensorOptions {
  configurationType?: string | undefined;
  configurationName?: string | undefined;
  includeAvailableColumns?: boolean;
  /** Sensors of sites are left out otherwise. */
  canSeeNetworkTroubleshooting?: boolean;
  /** Scripts are left out otherwise. */
  canSeeCustomDrivers?: boolean;
}

const SENSORS = `query supported_sensors($filters: SupportedSensorFilters, $withColumns: Boolean!) {
  supported_sensors(filters: $filters) {
    data {
      id
      entityName: entity_name
      type
      subType: sub_type
      customDriverId: custom_driver_id
      variableClusterName: variable_cluster_name
      variablePrefix: variable_prefix
      name
      displayName: display_name
      subTitle: sub_title
      description
      category
      sensorCost: sensor_cost
      supportedDeviceCount: supported_device_count
      availableColumns: available_columns @include(if: $withColumns) {
        field
        label
        description
        tag
        type
        value_type
        is_identifier
        path
        units
        possible_values { value }
      }
    }
  }
}`;

type RawSensor = Omit<SupportedSensor, 'sensorId' | 'availableColumns'> & {
  availableColumns?: Parameters<typeof columnOfField>[0][] | null;
};

export async function fetchSupportedSensors(
  {
    configurationType,
    configurationName,
    includeAvailableColumns = false,
    canSeeNetworkTroubleshooting = false,
    canSeeCustomDrivers = false,
  }: SensorOptions = {},
  lifetime?: AbortSignal,
): Promise<SupportedSensor[]> {
  const { data } = await graphqlQuery<{ supported_sensors: { data: RawSensor[] } }>(
    {
      query: SENSORS,
      variables: {
        filters: { configuration_type: configurationType, configuration_name: configurationName },
        withColumns: includeAvailableColumns,
      },
      fetchPolicy: 'no-cache',
      lifetime,
    },
    'supported_sensors',
  );
  // Both conditions have to hold, so a script for sites needs both permissions. An entry without a
  // type or an entity passes. `name` is required since `displayName` and, in the end, `sensorId`
  // fall back on it.
  return soundRecords(data.supported_sensors.data, 'The catalogue of sensors', ['name'], {
    id: 'id',
  })
    .filter(
      ({ type, entityName }) =>
        (type !== 'CUSTOM_DRIVER' || canSeeCustomDrivers) &&
        (entityName !== 'AGENT' || canSeeNetworkTroubleshooting),
    )
    .map(({ availableColumns, ...sensor }) => ({
      ...sensor,
      sensorId: sensorIdOf(sensor),
      displayName: sensor.displayName ?? sensor.name,
      ...(availableColumns && { availableColumns: availableColumns.map(columnOfField) }),
    }));
}

/** What tells an entry from the others of its type differs from type to type. */
function sensorIdOf({ type, id, customDriverId, variableClusterName, name }: RawSensor): string {
  // The type in front keeps equal numbers apart: overlay 1 gives 'OVERLAY 1', script 1 gives
  // 'CUSTOM_DRIVER 1'. Other types, or none, find nothing in this object and go by their cluster
  // name, then by `name`: with neither type nor cluster, 'CPU' becomes 'NONE CPU'. Whatever
  // changes here changes the ids that callers compare.
  const own = { OVERLAY: id, CUSTOM_DRIVER: customDriverId }[type as string] ?? variableClusterName;
  return `${type ?? 'NONE'} ${own ?? name}`;
}

/** The whole catalogue, or the entry of one table with its columns. */
export const supportedSensors = question(
  'supportedSensors',
  (lifetime, options: SensorOptions = {}) => fetchSupportedSensors(options, lifetime),
);
