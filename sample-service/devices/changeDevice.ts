/*
 * Applies written changes to a device in place. Special fields are translated or taken out first,
 * and whatever remains is merged into the device as it is.
 */
import { USER_TYPES } from '../catalogues/userTypes';
import { merge } from '../core/merge';
import { createSnmpCredentials, type WrittenCredentials } from '../equipment/createSnmpCredentials';
import type { Device } from './devices.records';

export interface DeviceChanges {
  custom_name?: string;
  name?: string;
  vendor?: string;
  model?: string;
  details?: { serial?: string };
  personal_alert_id?: number;
  snmp_authentication?: WrittenCredentials;
  [property: string]: unknown;
}

/** Written beside the others, but kept among the details. */
const DETAILS = ['room', 'zone', 'user_note', 'user_host'];

/** Emptying what somebody typed brings back what the collector had found. */
export function changeDevice(
  device: Device,
  { custom_name, personal_alert_id, snmp_authentication, ...changes }: DeviceChanges,
): void {
  const { names, vendors, models, details } = device;
  // Runs before the check for an empty name, so an emptied `custom_name` brings back the host name
  // too. It wins over a `name` sent along.
  if (custom_name !== undefined) changes.name = custom_name;
  if (changes.name === '') changes.name = names.host;
  if (changes.vendor === '') changes.vendor = vendors.discovered;
  if (changes.model === '') changes.model = models.discovered;
  if (personal_alert_id !== undefined) {
    // Id 0 removes the personal alert.
    device.personal_alert = personal_alert_id ? { id: personal_alert_id } : null;
  }
  if (snmp_authentication) {
    // A version comes with all that belongs to it; without one a single community changes.
    const kept = snmp_authentication.version
      ? {}
      : { version: 'V2', ...device.snmp_authentication };
    device.snmp_authentication = createSnmpCredentials({ ...kept, ...snmp_authentication });
  }
  for (const name of DETAILS) {
    if (name in changes) merge(details, { [name]: changes[name] });
    // Taken out even when merged above; otherwise the merge below would write it onto the device
    // itself as well.
    delete changes[name];
  }
  if (typeof changes.user_type === 'number') {
    // An importance sent along wins over the one that the type suggests.
    changes.importance ??= USER_TYPES[changes.user_type]?.vital ? 'VITAL' : 'FLOATING';
  }
  merge(device, changes);
  // Must follow the merge, which is what brings an emptied serial into `details`.
  if (details.serial === '') details.serial = details.serials.discovered;
}
