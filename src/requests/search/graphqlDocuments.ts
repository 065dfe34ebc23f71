export const DEVICE_SEARCH = `query searchDevices(
  $filters: DeviceFilters
  $sorting: DeviceSorting
  $limit: Int
) {
  devices(filters: $filters, sorting: $sorting, limit: $limit) {
    data {
      id
      agent_id
      agent_name
      name
      status
      last_status_change
      protocol
      vendor
      model
      type { id internal_id user_type label }
      hw_address
      mac: hw_address
      ip_addresses
      main_ip_address
      importance
      details { room zone serial is_blacklisted }
      event_profile_ids
      device_access_keys { purpose authentication_status protocol }
    }
    has_more
  }
}`;

export const DEVICE_INFORMATION = `query getDevicesInformation($ids: [Int]) {
  devices(filters: { device_ids: $ids }) {
    data {
      id
      agent_id
      agent_name
      name
      status
      last_status_change
      first_seen_on
      protocol
      vendor
      vendors { discovered }
      model
      models { discovered }
      type { id internal_id user_type label }
      hw_address
      mac: hw_address
      ip_addresses
      main_ip_address
      importance
      details { room zone serial serials { discovered } is_blacklisted }
      personal_alert { id }
      oid_sensors { oid }
      tcp_services { service_id port }
      event_profile_ids
      has_custom_offline
      grace_period
      device_access_keys { purpose authentication_status protocol }
      snmp_authentication {
        version
        snmp_read_community
        snmp_write_community
        username
        authentication_protocol
        encryption_protocol
        fingerprint
      }
    }
  }
}`;

/** What another device can take over. The file that people save of it must hold no secrets. */
export const DEVICE_EXPORT = `query getDevicesInformationToBeExported($ids: [Int]) {
  devices(filters: { device_ids: $ids }) {
    data {
      id
      agent_id
      name
      protocol
      vendor
      model
      type { id internal_id user_type label }
      importance
      details { room zone serial }
      personal_alert { id }
      oid_sensors { oid name custom_name }
      tcp_services { service_id port }
      event_profile_ids
      has_custom_offline
      grace_period
      device_access_keys { purpose protocol }
    }
  }
}`;

/** How devices are read over SNMP; equal fingerprints mean equal credentials. */
export const DEVICE_SNMP = `query getDeviceSNMPAuthenticationInformation($ids: [Int]) {
  devices(filters: { device_ids: $ids }) {
    data {
      id
      agent_id
      name
      snmp_authentication {
        version
        snmp_read_community
        snmp_write_community
        username
        authentication_protocol
        encryption_protocol
        fingerprint
      }
    }
  }
}`;

export const SITE_SEARCH = `query searchSites(
  $size: Int
  $filtering: AgentSearchFilters
  $sorting: [SortingFilter]
) {
  agents(size: $size, filters: $filtering, sorting: $sorting) {
    data {
      id
      display_name
      status { value last_change }
      access_right { mode status }
      platform
      ip_address
      hw_address
      organization { name }
      keeper { name }
      installation_info { email customer_id contract_id }
    }
    hits_count
  }
}`;

export const DEVICE_ALERTS = `query getAlertsOfDevices($ids: [Int]) {
  devices(filters: { device_ids: $ids }) { data { id event_profile_ids } }
}`;

export const SITE_ALERTS = `query getAlertsOfSites($ids: [Int]) {
  agents(filters: { agent_ids: $ids }) { data { id event_profile_ids } }
}`;

export const SITE_INFORMATION = `query getAgentsInformation($ids: [Int]) {
  agents(filters: { agent_ids: $ids }) {
    data {
      id
      display_name
      status { value last_change }
      access_right { mode status }
      platform
      timezone
      keeper { name }
      installation_info {
        email
        customer_id
        contract_id
        name
        last_name
        phone
        mobile_phone
      }
      event_profile_ids
      capabilities
    }
  }
}`;

export const DEVICE_EDIT = `mutation device_bulk_edit($ids: [Int]!, $changes: DeviceInput!) {
  update_devices(device_ids: $ids, device_data: $changes) {
    errors {
      property
      reason
      ... on UpdateDeviceError { device_id }
      ... on UpdateAgentError { device_ids agent_id }
    }
  }
}`;

export const SITE_EDIT = `mutation agent_bulk_edit($ids: [Int]!, $changes: AgentInput!) {
  update_agents(agent_ids: $ids, agent_data: $changes) {
    errors {
      property
      reason
      ... on UpdateDeviceError { device_id }
      ... on UpdateAgentError { device_ids agent_id }
    }
  }
}`;
