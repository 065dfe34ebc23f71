/*
 * Finds devices for an asker, by conditions or by named filters. Both ways lead to findDevices,
 * which first settles the sites, then gathers their devices, drops those that lack the wanted
 * sensor and leaves conditions, text, order and paging to select. Before that, searchDevices and
 * findDevicesBy decide whether parts of merged devices may appear and whether OFFLINE also means
 * DOWN.
 */
import { type SensorSource, supportsSensor } from '../dashboards/supportsSensor';
import { withSavedRule } from '../savedFilters/applySavedRule';
import { named } from '../search/named';
import type { Asker } from '../search/schema';
import {
  type Condition,
  type Filtering,
  type Page,
  type Selection,
  select,
} from '../search/select';
import { type AgentFilters, byAgentFilters, findSites } from '../sites/findSites';
import { siteOfDevice } from './deviceIds';
import type { Device } from './devices.records';

/** `DeviceFilters` of the schema. */
export interface DeviceFilters extends SensorSource {
  device_ids?: number[];
  custom_filter_id?: number | null;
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

/**
 * The fields that a text is looked for in; a dot leads into a nested object.
 */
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
  sites: AgentFilters = {},
  sensor: SensorSource = {},
): Page<Device> {
  const { records } = asker.world;
  // The asker goes into the search for sites, so devices are gathered only from sites that it
  // yields for them.
  const { data } = findSites(asker, { filters: byAgentFilters(asker, sites) });
  const rows = data
    .flatMap(({ id }) => [...records.devices.of(id).values()])
    .filter((device) => supportsSensor(device, sensor, records));
  return select(rows, selection, SEARCHED);
}

/** Merged devices are found as one; their parts only by their ids. */
const IS_WHOLE: Condition[] = [{ field: 'main_id', operation: 'IS_NULL' }];

/** Rules know two states: a device that has been silent for so long that it is down is offline, too. */
const asRule = ({ fields, ...filtering }: Filtering): Filtering => ({
  ...filtering,
  fields: fields?.map((group) =>
    group.map((condition) =>
      condition.field === 'status' && condition.values?.includes('OFFLINE')
        ? { ...condition, values: [...condition.values, 'DOWN'] }
        : condition,
    ),
  ),
});

/** For a search, whose conditions know no parts. */
export const searchDevices = (asker: Asker, { filters, ...page }: Selection): Page<Device> =>
  findDevices(asker, {
    ...page,
    filters: asRule({ ...filters, fields: [...(filters?.fields ?? []), IS_WHOLE] }),
  });

/** The same by named filters; with ids given only their sites are looked at. */
export function findDevicesBy(
  asker: Asker,
  {
    device_ids,
    custom_filter_id,
    agent_filters,
    text_match,
    ip_address,
    protocols,
    room,
    zone,
    overlay_id,
    variable_cluster_name,
    custom_driver_id,
    ...rest
  }: DeviceFilters,
  page: Omit<Selection, 'filters'> = {},
): Page<Device> {
  // Filters left in `rest` keep their names; the others are renamed to the field they test.
  // `protocols` is spread last and so replaces a single `protocol` given beside it.
  const conditions = named({
    ...rest,
    id: device_ids,
    ip_addresses: ip_address,
    'details.room': room,
    'details.zone': zone,
    ...(protocols && { protocol: protocols }),
  });
  // Ids 1, 2 and 20001 give the sites 107000 and 107001, each once. Without ids this is undefined
  // and narrows nothing.
  const sites = device_ids && { agent_ids: [...new Set(device_ids.map(siteOfDevice))] };
  const own = {
    fields: [...(conditions.fields ?? []), ...(device_ids ? [] : [IS_WHOLE])],
    text_match,
  };
  const filters = withSavedRule(asker, own, custom_filter_id);
  // OFFLINE is widened only where a saved filter takes part; a status filter without one is taken
  // literally. In the third argument agent_filters comes last, so agent_ids given by the caller
  // replace those derived from the device ids.
  return findDevices(
    asker,
    { ...page, filters: custom_filter_id ? asRule(filters) : filters },
    { ...sites, ...agent_filters },
    { overlay_id, variable_cluster_name, custom_driver_id },
  );
}
