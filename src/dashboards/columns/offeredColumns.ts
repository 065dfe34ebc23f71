import { graphqlQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { fetchSupportedSensors } from '@/requests/dashboards/supportedSensors';
import type { ValueType, WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { type ChosenFilter, pickedIds } from '../choose/chosenFilter';
import type { TableKind } from '../create/tableKind';
import { networkPerformanceColumns, usualColumns } from './builtInColumns';

export interface OfferedColumns {
  /** What the table can show besides what is known of every site or device. */
  columns: readonly WidgetColumn[];
  /** What a new one shows. */
  usual: readonly WidgetColumn[];
  /** What each device takes from the sensors of its site. */
  sensorCost: number;
}

const WATCHED_VALUES = `query watched_oids($filters: DeviceFilters) {
  devices(filters: $filters) {
    data { id oid_sensors { oid name custom_name value_type } }
  }
}`;

interface WatchedValue {
  oid: string;
  name?: string | null;
  custom_name?: string | null;
  value_type?: number | null;
}

const VALUE_TYPES: Record<number, ValueType> = { 1: 'STRING', 2: 'INT', 3: 'ENUM' };

/** What a table of this kind can show. Values of one's own are those that the chosen devices have. */
export const offeredColumns = question(
  'offeredColumns',
  async (
    lifetime,
    { entity, configuration }: Pick<TableKind, 'entity' | 'configuration'>,
    filter?: ChosenFilter,
  ): Promise<OfferedColumns> => {
    const { type, name } = configuration;
    if (type === 'DEVICE_NETWORK_PERFORMANCE') {
      const usual = [...usualColumns.devices, ...usualColumns.networkPerformance];
      return { columns: networkPerformanceColumns, usual, sensorCost: 0 };
    }
    if (type === 'CUSTOM_OID') {
      const columns = await readWatchedValues(filter, lifetime);
      return { columns, usual: [...usualColumns.devicesOfOwnValues, ...columns], sensorCost: 0 };
    }
    const ofSites = entity === 'AGENT';
    const found = await fetchSupportedSensors(
      {
        configurationType: type,
        configurationName: name,
        includeAvailableColumns: true,
        canSeeNetworkTroubleshooting: ofSites,
        canSeeCustomDrivers: true,
      },
      lifetime,
    );
    const [sensor] = found;
    // Of two nobody knows which one the table would show.
    if (!sensor || (!ofSites && found.length > 1)) {
      throw new Error(`The catalogue has ${found.length} sensors named ${name}`);
    }
    const { availableColumns: columns = [], sensorCost = 0 } = sensor;
    const known = ofSites ? usualColumns.sites : usualColumns.devices;
    return { columns, usual: [...known, ...columns], sensorCost };
  },
);

async function readWatchedValues(
  filter: ChosenFilter | undefined,
  lifetime: AbortSignal,
): Promise<WidgetColumn[]> {
  const filters = filter?.id ? { custom_filter_id: filter.id } : { device_ids: pickedIds(filter) };
  const { data } = await graphqlQuery<{
    devices: { data: { oid_sensors?: WatchedValue[] | null }[] };
  }>(
    { query: WATCHED_VALUES, variables: { filters }, fetchPolicy: 'no-cache', lifetime },
    'watched_oids',
  );
  const values = data.devices.data.flatMap(({ oid_sensors }) =>
    soundRecords(oid_sensors, 'The watched values of a device', ['oid']),
  );
  const columns = values.map(({ oid, name, custom_name, value_type }): [string, WidgetColumn] => [
    oid,
    {
      id: oid,
      label: custom_name ?? name ?? oid,
      type: 'SNMP_SENSOR',
      value_type: VALUE_TYPES[value_type ?? 1] ?? 'STRING',
      pinned: 'NOT_PINNED',
    },
  ]);
  return [...new Map(columns).values()];
}
