import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { deviceTypeIcon } from '@/components/deviceTypeIcon';
import { addressOf } from '@/domain/devices/facts/deriveDevice';
import type { IconName } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { buildFilters, type DeviceFilter } from '@/requests/devices/deviceFilters';
import { deviceKinds } from '@/requests/devices/deviceKinds';
import type { DeviceAccessKey, DeviceRecord } from '@/requests/devices/deviceRecord';
import { graphqlHandler } from '@/requests/search/graphqlHandler';

/** A device that a script can run on. */
export interface FoundDevice {
  id: number;
  agent_id: number;
  name: string;
  agent_name: string;
  vendor: string;
  model: string;
  address: string;
  last_status_change: string | undefined;
  icon: IconName;
  device_access_keys: readonly DeviceAccessKey[];
  /** Entered by hand. */
  isDummy: boolean;
  /** Its site leaves it out of its lists. */
  isIgnored: boolean;
}

/** For questions: many sites call their devices alike. */
export const nameWithSite = ({ name, agent_name }: FoundDevice): string =>
  agent_name ? `${name} (${agent_name})` : name;

const MIN_CHAR_TO_SEARCH = 3;
const SEARCH_LIMIT = 100;

/** One or two letters would find nearly everything. */
export const isWorthSearching = (text: string, filters: readonly DeviceFilter[]): boolean =>
  text === '' || text.length >= MIN_CHAR_TO_SEARCH || filters.length > 0;

/** Devices that are online on sites whose collector runs scripts; a hundred at most. */
export const devicesForScripts = question(
  'devicesForScripts',
  async (
    lifetime,
    searchText: string,
    filters: readonly DeviceFilter[],
    /** Leaves out the sites that others share, and sorts by name what was searched for. */
    { isOwned }: { isOwned: boolean },
  ) => {
    const isSearched = searchText !== '' || filters.length > 0;
    const search = {
      searchText,
      // Of more than it may answer the service leaves out what fits least, if nobody asks for another order.
      ...(isOwned && isSearched && { sorting: { property: 'NAME' } }),
      limit: SEARCH_LIMIT,
      filters: {
        ...buildFilters(filters),
        status: 'ONLINE',
        agent_filters: {
          status: 'ONLINE',
          features: ['custom_drivers'],
          ...(isOwned && { owned_only: true }),
        },
      },
    };
    const { data } = await graphqlHandler.searchDevices(search, lifetime);
    const records = soundRecords(
      data.devices.data,
      'Devices for scripts',
      ['id', 'agent_id'],
      deviceKinds,
    );
    return { devices: records.map(toFoundDevice), hasMore: data.devices.has_more };
  },
);

/** Those that a script runs on, on whatever site they are. */
export const devicesWithScript = question(
  'devicesWithScript',
  async (lifetime, ids: readonly number[]) => {
    const { data } = await graphqlHandler.getDevicesInformation([...ids], lifetime);
    const records = soundRecords(data.devices.data, 'Devices with a script', ['agent_id']);
    return records.map(toFoundDevice);
  },
);

export const toFoundDevice = (record: DeviceRecord): FoundDevice => ({
  id: record.id,
  agent_id: record.agent_id,
  name: record.name ?? '',
  agent_name: record.agent_name ?? '',
  vendor: record.vendor ?? '',
  model: record.model ?? '',
  address: addressOf(record) ?? '',
  last_status_change: record.last_status_change ?? undefined,
  device_access_keys: record.device_access_keys ?? [],
  isIgnored: record.details?.is_blacklisted ?? false,
  ...liveFacts(record),
});

function liveFacts(record: DeviceRecord) {
  const { icon, isDummy } = inject('deviceFactory').createDevice(record);
  return { icon: deviceTypeIcon(icon), isDummy };
}

/** How the service gets into a device now. */
export async function readAccessKeys(deviceId: number): Promise<readonly DeviceAccessKey[]> {
  const { data } = await graphqlHandler.getDevicesInformation(deviceId);
  return data.devices.data[0]?.device_access_keys ?? [];
}
