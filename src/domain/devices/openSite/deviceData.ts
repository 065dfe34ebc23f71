import type { Device } from '@/domain/devices/Device';
import type { CresnetController, TopologyLink, ZigbeeNetwork } from '@/requests/devices/linkRecord';

/** Made once and never replaced: screens keep it and look whether the number grew. */
interface UpdateCounter {
  counter: number;
}

/** Of what hangs on the controllers of a kind: what was read stays when the next reading fails. */
type NodesNews = 'NOT_READ' | 'READ' | 'OUTDATED';

/** A Zigbee network with what its controller tells about it. */
interface ControlledZigbeeNetwork extends ZigbeeNetwork {
  zap_name?: string;
  channel?: number;
  password_error?: boolean | null;
  isAuthenticated?: boolean;
}

interface PortLink {
  /** The attached device. */
  id: number;
  last_update?: string;
  is_fresh?: boolean;
}

/** Stands before the devices of a group. */
export interface DeviceGroupHeader {
  /** "g_" and the key. */
  id: string;
  isGroup: true;
  /** What the devices have in common, in lower case; empty for those without it. */
  groupBy: string;
  /** The same as the last of its devices writes it. */
  label: string;
  onlineCount: number;
  offlineCount: number;
}

/** Everything that is known of the open site's devices. Screens bind to it. */
export interface DeviceData {
  /** The devices in the order in which they were first told. */
  devices: Device[];
  devices_assoc: Record<number, { index: number }>;
  favourites: number[];
  /** Host id, then outlet id, to the ids of the devices that are plugged in there. */
  outlet_assoc: Record<number, Record<string, number[]>>;
  /** Host id, then interface index, to the links of that port. */
  link_map: Record<number, Record<string, PortLink[]>>;
  /** Host id, then interface index or "unknown", to the links of that port. */
  network_map: Record<number, Record<string, TopologyLink[]>>;
  /** Attached device id to the links that attach it. */
  attached_network_map: Record<number, TopologyLink[]>;
  network_topology: TopologyLink[];
  network_topology_from_discovered_links: TopologyLink[];
  dashboard: {
    all: number;
    online: number;
    offline: number;
    vital: { all: number; online: number; offline: number };
    zigbee: { all: number; online: number };
    cresnet: { all: number; connected: number };
  };
  zigbeeDevices: ControlledZigbeeNetwork[];
  /** The site's controllers; null when it has none. */
  zigbeeController: Device[] | null;
  cresnetDevices: CresnetController[];
  cresnetController: Device[] | null;
  nodesNews: { zigbee: NodesNews; cresnet: NodesNews };
  /** What the site's device list shows, in its order; headers of groups stand between the devices. */
  filteredDevices: (Device | DeviceGroupHeader)[];
  /** By name, with all that it follows from: see `workedOut`. */
  workedOut: Map<string, { since: readonly unknown[]; value: unknown }>;
  /** Grows with whatever is learned about any device: who sorts them all looks here first. */
  revision: number;
  readonly devicesUpdateCounter: UpdateCounter;
  readonly deviceDetailUpdateCounter: UpdateCounter;
  readonly zigbeeDevicesUpdateCounter: UpdateCounter;
  readonly cresnetDevicesUpdateCounter: UpdateCounter;
  /** One for each screen on which somebody edits a device: a reload would overwrite the edit. */
  editors: Set<object>;
  /** The same, as features that are kept elsewhere tell and read it. */
  is_user_interacting: boolean;
  loading: boolean;
  /** The last refresh has failed; the next one counts once it is answered. */
  error: boolean;
  /** Of the phone that the application runs on, once it was found among the devices. */
  myMacAddress: string;
}

const nothingOfASite = () => ({
  devices: [],
  devices_assoc: {},
  favourites: [],
  outlet_assoc: {},
  link_map: {},
  network_map: {},
  attached_network_map: {},
  network_topology: [],
  network_topology_from_discovered_links: [],
  dashboard: {
    all: 0,
    online: 0,
    offline: 0,
    vital: { all: 0, online: 0, offline: 0 },
    zigbee: { all: 0, online: 0 },
    cresnet: { all: 0, connected: 0 },
  },
  zigbeeDevices: [],
  zigbeeController: null,
  cresnetDevices: [],
  cresnetController: null,
  nodesNews: { zigbee: 'NOT_READ', cresnet: 'NOT_READ' } as DeviceData['nodesNews'],
  filteredDevices: [],
  workedOut: new Map(),
  editors: new Set<object>(),
  loading: false,
  error: false,
});

const ELSEWHERE = {};

export const createDeviceData = (): DeviceData => ({
  ...nothingOfASite(),
  get is_user_interacting() {
    return this.editors.size > 0;
  },
  set is_user_interacting(isInteracting) {
    if (isInteracting) this.editors.add(ELSEWHERE);
    else this.editors.delete(ELSEWHERE);
  },
  revision: 0,
  devicesUpdateCounter: { counter: 0 },
  deviceDetailUpdateCounter: { counter: 0 },
  zigbeeDevicesUpdateCounter: { counter: 0 },
  cresnetDevicesUpdateCounter: { counter: 0 },
  myMacAddress: '',
});

export function clearDeviceData(data: DeviceData): void {
  Object.assign(data, nothingOfASite());
  data.devicesUpdateCounter.counter = 0;
  data.zigbeeDevicesUpdateCounter.counter = 0;
  data.cresnetDevicesUpdateCounter.counter = 0;
}
