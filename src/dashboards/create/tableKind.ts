/*
 * Describes what a table will be before it exists, and derives that from a sensor of the catalogue
 * or from a plain type. The same configuration later tells which devices can be chosen for it.
 */
import type { SupportedSensor } from '@/requests/dashboards/supportedSensors';
import type {
  MonitoredEntity,
  WidgetConfiguration,
  WidgetType,
} from '@/requests/dashboards/widgetRecord';
import type { SensorFilter } from '../choose/devicesToChoose';

/** What a card of the catalogue makes, before anybody has chosen columns and devices. */
export interface TableKind {
  type: WidgetType;
  entity: MonitoredEntity;
  /** Proposed, and shown above the steps. */
  name: string;
  configuration: Omit<WidgetConfiguration, 'columns'>;
}

/**
 * A subtitle goes in brackets, as in “Fans (Rack)”, except for sites, which keep the bare name.
 */
const nameOf = ({ displayName, subTitle, entityName }: SupportedSensor): string =>
  subTitle && entityName !== 'AGENT' ? `${displayName} (${subTitle})` : displayName;

export function kindOfSensor(sensor: SupportedSensor): TableKind {
  // Defaults build on each other: without a type and a category both become `GENERIC`, while a
  // sensor with just a type takes that as its category.
  const { type = 'GENERIC', id, category = type, subType, variablePrefix } = sensor;
  const name = nameOf(sensor);
  const { customDriverId, variableClusterName } = sensor;
  // Empty values are left out instead of being sent as blanks. An overlay is known by its id
  // alone; if that is missing, the cluster and driver are used instead. `overlay_name` has the
  // subtitle, `name` doesn't.
  return {
    type: 'VARIABLE_TABLE',
    entity: sensor.entityName === 'AGENT' ? 'AGENT' : 'DEVICE',
    name,
    configuration: {
      type,
      name: sensor.name,
      category,
      ...(subType && { sub_type: subType }),
      ...(variablePrefix && { variable_prefix: variablePrefix }),
      ...(type === 'OVERLAY' && id !== undefined
        ? { overlay_id: id, overlay_name: name }
        : {
            ...(variableClusterName && { variable_cluster_name: variableClusterName }),
            ...(customDriverId && { custom_driver_id: customDriverId }),
          }),
    },
  };
}

/** A table without a sensor of the catalogue. */
export const plainKind = (
  type: 'CUSTOM_OID' | 'DEVICE_NETWORK_PERFORMANCE',
  name: string,
): TableKind => ({
  type: 'STATIC_TABLE',
  entity: 'DEVICE',
  name,
  configuration: { type, category: type },
});

/** Only devices that can tell what the table shows are worth choosing. */
export function sensorFilterOf({
  type,
  name,
  overlay_id,
  custom_driver_id,
}: TableKind['configuration']): SensorFilter | undefined {
  // An id of 0 would count, as the check is for undefined. The plain kinds match none of the
  // cases, so their devices aren't narrowed down.
  if (type === 'OVERLAY' && overlay_id !== undefined) return { overlay_id };
  if (type === 'CUSTOM_DRIVER' && custom_driver_id !== undefined) return { custom_driver_id };
  const isOfSystem = type === 'OS_INFO' || type === 'GENERIC';
  return isOfSystem && name !== undefined ? { variable_cluster_name: name } : undefined;
}
