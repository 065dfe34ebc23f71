import type { OutletRecord } from './deviceRecord';

/** A device that gets its power, network or commands from an outlet of another one, its host. */
export interface LinkRecord {
  attached_device_id: number;
  host_device_id: number;
  last_update?: string;
  is_fresh?: boolean;
  outlet: OutletRecord;
  /** The strength and channel of a radio link. */
  details?: { rssi?: number | string; channel?: number | string };
}

/** Where a device hangs in the network, worked out from what the site's switches tell. */
export interface TopologyLink {
  host_device_id: number;
  attached_device_id: number;
  outlet?: { type?: OutletRecord['type']; snmp_if_index?: number };
  details?: { traffic?: number | string; channel?: number | string };
}

export interface TopologyRecord {
  links: TopologyLink[];
  /** Those that were found in the network, not drawn by people. */
  from_discovered_links: TopologyLink[];
}

/** The battery-driven devices behind one controller. */
export interface ZigbeeNetwork {
  controller_id: number;
  nodes: ZigbeeNode[];
}

interface ZigbeeNode {
  product_code?: string;
  battery_level?: number;
  status: string;
  best_zap_id?: number;
  channel?: number;
}

/** The devices on the wire of one controller. */
export interface CresnetController {
  controller_id: number;
  nodes: CresnetNode[];
}

export interface CresnetNode {
  model: string;
  address: string;
  status: string;
}
