/** The filter names of the screens, and what the service calls them. */
const frontendFiltersToBackendFiltersMap: Readonly<Record<string, string>> = {
  agentFilters: 'agent_filters',
  customDriverId: 'custom_driver_id',
  customFilterId: 'custom_filter_id',
  deviceIds: 'device_ids',
  deviceStatus: 'status',
  firstSeenOn: 'first_seen_on',
  hwAddress: 'hw_address',
  importance: 'importance',
  ipAddress: 'ip_address',
  isLocked: 'is_locked',
  model: 'model',
  name: 'name',
  overlayId: 'overlay_id',
  protocol: 'protocol',
  protocols: 'protocols',
  room: 'room',
  snmpStatus: 'snmp_status',
  type: 'user_type',
  variableClusterName: 'variable_cluster_name',
  vendor: 'vendor',
  zone: 'zone',
};

/** A filter that the service doesn't know would fail the whole query, so it is left out. */
export function buildLoadDevicesQueryFilters(
  filters: Readonly<Record<string, unknown>>,
): Record<string, unknown> {
  const renamed: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(filters)) {
    if (Object.hasOwn(frontendFiltersToBackendFiltersMap, name)) {
      renamed[frontendFiltersToBackendFiltersMap[name] as string] = value;
    } else {
      console.warn(
        `\n${' '.repeat(16)}buildLoadDevicesQueryFilters - ${name} is not mapped in frontendFiltersToBackendFiltersMap hence is not added to backend's filters`,
      );
    }
  }
  return renamed;
}
