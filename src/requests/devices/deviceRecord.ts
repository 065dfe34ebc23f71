type DeviceProtocol = 'IP' | 'DUMMY' | 'PROXY' | 'CLUSTER';
export type DeviceStatus = 'ONLINE' | 'OFFLINE' | 'DOWN';

export type AccessPurpose =
  'DEVICE_MANAGEMENT' | 'OS_MANAGEMENT' | 'CONFIGURATION_MANAGEMENT' | 'CUSTOM_DRIVER_MANAGEMENT';

/** The service knows more statuses than these; the application only acts on them. */
export type AuthenticationStatus =
  | 'AUTHENTICATED'
  | 'REQUIRED'
  | 'PENDING'
  | 'WRONG_CREDENTIALS'
  | 'NO_AUTHENTICATION'
  | (string & {});

/** How the service reaches into a device for one purpose. */
export interface DeviceAccessKey {
  purpose: AccessPurpose;
  authentication_status: AuthenticationStatus;
  protocol: string;
  username?: string;
  is_default?: boolean;
}

/** Where something plugs in or connects: a socket, a port, a radio, a zone. */
export interface OutletRecord {
  id: string;
  type:
    | 'POWER'
    | 'POE'
    | 'REBOOTABLE'
    | 'ETHERNET'
    | 'WIFI'
    | 'WIFI_CONTROLLER'
    | 'AV_CONTROLLER'
    | 'AV_ZONE'
    | (string & {});
  name?: string;
  custom_name?: string | null;
  power?: 'ON' | 'OFF' | null;
  can_write?: boolean;
  switching?: boolean;
  /** What can be done with it: "TOGGLE", "CYCLE", "CONFIGURE_NETWORK". */
  capabilities?: string[];
  /** Whether a player's own Wi-Fi is on. */
  wifi_status?: 'ON' | (string & {});
  ethernet_status?: 'UP' | (string & {});
  details?: {
    if_index?: number;
    stack_index?: number;
    reachable_devices?: string[];
    network?: OutletNetwork;
    /** What is played, and what else could be. */
    input_id?: string;
    possible_inputs?: OutletInput[];
    hdmi?: { available?: OutletInput[] };
    volume?: number | string;
    min_volume?: number;
    max_volume?: number;
    mute?: boolean;
    [name: string]: unknown;
  };
}

export interface OutletInput {
  id: string;
  name: string;
}

/** How that which hangs on an outlet gets its address. */
export interface OutletNetwork {
  /** "static", "dhcp" or "autoip" */
  ip_mode?: string;
  address?: string;
  subnet_mask?: string;
  gateway?: string;
}

export interface DeviceInterface {
  id: number;
  hwAddress?: string;
  ipAddresses?: string[];
  isOnline?: boolean;
  isPreferred?: boolean;
}

export interface DeviceDetails {
  room?: string | null;
  zone?: string | null;
  user_note?: string | null;
  user_host?: string | null;
  is_blacklisted?: boolean;
  serial?: string | null;
  serials?: { discovered?: string | null };
  serial_number?: string | null;
  firmware_version?: string;
  firmware_update?: string;
  configuration_management?: string | null;
  last_error?: string | null;
  port_detection_failed?: boolean;
  /** The service wakes the device whenever it is found asleep. */
  auto_wol?: boolean;
  /** Open ports. */
  ip_ports?: { port: number }[];
  /** One status for the whole device, from before there were access keys. */
  authentication_status?: AuthenticationStatus | null;
  /** True: the stored password was refused; false: accepted; null: not verified yet. */
  password_error?: boolean | null;
  credentials?: { username?: string | null } | null;
  [name: string]: unknown;
}

/** How the site's agent reads the device over SNMP; the keys of a version 3 user are never told. */
export interface SnmpAuthentication {
  version?: string | null;
  snmp_read_community?: string | null;
  snmp_write_community?: string | null;
  username?: string | null;
  authentication_protocol?: string | null;
  encryption_protocol?: string | null;
  /** The same on two devices exactly when their credentials are. */
  fingerprint?: string | null;
}

/** What the service sends about a device. Partial answers hold some of it. */
export interface DeviceRecord {
  id: number;
  agent_id: number;
  agent_name?: string;
  name: string;
  protocol: DeviceProtocol;
  status?: DeviceStatus;
  is_jammed?: boolean;
  importance?: 'VITAL' | 'FLOATING' | null;
  last_status_change?: string | null;
  count_status_change?: number;
  first_seen_on?: string;
  /** Seconds without an answer until the device counts as offline. */
  grace_period?: number;
  has_custom_offline?: boolean;

  mac?: string;
  hw_address?: string | null;
  ip_addresses?: string[] | null;
  main_ip_address?: string | null;
  primary_ip_address?: string | null;
  /** Names by source. */
  names?: Record<string, string | null>;
  interfaces?: DeviceInterface[] | null;
  /** The main device, when this one is a secondary part of a merged device. */
  main_id?: number | null;

  type?: {
    id: number;
    internal_id?: number;
    user_type?: number | null;
    label: string;
    identifier: string;
  };
  user_type?: number | null;
  internal_type?: number;
  vendor?: string | null;
  /** What the user typed in place of the discovered maker, model and serial number. */
  user_vendor?: string | null;
  model?: string | null;
  user_model?: string | null;
  user_serial?: string | null;
  vendors?: { discovered?: string | null };
  models?: { discovered?: string | null };
  custom_name?: string | null;
  customer_name?: string | null;
  details?: DeviceDetails | null;

  visibility?: boolean;
  is_blacklisted?: boolean;
  is_blockable?: boolean;
  power_management?: boolean;
  event_profile_ids?: number[];
  /** The alert profile that watches the device. */
  personal_alert?: { id: number } | null;

  device_access_keys?: DeviceAccessKey[] | null;
  snmp_authentication?: SnmpAuthentication | null;
  /** What was read of it, by protocol and table. */
  protocol_details?: { snmp?: Record<string, unknown> | null } | null;
  snmp_info?: { number_of_interfaces: number } | null;
  /** Values and services that are watched; told about chosen devices only. */
  oid_sensors?: { oid: string }[];
  tcp_services?: { service_id: number; port: number }[];
  outlet?: OutletRecord[];

  /** The connections that people added, as one JSON text. */
  custom_connections?: string | null;
}

/** What the service takes about a device: at the top of the record, wherever that keeps it. An empty text removes. */
export interface DeviceEdit {
  custom_name?: string;
  /** 0 is the generic type. */
  user_type?: number;
  user_vendor?: string;
  user_model?: string;
  user_serial?: string | null;
  importance?: 'VITAL' | 'FLOATING';
  room?: string;
  zone?: string;
  user_note?: string;
  /** Where a device outside the site's network is found. */
  user_host?: string;
  /** The connections that people added, as one JSON text. */
  custom_connections?: string;
  details?: { auto_wol: boolean };
}

/** A part of a record, such as the answer to a write or a change made locally. */
export type DeviceChanges = Partial<DeviceRecord> & {
  /** Profiles to add to those that the device is bound to. */
  event_profile_ids_add?: number[];
};
