import type { PortScan, SecurityIssue } from './securityRecords';

/** What the service sends about a site. */
export interface AgentRecord {
  id: number;
  display_name: string;
  creation_time?: string;
  status: SiteStatus;
  /** What the sites explorer shows: "HEALTHY", "ISSUES" or "DOWN". */
  health_status?: string;
  access_right?: AccessRight | null;
  important_devices_total?: number;
  important_devices_offline?: number;
  /** Findings of the security scans. */
  discovered_issues_count?: number;
  /** Undefined until somebody has asked for the findings. */
  discovered_issues?: SecurityIssue[];
  /** The latest first. */
  last_tcp_scans?: PortScan[];
  chat_status?: string;
  ip_address?: string;
  hw_address?: string;
  /** Where the collector can be reached inside its network: host and port. */
  listen_on?: string | null;
  platform?: string;
  /** The collector runs on the maker's own box. */
  is_tarvex_box?: boolean;
  version?: { agent?: string };
  timezone?: string;
  /** Empty where nobody knows where the site's address is. */
  location?: { latitude?: number | string | null; longitude?: number | string | null } | null;
  organization?: { id: number; name: string } | null;
  keeper?: { name: string } | null;
  roles?: SiteRole[];
  licence?: SiteLicence;
  installation_info?: InstallationInfo;
  settings?: SiteSettings;
  /** What the account has booked for the site. */
  feature?: { limit: SiteFeature[] };
  /** What the collector's software can do, such as "NETWORK/NATIVE_PING". */
  capabilities?: string[];
  event_profile_ids?: number[];
  network_interfaces?: { big_networks_alert?: string; partially_scanned?: boolean };
}

/** Some fields of one site. */
export type SiteChanges = Partial<AgentRecord> & Pick<AgentRecord, 'id'>;

export interface SiteStatus {
  /** "ONLINE" or "OFFLINE"; some resources write it small. */
  value: string;
  last_change?: string;
  /** When an offline site was last heard of, by this device's clock. */
  last_seen_date?: Date;
}

export interface AccessRight {
  /** "ACTIVE" or "EXPIRED". */
  mode?: string;
  /** "OWNED", "GRANTED" by another account, or only "PROPOSED" by it. */
  status?: string;
  target_user_id?: number;
  granting_user?: { id?: number; name: string } | null;
}

export interface SiteFeature {
  name: string;
  value: number;
}

export interface SiteRole {
  role: string;
  user: { name: string };
}

interface SiteLicence {
  id?: number;
  type?: string;
  activation_time?: string | null;
  bound_mac_address?: string;
}

export interface InstallationInfo {
  email?: string;
  customer_id?: string;
  customer_tag?: string;
  contract_id?: string;
  /** The first name of the person to turn to. */
  name?: string;
  last_name?: string;
  phone?: string;
  mobile_phone?: string | null;
}

export interface SiteSettings {
  alert_level?: 'ALL' | 'NONE';
  /** End of a snooze, in milliseconds since 1970. */
  wake_up_timestamp?: number | null;
  http_local_interface?: boolean;
  broadcast_discovery?: boolean;
  dhcp_device_discovery?: boolean;
  /** Sensor readings per hour. */
  vigils_hourly_frequency?: number;
  /** Whether the site's devices are pinged all the time. */
  rtd_scan?: boolean;
  auto_speed_test?: boolean;
  /** Bits per second below which people are told. */
  speed_test_threshold?: SpeedTestThreshold;
  upnp_igd_scanner?: boolean;
  periodical_tasks?: { tcp_ports_scan?: { enabled: boolean } };
}

export interface SpeedTestThreshold {
  download?: number | null;
  upload?: number | null;
}
