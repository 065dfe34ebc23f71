/*
 * Asks the service for a page of devices and for the numbers on the tiles above the table. Both
 * questions turn filters into rules with the help of `deviceColumns`, so that tiles and table
 * filter by the same definitions. Neither uses the query cache. `TickedDevices` renews both after
 * a merge.
 */
import { searchQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';
import { searchVariables } from '@/components/table/searchVariables';
import type { ListView } from '@/components/table/useServedList';
import { deviceKinds } from '@/requests/devices/deviceKinds';
import type { SearchedDevice } from '@/requests/devices/searchedDevice';
import type { Rule } from '@/requests/search/rule';
import { ruleOf, withSavedRule } from '../rules/savedRule';
import { deviceColumns } from './deviceColumns';
import { deviceTiles } from './deviceTiles';

/**
 * Cells, facts and edits of a row read these fields, and one left out here is simply undefined
 * there. `vendors { discovered }` and `models { discovered }`, for example, are what
 * `afterDeviceChange` returns to when people empty the vendor or the model.
 */
const SEARCH = `query searchDevices(
  $from: Int
  $size: Int
  $filters: DeviceSearchFilters
  $sorting: [SortingFilter]
) {
  devices(from: $from, size: $size, filters: $filters, sorting: $sorting) {
    hits_count
    data {
      id
      agent_id
      agent_name
      agent_status
      name
      status
      last_status_change
      has_custom_offline
      protocol
      importance
      type { id internal_id user_type label }
      vendor
      vendors { discovered }
      model
      models { discovered }
      hw_address
      mac: hw_address
      ip_addresses
      main_ip_address
      primary_ip_address
      details { room zone serial serials { discovered } is_blacklisted user_host }
      event_profile_ids
      counters { sensor_total sensor_overlay sensor_snmp sensor_tcp sensor_custom_driver }
      setup_integrations { type status }
      device_access_keys { purpose authentication_status protocol }
    }
  }
}`;

/** One page of the devices of all sites. While a saved filter is chosen its own rule counts. */
export const searchedDevices = question(
  'searchedDevices',
  async (lifetime, view: ListView, saved?: Rule) => {
    const { data } = await searchQuery<{ devices: { data: SearchedDevice[]; hits_count: number } }>(
      {
        fetchPolicy: 'no-cache',
        query: SEARCH,
        variables: withSavedRule(searchVariables(view, deviceColumns), saved),
        lifetime,
      },
      'searchDevices',
    );
    // A row is of no use without both ids: links to the site and edits of the device are addressed
    // by them.
    const needs = ['id', 'agent_id'] as const;
    const rows = soundRecords(data.devices.data, 'The table of devices', needs, deviceKinds);
    // `count` is the number of hits for the whole search, not the length of `rows`: a page of 50
    // may come with a count of 1200.
    return { rows, count: data.devices.hits_count };
  },
);

/**
 * Aliases put seven counts into one request, and `size: 0` asks for the number of hits without any
 * records.
 */
const COUNTERS = `query deviceCounters(
  $online: DeviceSearchFilters
  $important: DeviceSearchFilters
  $importantOffline: DeviceSearchFilters
  $withSensors: DeviceSearchFilters
  $withAlerts: DeviceSearchFilters
  $setupToBeConfigured: DeviceSearchFilters
) {
  all_devices: devices(size: 0) { hits_count }
  online_devices: devices(size: 0, filters: $online) { hits_count }
  important_devices: devices(size: 0, filters: $important) { hits_count }
  important_devices_offline: devices(size: 0, filters: $importantOffline) { hits_count }
  devices_with_sensors: devices(size: 0, filters: $withSensors) { hits_count }
  devices_with_alerts: devices(size: 0, filters: $withAlerts) { hits_count }
  devices_with_setup_locked: devices(size: 0, filters: $setupToBeConfigured) { hits_count }
}`;

/**
 * Repeats the aliases of the query above. The answer is typed by hand, so an alias that is renamed
 * has to be renamed here too.
 */
type Counter =
  | 'all_devices'
  | 'online_devices'
  | 'important_devices'
  | 'important_devices_offline'
  | 'devices_with_sensors'
  | 'devices_with_alerts'
  | 'devices_with_setup_locked';

/** For the tiles above the table: each counts what it filters. Alerts are those of the account. */
export const deviceCounters = question(
  'deviceCounters',
  async (lifetime, alertIds: readonly number[]) => {
    // The key of a tile becomes the name of a query variable, so it has to match one of the `$`
    // names in `COUNTERS`.
    const rules = Object.entries(deviceTiles).map(([name, { filters }]) => [
      name,
      ruleOf(filters, deviceColumns),
    ]);
    // Alert ids 3 and 4 give one condition with the values [3, 4]. Without ids this is false and
    // adds nothing to the variables; otherwise it is spread last and so replaces a tile's rule of
    // the same name.
    const withAlerts = alertIds.length > 0 && {
      fields: [[{ field: 'event_profile_ids', values: alertIds }]],
    };
    const { data } = await searchQuery<Record<Counter, { hits_count: number }>>({
      fetchPolicy: 'no-cache',
      query: COUNTERS,
      variables: { ...Object.fromEntries(rules), ...(withAlerts && { withAlerts }) },
      lifetime,
    });
    // Without alert ids no `withAlerts` filter is built here, so the number in the answer would
    // say nothing about alerts, and 0 is returned in its place.
    return {
      total: data.all_devices.hits_count,
      online: data.online_devices.hits_count,
      important: data.important_devices.hits_count,
      importantOffline: data.important_devices_offline.hits_count,
      withSensors: data.devices_with_sensors.hits_count,
      withAlerts: alertIds.length > 0 ? data.devices_with_alerts.hits_count : 0,
      setupToBeConfigured: data.devices_with_setup_locked.hits_count,
    };
  },
);
