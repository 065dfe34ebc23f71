import { HttpClientService } from '@/api/host/httpClientService';
import { userAddress } from '@/api/userAddress';

interface DhcpRequests {
  devices: {
    device_id: number;
    requests_per_hour?: number;
    variable_id?: number;
    value_update_time?: string;
  }[];
  unknown_devices_count: number;
}

interface IPConflict {
  ip: string;
  conflicting_devices: { id: number; mac: string }[];
}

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
