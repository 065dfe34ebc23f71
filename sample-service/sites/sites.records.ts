import type { World } from '../core/records';
import type { InstallationInfo } from '../customers/installation';
import type { SensorUsage } from '../devices/devices.records';
import { createSites } from './createSites';

/** A monitored network with the collector ("agent") that watches it, as the service sends it. */
export interface Site extends BaseSite {}

/** What every site is made with; areas add to `Site`. */
export interface BaseSite {
  id: number;
  display_name: string;
  creation_time: string;
  readonly discovered_issues_count: number;
  readonly important_devices_total: number;
  readonly important_devices_offline: number;
  access_right: AccessRight;
  ip_address: string;
  hw_address: string;
  listen_on: string;
  platform: string;
  version: { agent: string };
  /** What the collector's software can do. */
  capabilities: string[];
  timezone: string;
  /** Empty where nobody knows where the address is: the site stands on no map then. */
  location: { latitude: number | null; longitude: number | null };
  organization_id: number | null;
  readonly organization: { id: number; name: string } | null;
  team: { name: string } | null;
  keeper: { name: string } | null;
  readonly roles: { role: string; user: { name: string } }[];
  licence: Licence;
  installation_info: InstallationInfo;
  chat_status: 'NO_CHAT' | 'PENDING' | 'WAITING_OPERATOR' | 'WAITING_CUSTOMER';
  counters: SiteCounters;
  settings: SiteSettings;
  feature: { limit: { name: string; value: number }[] };
  event_profile_ids: number[];
}

export interface Licence {
  owner: { id: number; name: string };
  activation_time: string;
  type?: 'NORBEK_SUPPORT';
  /** The customer has switched off the support of their box. */
  is_suspended?: boolean;
}

export interface AccessRight {
  mode: 'ACTIVE' | 'EXPIRED';
  status: 'OWNED' | 'GRANTED' | 'PROPOSED';
  /** In whose list the site stands. */
  target_user_id: number;
  granting_user: { id: number; name: string } | null;
}

export interface SiteCounters {
  readonly devices: number;
  readonly devices_online: number;
  readonly important_devices: number;
  readonly important_devices_offline: number;
  readonly usage: SensorUsage;
  security_issues: {
    readonly total: number;
    readonly tcp_open_port: number;
    readonly upnp_port_forwarding: number;
  };
}

export interface SiteSettings {
  alert_level: 'ALL' | 'NONE';
  wake_up_timestamp: number | null;
  /** Nobody is told anything before, in milliseconds since 1970; without it the alerts were never off. */
  readonly quietUntil?: number;
  http_local_interface: boolean;
  broadcast_discovery: boolean;
  dhcp_device_discovery: boolean;
  vigils_hourly_frequency: number;
  /** "SILENT" once somebody has dismissed the warning about a large network. */
  big_networks_alert: string;
  /** Whether the devices are pinged all the time. */
  rtd_scan?: boolean;
  auto_speed_test?: boolean;
  speed_test_suite?: string;
  /** Bits per second below which people are told. */
  speed_test_threshold?: { download?: number; upload?: number };
}

/** What a `*.fields.ts` file exports as `siteFields`: members that its area gives every site. */
export type SiteFields = (site: Site, world: World) => object;

declare module '../core/records' {
  interface Records {
    /** By id. */
    sites: Map<number, Site>;
  }
}

export const records = { sites: createSites };
