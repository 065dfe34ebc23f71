import { logFailure } from '@/api/failure';
import { question } from '@/api/question';
import { fetchSupportedSensors } from '@/requests/dashboards/supportedSensors';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import type { TableKind } from '../create/tableKind';
import { networkPerformanceColumns, usualColumns } from './builtInColumns';
import { type DevicesOfTable, watchedColumns, watchedDevices } from './watchedDevices';

interface OfferedColumns {
  /** What the table can show besides what is known of every site or device. */
  columns: readonly WidgetColumn[];
  /** What a new one shows. */
  usual: readonly WidgetColumn[];
  /** What each device takes from the sensors of its site. */
  sensorCost: number;
}

/** What a table of this kind can show. Values of one's own are those that the chosen devices have. */
export const offeredColumns = question(
  'offeredColumns',
  async (
    lifetime,
    { entity, configuration }: Pick<TableKind, 'entity' | 'configuration'>,
    devices: DevicesOfTable = { device_ids: [] },
  ): Promise<OfferedColumns> => {
    const { type, name } = configuration;
    if (type === 'DEVICE_NETWORK_PERFORMANCE') {
      const usual = [...usualColumns.devices, ...usualColumns.networkPerformance];
      return { columns: networkPerformanceColumns, usual, sensorCost: 0 };
    }
    if (type === 'CUSTOM_OID') {
      const watched = await watchedDevices(devices).ask(lifetime);
      const columns = watchedColumns(watched.flatMap(({ oid_sensors }) => oid_sensors));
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
    if (ofSites && !sensor) {
      logFailure('ManageColumnsAgentVariable: fetchSupportedSensors returned\n', found);
    }
    // Of two nobody knows which one the table would show.
    if (!sensor || (!ofSites && found.length > 1)) {
      throw new Error(`The catalogue has ${found.length} sensors named ${name}`);
    }
    const { availableColumns: columns = [], sensorCost = 0 } = sensor;
    // A value of that name takes its place: a table tells its columns apart by their ids.
    const known = (ofSites ? usualColumns.sites : usualColumns.devices).filter(
      ({ id }) => !columns.some((column) => column.id === id),
    );
    // Values of a site itself take nothing from its sensors.
    return { columns, usual: [...known, ...columns], sensorCost: ofSites ? 0 : sensorCost };
  },
);
