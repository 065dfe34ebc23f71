/*
 * Declares the basic device types and two ways to query them. The devices query takes named
 * filters, one sorting and a limit, and turns them into the arguments of findDevicesBy. The search
 * takes groups of conditions and hands its selection to searchDevices unchanged. Both end in
 * findDevices and give the same kind of page, from which DeviceList exposes has_more and
 * DevicePage hits_count.
 */
import type { SchemaPart } from '../search/schema';
import type { Selection, Sorting } from '../search/select';
import { type DeviceFilters, findDevicesBy, searchDevices } from './findDevices';

interface DeviceQuery {
  filters?: DeviceFilters;
  /**
   * The property arrives as a name of the DeviceProperty enum, not as the name of a record's
   * field.
   */
  sorting?: { property: string; direction?: Sorting['direction'] };
  limit?: number;
}

/**
 * Query and Search are extended here, so both have to be declared by another part of the schema. A
 * new member of DeviceProperty must be the upper-case form of a field, because the resolver
 * derives the field from it.
 */
export const schema: SchemaPart = {
  types: /* GraphQL */ `
    type Device {
      id: Int!
      agent_id: Int
      agent_name: String
      agent_status: String
      name: String
      hw_address: String
      ip_addresses: [String]
      main_ip_address: String
      primary_ip_address: String
      protocol: String
      status: String
      last_status_change: String
      first_seen_on: String
      importance: String
      type: DeviceType
      vendor: String
      model: String
      details: DeviceDetails
      grace_period: Int
      has_custom_offline: Boolean
      event_profile_ids: [Int]
      counters: DeviceCounters
    }

    type DeviceType {
      id: Int
      internal_id: Int
      user_type: Int
      label: String
    }

    type DeviceDetails {
      room: String
      zone: String
      serial: String
      is_blacklisted: Boolean
      user_host: String
    }

    type DeviceCounters {
      sensor_overlay: Int
      sensor_snmp: Int
      sensor_tcp: Int
      sensor_custom_driver: Int
      sensor_total: Int
      usage: SensorUsage
    }

    type SensorUsage {
      sensor: Int
      snmp: Int
      tcp: Int
      custom_driver: Int
    }

    type DeviceList {
      data: [Device]
      has_more: Boolean
    }

    type DevicePage {
      data: [Device]
      hits_count: Int
    }

    input DeviceFilters {
      device_ids: [Int]
      agent_filters: AgentFilters
      text_match: String
      agent_name: String
      hw_address: String
      importance: String
      ip_address: String
      model: String
      name: String
      protocol: String
      protocols: [String]
      room: String
      status: String
      user_type: Int
      vendor: String
      zone: String
    }

    input DeviceSearchFilters {
      fields: [[Condition]]
      text_match: String
    }

    enum DeviceProperty {
      NAME
      LAST_STATUS_CHANGE
    }

    input DeviceSorting {
      property: DeviceProperty!
      direction: Direction
    }

    extend type Query {
      devices(filters: DeviceFilters, sorting: DeviceSorting, limit: Int): DeviceList
    }

    extend type Search {
      devices(
        filters: DeviceSearchFilters
        sorting: [SortingFilter]
        from: Int
        size: Int
      ): DevicePage
    }
  `,
  query: {
    // LAST_STATUS_CHANGE becomes the field last_status_change, and the single sorting becomes a
    // list of one, as select takes several. Without a sorting or limit, undefined is passed on.
    devices: ({ filters = {}, sorting, limit }: DeviceQuery, asker) =>
      findDevicesBy(asker, filters, {
        sorting: sorting && [{ ...sorting, field: sorting.property.toLowerCase() }],
        size: limit,
      }),
  },
  search: {
    devices: (selection: Selection, asker) => searchDevices(asker, selection),
  },
};
