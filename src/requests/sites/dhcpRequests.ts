import { graphqlQuery } from '@/api/graphql';
import { HttpClientService } from '@/api/host/httpClientService';
import { soundRecords } from '@/api/soundRecords';
import { userAddress } from '@/api/userAddress';
import type { SearchedDevice } from '../devices/searchedDevice';

export interface DhcpRequest {
  device_id: number;
  requests_per_hour?: number;
  variable_id?: number;
  value_update_time?: string;
}

interface DhcpRequests {
  devices: DhcpRequest[];
  unknown_devices_count?: number;
}

interface IPConflict {
  ip: string;
  conflicting_devices?: { id: number; mac: string }[] | null;
}

export type ConflictingDevice = Pick<
  SearchedDevice,
  | 'id'
  | 'agent_id'
  | 'agent_status'
  | 'name'
  | 'type'
  | 'vendor'
  | 'protocol'
  | 'status'
  | 'last_status_change'
  | 'has_custom_offline'
>;

const DEVICE_ROWS = `query loadDevicesEntityRowForDhcp($filters: DeviceFilters) {
  devices(filters: $filters) {
    data {
      id
      name
      type { id internalId: internal_id userType: user_type label }
      ipAddresses: ip_addresses
      mainIpAddress: main_ip_address
      primaryIpAddress: primary_ip_address
      vendor
    }
  }
}`;

export const getDhcpRequests = (siteId: number, lifetime?: AbortSignal) =>
  HttpClientService.getClient().get<DhcpRequests>(
    userAddress('agent/:agent_id/dhcp/requests', { agent_id: siteId }),
    { lifetime },
  );

export const getIPConflict = (siteId: number, lifetime?: AbortSignal) =>
  HttpClientService.getClient().get<IPConflict[]>(
    userAddress('agent/:agent_id/ip-conflicts', { agent_id: siteId }),
    { lifetime },
  );

/** The query for the devices that asked for an address, for the store's loading of devices. */
export const loadDevicesEntityRowForDhcp = (filters: Record<string, unknown> = {}) => ({
  query: DEVICE_ROWS,
  variables: { filters },
  fetchPolicy: 'no-cache' as const,
});

const CONFLICTING = `query load_devices_entity_row_for_ip_conflict($ids: [Int]) {
  devices(filters: { device_ids: $ids }) {
    data {
      id
      name
      type { id internal_id user_type label }
      vendor
      agent_id
      agent_status
      protocol
      status
      last_status_change
      has_custom_offline
    }
  }
}`;

/** The devices that use one address together. */
export async function loadDevicesEntityRowForIPConflict(
  ids: readonly number[],
  lifetime?: AbortSignal,
): Promise<ConflictingDevice[]> {
  if (ids.length === 0) return [];
  const { data } = await graphqlQuery<{ devices: { data: ConflictingDevice[] } }>(
    { query: CONFLICTING, variables: { ids }, fetchPolicy: 'no-cache', lifetime },
    'load_devices_entity_row_for_ip_conflict',
  );
  return soundRecords(data.devices.data, 'The devices with one address', ['id', 'name']);
}
