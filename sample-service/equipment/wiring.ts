import type { Device } from '../devices/devices.records';
import type { Outlet } from './createOutlet';

export interface Attachable {
  user_type: number;
  internal_type: number;
  protocol: Device['protocol'];
  /** A second address of the device before it has no cable of its own. */
  isPart: boolean;
  outlets: readonly Outlet[];
  /** The kind of outlet, where the controller of the network manages it. */
  managedThrough?: string | undefined;
}

/** Where something is plugged in: the place of the host among the devices, and of its outlet. */
export interface Wire {
  host: number;
  outlet: number;
  type: string;
}

const CORE_SWITCH = 3;
const POE_SWITCH = 4;

/** Who goes where, by the type that people see: the rest has a cable. */
const WIRELESS = [21, 30, 31, 32, 42, 55];
const POWERED_BY_SWITCH = [5, 23, 50];
const IN_THE_RACK = [2, 3, 4, 10, 11];
const NETWORK_CONTROLLER = 14;
const ENDPOINTS: Record<number, number> = { 71: 70, 72: 70, 74: 73, 75: 73, 84: 83 };
/** So many in a row hang on the same switch. */
const NEIGHBOURS = 8;

/** Spreads the devices over the ports, networks and sockets that the site has. */
export function wire(devices: readonly Attachable[]): Wire[][] {
  const outlets = devices.flatMap(({ outlets, isPart }, host) =>
    isPart ? [] : outlets.map(({ type }, outlet): Wire => ({ host, outlet, type })),
  );
  const ofType = (...types: string[]) => outlets.filter(({ type }) => types.includes(type));
  const [poe, ethernet] = [portsByHost(ofType('POE')), portsByHost(ofType('ETHERNET'))];
  const [wifi, power] = [ofType('WIFI'), ofType('POWER')];
  const controllers = ofType('WIFI_CONTROLLER', 'AV_CONTROLLER');
  const core = ethernet.slice(0, 1);
  // The gateway has the last one.
  const taken = new Set(core.map((ports) => ports.at(-1)));

  const portFor = (hosts: readonly Wire[][], place: number): Wire | undefined => {
    const ports = hosts[Math.floor(place / NEIGHBOURS) % hosts.length] ?? [];
    if (ports[0]?.host === place) return undefined;
    const start = place % NEIGHBOURS;
    const inTurn = [...ports.slice(start), ...ports.slice(0, start)];
    const port = inTurn.find((one) => !taken.has(one)) ?? inTurn[0];
    taken.add(port);
    return port;
  };
  const networkFor = (type: number, place: number): Wire | undefined => {
    // Switches hang on the first of them, so that none hangs on itself in the end.
    if (type === CORE_SWITCH || type === POE_SWITCH) return portFor(core, place);
    if (WIRELESS.includes(type) && wifi.length > 0) return wifi[place % wifi.length];
    const isPowered = POWERED_BY_SWITCH.includes(type) || ethernet.length === 0;
    return portFor(isPowered ? poe : ethernet, place);
  };

  const controlled = new Map<number, number>();
  /** Each has an outlet of its own there, as long as there are any left. */
  const outletOfController = (type: number | undefined): Wire | undefined => {
    if (type === undefined) return undefined;
    const own = controllers.filter(({ host }) => devices[host]?.internal_type === type);
    const before = controlled.get(type) ?? 0;
    controlled.set(type, before + 1);
    return own[before % own.length];
  };

  const isNetworkController = ({ host }: Wire) =>
    devices[host]?.internal_type === NETWORK_CONTROLLER;
  const managing = outlets.filter(isNetworkController);

  return devices.map(({ user_type, internal_type, protocol, isPart, managedThrough }, place) => {
    if (place === 0 || isPart || !['IP', 'CLUSTER'].includes(protocol)) return [];
    const wires = [
      networkFor(user_type, place),
      IN_THE_RACK.includes(user_type) ? power[place % power.length] : undefined,
      outletOfController(ENDPOINTS[internal_type]),
      managing.find(({ type }) => type === managedThrough),
    ];
    return wires.filter((found) => typeof found === 'object' && found.host !== place) as Wire[];
  });
}

function portsByHost(ports: readonly Wire[]): Wire[][] {
  const hosts = new Map<number, Wire[]>();
  for (const port of ports) hosts.set(port.host, [...(hosts.get(port.host) ?? []), port]);
  return [...hosts.values()];
}
