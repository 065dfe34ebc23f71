/** What the map needs to know of a device. */
export interface MapDevice {
  id: number;
  label: string;
  icon: string;
  /** Its type by the service's identifier, such as "switch". */
  kind: string;
  isOnline: boolean;
  isDummy: boolean;
  isImportant: boolean;
  isAlerted: boolean;
  isLocked: boolean;
  countStatusChange: number;
  poeOrRebootable: boolean;
  ip: string;
  vendor: string;
  /** When it went offline, on the site's clock. */
  last_seen: string;
  lastStatusChange?: string | null | undefined;
}

type MapNodeType = 'DEVICE' | 'DUMMY' | 'CLUSTER' | 'INTERNET' | 'INTERNET_NO_GATEWAY';

export interface MapNode {
  /** Of the device, "Internet", or "cluster_" and the key of the group. */
  id: string;
  type: MapNodeType;
  label: string;
  icon: string;
  status: 'ONLINE' | 'OFFLINE';
  /** The devices of a folded group. */
  leafs: number[];
  /** None for the Internet and for groups. */
  device?: MapDevice;
}

export type LinkType = 'NORMAL' | 'MANUAL' | 'WIFI' | 'NOT_UPDATED';

export interface MapEdge {
  id: string;
  source: string;
  target: string;
  type: LinkType;
  status: 'ONLINE' | 'OFFLINE';
  /** The service names its ends the other way round. */
  isInvertedLink: boolean;
}

export interface MapGraph {
  nodes: MapNode[];
  edges: MapEdge[];
}

/** What people have chosen to see; kept between visits. */
export interface MapFilterOptions {
  display_not_updated: boolean;
  collapse_leafs: boolean;
  highlight_important_devices: boolean;
  highlight_alerted_devices: boolean;
}

export const INTERNET = 'Internet';
