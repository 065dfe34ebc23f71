/*
 * Lists the properties of a device in three blocks, each typed by looking the property up in
 * another type: what the service records, what is derived from that record, and what flags are set
 * on it. A type changed in DeviceRecord, DerivedFields or DeviceFlags is thereby changed here too.
 * Nothing in the class fills the fields. Device does so at the end of its constructor, by passing
 * a whole record to updateDeviceWith, and later updates write to the same object.
 */
import { Live } from '@/platform/live';
import type { DeviceRecord } from '@/requests/devices/deviceRecord';
import type { DerivedFields } from './facts/deriveDevice';
import type { DeviceFlags } from './facts/deviceFlags';

/**
 * Every field that a device can have, declared so that it is there from the start: objects that get
 * their fields one by one become slow, and a site has thousands of devices.
 */
export abstract class DeviceFields extends Live {
  /**
   * The exclamation mark only silences the compiler: until the first record is taken in, the field
   * is undefined. Requests about a device name it by this id together with agent_id.
   */
  id!: DeviceRecord['id'];
  agent_id!: DeviceRecord['agent_id'];
  agent_name?: DeviceRecord['agent_name'];
  name!: DeviceRecord['name'];
  protocol!: DeviceRecord['protocol'];
  status?: DeviceRecord['status'];
  is_jammed?: DeviceRecord['is_jammed'];
  importance?: DeviceRecord['importance'];
  last_status_change?: DeviceRecord['last_status_change'];
  count_status_change?: DeviceRecord['count_status_change'];
  first_seen_on?: DeviceRecord['first_seen_on'];
  grace_period?: DeviceRecord['grace_period'];
  has_custom_offline?: DeviceRecord['has_custom_offline'];
  mac?: DeviceRecord['mac'];
  hw_address?: DeviceRecord['hw_address'];
  /**
   * Emptied by Device.setProperties when user_host changes, as the known addresses belong to the
   * place where the device was looked for before.
   */
  ip_addresses?: DeviceRecord['ip_addresses'];
  main_ip_address?: DeviceRecord['main_ip_address'];
  primary_ip_address?: DeviceRecord['primary_ip_address'];
  names?: DeviceRecord['names'];
  interfaces?: DeviceRecord['interfaces'];
  main_id?: DeviceRecord['main_id'];
  type?: DeviceRecord['type'];
  user_type?: DeviceRecord['user_type'];
  internal_type?: DeviceRecord['internal_type'];
  vendor?: DeviceRecord['vendor'];
  user_vendor?: DeviceRecord['user_vendor'];
  model?: DeviceRecord['model'];
  user_model?: DeviceRecord['user_model'];
  user_serial?: DeviceRecord['user_serial'];
  vendors?: DeviceRecord['vendors'];
  models?: DeviceRecord['models'];
  custom_name?: DeviceRecord['custom_name'];
  /**
   * Hides a new custom_name while it is set, so Device.setProperties replaces it as well in the
   * partner edition, but only if there was one.
   */
  customer_name?: DeviceRecord['customer_name'];
  details?: DeviceRecord['details'];
  visibility?: DeviceRecord['visibility'];
  is_blacklisted?: DeviceRecord['is_blacklisted'];
  is_blockable?: DeviceRecord['is_blockable'];
  power_management?: DeviceRecord['power_management'];
  personal_alert?: DeviceRecord['personal_alert'];
  device_access_keys?: DeviceRecord['device_access_keys'];
  snmp_authentication?: DeviceRecord['snmp_authentication'];
  protocol_details?: DeviceRecord['protocol_details'];
  snmp_info?: DeviceRecord['snmp_info'];
  oid_sensors?: DeviceRecord['oid_sensors'];
  tcp_services?: DeviceRecord['tcp_services'];
  /**
   * One text that holds all the custom connections. Adding or removing one rewrites the whole
   * text, starting from the one the service has at that moment.
   */
  custom_connections?: DeviceRecord['custom_connections'];

  /**
   * From here on the values are worked out from the record, so a change to the record has to go
   * through updateDeviceWith to reach them.
   */
  device_id!: DerivedFields['device_id'];
  ip?: DerivedFields['ip'];
  ip_blocks?: DerivedFields['ip_blocks'];
  enriched_vendor!: DerivedFields['enriched_vendor'];
  enriched_model!: DerivedFields['enriched_model'];
  partnerIdentifier!: DerivedFields['partnerIdentifier'];
  computed_name!: DerivedFields['computed_name'];
  computed_location!: DerivedFields['computed_location'];
  enriched_name!: DerivedFields['enriched_name'];
  enriched_type!: DerivedFields['enriched_type'];
  typeLabel!: DerivedFields['typeLabel'];
  icon!: DerivedFields['icon'];
  typeGroupLabel?: DerivedFields['typeGroupLabel'];
  customGracePeriod?: DerivedFields['customGracePeriod'];
  vital!: DerivedFields['vital'];
  fromSubnet!: DerivedFields['fromSubnet'];
  isExternalIPDevice!: DerivedFields['isExternalIPDevice'];
  isDummy!: DerivedFields['isDummy'];
  isProxy!: DerivedFields['isProxy'];
  isAuthenticatedForGenericPurpose!: DerivedFields['isAuthenticatedForGenericPurpose'];
  hasLegacyCredentials!: DerivedFields['hasLegacyCredentials'];
  hasCredentials!: DerivedFields['hasCredentials'];
  isAuthenticated!: DerivedFields['isAuthenticated'];
  /**
   * May be undefined, which DeviceGroup counts as not online.
   */
  isOnline?: DerivedFields['isOnline'];
  isUnreachable?: DerivedFields['isUnreachable'];

  /**
   * From here on the types come from DeviceFlags instead of the record or what is derived from it.
   */
  favourite?: DeviceFlags['favourite'];
  plugged_in_power_outlet?: DeviceFlags['plugged_in_power_outlet'];
  plugged_in_poe_outlet?: DeviceFlags['plugged_in_poe_outlet'];
  plugged_in_switch_outlet?: DeviceFlags['plugged_in_switch_outlet'];
  plugged_in_rebootable_outlet?: DeviceFlags['plugged_in_rebootable_outlet'];
  plugged_in_wifi_ap?: DeviceFlags['plugged_in_wifi_ap'];
  rebootable_outlet?: DeviceFlags['rebootable_outlet'];
  typeCapabilities?: DeviceFlags['typeCapabilities'];
  is_tarvex?: DeviceFlags['is_tarvex'];
  is_zigbee_controller?: DeviceFlags['is_zigbee_controller'];
  isSupported?: DeviceFlags['isSupported'];
  customer_type?: DeviceFlags['customer_type'];
  selected?: DeviceFlags['selected'];
}
