/*
 * Asks the device search for what a person can choose. One question searches by text and filters,
 * the other fetches by id what was chosen before, even if the first would not list it. Both check
 * the records with the same required fields and convert them with toFoundDevice, so their devices
 * have the same shape.
 */
import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { buildFilters, type DeviceFilter } from '@/requests/devices/deviceFilters';
import { deviceKinds } from '@/requests/devices/deviceKinds';
import { graphqlHandler } from '@/requests/search/graphqlHandler';
import { toFoundDevice } from '@/scripts/foundDevices';
import { NEEDED_FEATURE } from '../table/monitoredRows';

/** What a table shows of devices; only those that can tell it are worth choosing. */
export type SensorFilter =
  { variable_cluster_name: string } | { custom_driver_id: number } | { overlay_id: number };

const MOST_DEVICES = 300;

export const devicesToChoose = question(
  'devicesToChoose',
  async (
    lifetime,
    searchText: string,
    filters: readonly DeviceFilter[],
    sensor: SensorFilter | undefined,
  ) => {
    // The order of the spreads matters: sensor and agent_filters come last and win over a key of
    // the same name from the person's filters. An undefined sensor adds nothing.
    const search = {
      searchText,
      sorting: { property: 'NAME' },
      limit: MOST_DEVICES,
      filters: {
        ...buildFilters(filters),
        ...sensor,
        agent_filters: { features: [NEEDED_FEATURE] },
      },
    };
    const { data } = await graphqlHandler.searchDevices(search, lifetime);
    const records = soundRecords(
      data.devices.data,
      'Devices to choose from',
      ['id', 'agent_id'],
      deviceKinds,
    );
    return { devices: records.map(toFoundDevice), hasMore: data.devices.has_more };
  },
);

/** Those that were chosen before, whatever a search would find first. */
export const chosenDevices = question('chosenDevices', async (lifetime, device_ids: number[]) => {
  // Without ids no request is sent.
  if (device_ids.length === 0) return [];
  const { data } = await graphqlHandler.searchDevices({ filters: { device_ids } }, lifetime);
  return soundRecords(data.devices.data, 'Chosen devices', ['id', 'agent_id'], deviceKinds).map(
    toFoundDevice,
  );
});
