import type { AgentRecord, SiteStatus } from '@/requests/sites/agentRecord';
import type { Groomed } from '../core/groomed';

/** A site as the store keeps it: the service's record with names in camel case. */
export interface AgentState extends Groomed<Omit<AgentRecord, 'status'>> {
  status: { value: SiteStatus['value']; lastChange?: string; lastSeenDate?: Date };
  /** The collector did not answer the last time it was asked to repeat a word. */
  echoFailed?: boolean;
  /** Absent until they were loaded; an empty list is a loaded one. */
  subnets?: RoutedSubnet[];
  /** Absent until they were counted. */
  sensorsUsage?: SiteSensorsUsage;
}

/** A network behind a router that the collector looks into as well. */
export interface RoutedSubnet {
  id: number;
  name: string;
  address: string;
  subnet_mask: string;
  /** Also scanned with TCP, not only pinged. */
  advanced_discovery: boolean;
  /** Prefix length. */
  netmask: number;
}

/** Sensors in use on a site. */
export interface SiteSensorsUsage {
  total: number;
  tcp: number;
  snmp: number;
  customDrivers?: number;
  /** How many there may be; accounts with the new limits have it among the site's features. */
  limit?: number;
}
