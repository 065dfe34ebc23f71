/*
 * Adds dashboards, and the catalogue of sensors their tables can show, to the GraphQL schema. A
 * stored widget holds little more than ids and columns, so shownWidget finds the matching entry of
 * supportedSensors at reading time and takes names, category, units and possible values from it.
 * The costly parts, widgets and device counts, are given as functions, which GraphQL calls only
 * when a query selects those fields. Each resolver gets the asker, whose employer decides which
 * dashboards and scripts are seen.
 */
import { findDevicesBy } from '../devices/findDevices';
import type { Asker, SchemaPart } from '../search/schema';
import type { StoredColumn, Widget } from './dashboards.records';
import { type SupportedSensor, supportedSensors } from './sensorsOfDevices';

/**
 * GraphQL hands over null for a filter sent as null and undefined for one left out; both mean no
 * restriction.
 */
interface SensorFilters {
  configuration_type?: string | null;
  configuration_name?: string | null;
}

export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type Dashboard {
      id: Int
      name: String
      display_order: Int
      widgets: [DashboardWidget]
    }

    type DashboardList {
      data: [Dashboard]
    }

    type DashboardWidget {
      id: Int
      name: String
      type: String
      entity_name: String
      configuration: WidgetConfiguration
      custom_filter: CustomFilter
    }

    type WidgetConfiguration {
      type: String
      name: String
      category: String
      sub_type: String
      variable_prefix: String
      overlay_id: Int
      overlay_name: String
      variable_cluster_name: String
      custom_driver_id: Int
      columns: [WidgetColumn]
    }

    type WidgetColumn {
      field: String
      label: String
      description: String
      tag: String
      type: String
      value_type: String
      size: Float
      pinned: String
      sort: WidgetColumnSort
      is_identifier: Boolean
      path: String
      units: String
      possible_values: [PossibleValue]
    }

    type WidgetColumnSort {
      order: String
      priority: Int
    }

    type PossibleValue {
      value: String
    }

    type SupportedSensor {
      id: Int
      entity_name: String
      type: String
      sub_type: String
      custom_driver_id: Int
      variable_cluster_name: String
      variable_prefix: String
      name: String
      display_name: String
      sub_title: String
      description: String
      category: String
      sensor_cost: Int
      supported_device_count: Int
      available_columns: [WidgetColumn]
    }

    type SupportedSensorList {
      data: [SupportedSensor]
    }

    input SupportedSensorFilters {
      configuration_type: String
      configuration_name: String
    }

    "What is read of a sensor: one row, or one for each line of its table"
    type VariableData {
      rows: [VariableRow]
    }

    type VariableRow {
      columns: [RowVariable]
    }

    type RowVariable {
      "Too large for a whole number here"
      id: Float
      field: String
      label: String
      value: String
      save_history: String
      path: String
      metric: String
      has_monitoring_profile: Boolean
      value_update_time: String
    }

    enum VariableType { OVERLAY CUSTOM_DRIVER OS_INFO GENERIC }
    enum VariableSubtype { SCALAR TABLE }

    "Of the last measurement, in milliseconds and per cent"
    type RoundTrips {
      worst: Float
      median: Float
      loss: Float
    }

    extend input DeviceFilters {
      overlay_id: Int
      variable_cluster_name: String
      custom_driver_id: Int
    }

    extend type Agent {
      variable_data(paths: [String], type: VariableType, subtype: VariableSubtype): VariableData
    }

    extend type Device {
      variable_data(
        data_source: DeviceFilters
        prefix: String
        type: VariableType
        subtype: VariableSubtype
      ): VariableData
      rtd_stats: RoundTrips
      "In the last day"
      count_status_change: Int
    }

    extend type OidSensor {
      "1 text, 2 number, 3 one of several words"
      value_type: Int
      latest_value: String
      latest_enum_value: String
      creation_time: String
    }

    extend type OsInfo {
      family: String
      vendor: String
      architecture: String
      serial: String
    }

    extend type Query {
      dashboards: DashboardList
      supported_sensors(filters: SupportedSensorFilters): SupportedSensorList
    }
  `,
  query: {
    // Dashboards come in the order in which the map holds them, with display_order sent along.
    // Their widgets are taken out of the spread because they are stored as a Map, which GraphQL
    // could not list as it stands.
    dashboards: (_: unknown, asker) => ({
      data: [...asker.world.records.dashboards.get(asker.user.employer_id).values()].map(
        ({ widgets, ...dashboard }) => ({
          ...dashboard,
          // Each widget may search the whole catalogue, so this waits until widgets are really
          // selected.
          widgets: () => [...widgets.values()].map((widget) => shownWidget(widget, asker)),
        }),
      ),
    }),
    // A filter that is missing is replaced by the sensor's own value, which then equals itself and
    // lets it pass. With only configuration_type 'OS_INFO' the first filter keeps logical_disks
    // and memory, and the second keeps both whatever their names.
    supported_sensors: ({ filters }: { filters?: SensorFilters }, asker) => ({
      data: supportedSensors(asker)
        .filter(({ type }) => type === (filters?.configuration_type ?? type))
        .filter(({ name }) => name === (filters?.configuration_name ?? name))
        .map((sensor) => ({
          ...sensor,
          // Searches the devices once for each sensor, so a query that does not select the count
          // avoids that work.
          supported_device_count: () => countDevicesWith(sensor, asker),
        })),
    }),
  },
};

/** The catalogue knows what nobody sends with a widget. */
function shownWidget({ custom_filter_id, configuration, ...widget }: Widget, asker: Asker) {
  // An overlay is recognised by its type and id. Anything else needs the script id and the cluster
  // name to agree, where undefined on both sides counts as agreement: type 'OS_INFO' with the
  // cluster 'memory' and no script finds the memory entry. A widget that is not a VARIABLE_TABLE
  // has no sensor.
  const { type, overlay_id, custom_driver_id, variable_cluster_name } = configuration;
  const sensor =
    widget.type === 'VARIABLE_TABLE'
      ? supportedSensors(asker).find(
          (one) =>
            one.type === type &&
            (overlay_id
              ? one.id === overlay_id
              : one.custom_driver_id === custom_driver_id &&
                one.variable_cluster_name === variable_cluster_name),
        )
      : undefined;
  const ownerId = asker.user.employer_id;
  const filters = asker.world.records.savedFilters;
  // For the configuration, the category and names of the catalogue are laid over what is stored;
  // without a sensor the category falls back to the type. For columns it is the other way round:
  // the stored fields come last and win over those from knownOf.
  return {
    ...widget,
    custom_filter:
      custom_filter_id === null ? null : (filters.get(ownerId).get(custom_filter_id) ?? null),
    configuration: {
      ...configuration,
      category: sensor?.category ?? type,
      name: sensor?.name,
      overlay_name: overlay_id ? sensor?.display_name : undefined,
      columns: configuration.columns.map((column) => ({ ...knownOf(sensor, column), ...column })),
    },
  };
}

/**
 * Gives only the two facts that a stored column is completed with. An unknown sensor or field
 * yields undefined for both, so the column still appears with what was saved.
 */
function knownOf(sensor: SupportedSensor | undefined, { field }: StoredColumn) {
  // The column 'usage' of the memory sensor, for example, gets the unit '%' and no possible
  // values.
  const { units, possible_values } =
    sensor?.available_columns.find((one) => one.field === field) ?? {};
  return { units, possible_values };
}

function countDevicesWith(sensor: SupportedSensor, asker: Asker): number {
  // Sensors of sites are not read from devices, so there is nothing to search for.
  if (sensor.entity_name === 'AGENT') return 0;
  // Which of these are set depends on the kind of sensor: an overlay has only its id, a part of
  // the system only its cluster name, a script both its own id and a cluster name.
  const { id: overlay_id, custom_driver_id, variable_cluster_name } = sensor;
  return findDevicesBy(asker, { overlay_id, custom_driver_id, variable_cluster_name }).data.length;
}
