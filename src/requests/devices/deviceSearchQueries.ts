import { buildFilters, type DeviceFilter } from './deviceFilters';

const WITH_SENSORS = `query fetchDevicesOnly(
  $filters: DeviceFilters
  $limit: Int
  $sorting: DeviceSorting
) {
  devices(filters: $filters, limit: $limit, sorting: $sorting) {
    has_more
    data {
      agent_id
      agent_name
      details { room zone is_blacklisted }
      device_access_keys { purpose authentication_status }
      first_seen_on
      grace_period
      has_custom_offline
      hw_address
      id
      importance
      ip_addresses
      last_status_change
      mib_overlay { id is_linked }
      model
      name
      protocol
      status
      type { id internal_id user_type }
      vendor
      vendors { discovered }
    }
  }
}`;

const WITHOUT_SENSORS = `query fetchDevicesOnly(
  $filters: DeviceFilters
  $limit: Int
  $sorting: DeviceSorting
) {
  devices(filters: $filters, limit: $limit, sorting: $sorting) {
    has_more
    data {
      agent_id
      agent_name
      details { room zone }
      device_access_keys { purpose authentication_status }
      first_seen_on
      hw_address
      id
      importance
      ip_addresses
      last_status_change
      model
      name
      protocol
      status
      type { id internal_id user_type }
      vendor
      vendors { discovered }
    }
  }
}`;

const BOTH = `query fetchBoth(
  $filters: DeviceFilters
  $supporting: DeviceFilters
  $limit: Int
  $sorting: DeviceSorting
) {
  devices(filters: $filters, limit: $limit, sorting: $sorting) {
    has_more
    data { id agent_id agent_name name vendor ip_addresses }
  }
  supporting_devices: devices(filters: $supporting, limit: $limit, sorting: $sorting) {
    has_more
    data { id }
  }
}`;

const fetchPolicy = 'no-cache' as const;
const limit = 300;
const byName = { property: 'NAME', direction: 'ASCENDING' };

const filtersOf = (text = '', advanced?: readonly DeviceFilter[]) => ({
  ...buildFilters(advanced),
  ...(text && { text_match: text }),
});

interface FeatureSearch {
  searchedText?: string;
  advancedFilters?: readonly DeviceFilter[];
  features: readonly string[];
}

/** Searches for devices across the account, ready for `graphqlQuery`. */
export const deviceSearchQueries = {
  fetchDevicesOnly: (text?: string, advanced?: readonly DeviceFilter[]) => ({
    fetchPolicy,
    query: WITH_SENSORS,
    variables: { filters: filtersOf(text, advanced), limit, sorting: byName },
  }),
  fetchAllDevicesSortedByStatus: () => ({
    fetchPolicy,
    query: WITH_SENSORS,
    variables: {
      filters: {},
      limit,
      sorting: { property: 'LAST_STATUS_CHANGE', direction: 'DESCENDING' },
    },
  }),
  /** Online on sites that are online and have the features. */
  fetchOnlineDevicesForFeatures: ({ searchedText, advancedFilters, features }: FeatureSearch) => ({
    fetchPolicy,
    query: WITHOUT_SENSORS,
    variables: {
      filters: {
        ...filtersOf(searchedText, advancedFilters),
        status: 'ONLINE',
        agent_filters: { status: 'ONLINE', features },
      },
      limit: 100,
    },
  }),
  /** Those that can be watched with a ready-made set of sensors. */
  fetchDevicesSupportingOverlayOnly: (
    overlay_id: number,
    text?: string,
    advanced?: readonly DeviceFilter[],
  ) => ({
    fetchPolicy,
    query: WITH_SENSORS,
    variables: { filters: { ...filtersOf(text, advanced), overlay_id }, limit, sorting: byName },
  }),
  /** All that are found, and which of them can be watched with the set. */
  fetchBoth(overlay_id: number, text?: string, advanced?: readonly DeviceFilter[]) {
    const filters = filtersOf(text, advanced);
    const supporting = { ...filters, overlay_id };
    return { fetchPolicy, query: BOTH, variables: { filters, supporting, limit, sorting: byName } };
  },
};
