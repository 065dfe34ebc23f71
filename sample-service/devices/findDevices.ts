import { named } from '../search/named';
import type { Asker } from '../search/schema';
import { type Page, type Selection, select } from '../search/select';
import { type AgentFilters, byAgentFilters, findSites } from '../sites/findSites';
import type { Device } from './devices.records';

/** `DeviceFilters` of the schema. */
export interface DeviceFilters {
  device_ids?: number[];
  agent_filters?: AgentFilters;
  text_match?: string;
  agent_name?: string;
  hw_address?: string;
  importance?: string;
  ip_address?: string;
  model?: string;
  name?: string;
  protocol?: string;
  protocols?: string[];
  room?: string;
  status?: string;
  user_type?: number;
  vendor?: string;
  zone?: string;
}

const SEARCHED = [
  'name',
  'hw_address',
  'ip_addresses',
  'vendor',
  'model',
  'type.label',
  'agent_name',
  'details.room',
  'details.zone',
  'details.serial',
];

export function findDevices(
  asker: Asker,
  selection: Selection,
  sites?: AgentFilters,
): Page<Device> {
  const { data } = findSites(asker, { filters: byAgentFilters(sites) });
  const { devices } = asker.world.records;
  const rows = data.flatMap(({ id }) => [...devices.of(id).values()]);
  return select(rows, selection, SEARCHED);
}

export const byDeviceFilters = ({
  device_ids,
  agent_filters,
  text_match,
  ip_address,
  protocols,
  room,
  zone,
  ...rest
}: DeviceFilters) => ({
  text_match,
  ...named({
    ...rest,
    id: device_ids,
    ip_addresses: ip_address,
    'details.room': room,
    'details.zone': zone,
    ...(protocols && { protocol: protocols }),
  }),
});
