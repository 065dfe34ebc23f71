import type { Records } from '../core/records';
import type { Device } from '../devices/devices.records';

/** What a table shows of devices: a ready-made set of SNMP values, a script, or a part of the system. */
export interface SensorSource {
  overlay_id?: number | null | undefined;
  custom_driver_id?: number | null | undefined;
  variable_cluster_name?: string | null | undefined;
}

/** Whether the device could tell it, read or not. */
export function supportsSensor(
  { id, agent_id, snmp_authentication, device_access_keys }: Device,
  { overlay_id, custom_driver_id, variable_cluster_name }: SensorSource,
  records: Records,
): boolean {
  if (overlay_id) return Boolean(snmp_authentication);
  if (custom_driver_id) {
    return [...records.scriptLinks.get(agent_id).values()].some(
      ({ device, script }) => device.id === id && script.id === custom_driver_id,
    );
  }
  return (
    !variable_cluster_name || device_access_keys.some(({ purpose }) => purpose === 'OS_MANAGEMENT')
  );
}
