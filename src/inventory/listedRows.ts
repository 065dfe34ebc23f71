import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import type { SearchedSite } from '@/requests/sites/searchedSite';

/** What cells and headers of panels read of a site, also in other tables than the inventory's. */
export type ListedSite = Pick<SearchedSite, 'id' | 'display_name' | 'status'>;

export type ListedDevice = Pick<
  DeviceRecord,
  | 'id'
  | 'agent_id'
  | 'agent_name'
  | 'name'
  | 'status'
  | 'last_status_change'
  | 'has_custom_offline'
  | 'protocol'
  | 'type'
> & { agent_status?: string };
