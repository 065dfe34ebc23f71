import type { DeviceTypeCapabilities } from '@/requests/catalogues/metadataHandlers';

/** What is known of a device only beside the site's other devices, or by the user's own marks. */
export interface DeviceFlags {
  favourite?: boolean;
  plugged_in_power_outlet?: boolean;
  plugged_in_poe_outlet?: boolean;
  plugged_in_switch_outlet?: boolean;
  plugged_in_rebootable_outlet?: boolean;
  plugged_in_wifi_ap?: boolean;
  /** One of its own outlets can be cycled. */
  rebootable_outlet?: boolean;
  typeCapabilities?: DeviceTypeCapabilities;
  /** The box that the site's collector runs on. */
  is_tarvex?: boolean;
  is_zigbee_controller?: boolean;
  isSupported?: boolean;
  customer_type?: { id?: number } | null;
  /** A mark of the lists. */
  selected?: boolean;
}
