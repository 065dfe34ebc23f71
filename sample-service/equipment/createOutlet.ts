import { Settling } from './Settling';

/** Where something plugs in or connects: a socket, a port, a radio, a zone. */
export interface Outlet {
  id: string;
  type: string;
  name: string;
  custom_name?: string | null;
  power?: 'ON' | 'OFF';
  can_write?: boolean;
  switching?: boolean;
  wifi_status?: 'ON' | 'OFF';
  ethernet_status?: 'UP' | 'DOWN';
  /** What can be done with it: "TOGGLE", "CYCLE", "CONFIGURE_NETWORK". */
  capabilities?: string[];
  details?: {
    if_index?: number;
    /** The switch of a stack, counted from 1. */
    stack_index?: number;
    /** Milliwatts. */
    power_consumption?: number;
    band?: string;
    /** Of a radio. */
    enabled?: boolean;
    channels?: string;
    air_time?: string;
    air_time_busy?: string;
    rssi_avg?: number;
    noise_floor?: number;
    transmission_power?: string;
    antenna?: string;
    max_clients?: string;
    max_vaps?: string;
    channel?: number | string;
    readonly reachable_devices?: string[];
    /** What a zone or a screen plays, and what else it could. */
    input_id?: string;
    possible_inputs?: Input[];
    hdmi?: { available: Input[] };
    volume?: number;
    min_volume?: number;
    max_volume?: number;
    mute?: boolean;
    /** How that which hangs on it gets its address. */
    network?: { ip_mode: string; address: string; subnet_mask: string; gateway: string };
  };
}

interface Input {
  id: string;
  name: string;
}

const SECONDS_TO_SWITCH = 2;
const SECONDS_OFF = 5;

export interface SwitchedOutlet extends Outlet {
  setPower(power: 'ON' | 'OFF'): void;
  cycle(): void;
}

/** An outlet that can be turned off and on from afar. */
export function createSwitchedOutlet(
  record: Outlet,
  power: 'ON' | 'OFF',
  now: () => number,
): SwitchedOutlet {
  const current = new Settling(power, now);
  const isSwitching = new Settling(false, now);
  return {
    can_write: true,
    ...record,
    get power() {
      return current.current;
    },
    set power(value) {
      current.current = value;
    },
    get switching() {
      return isSwitching.current;
    },
    setPower(value) {
      isSwitching.become(false, true, SECONDS_TO_SWITCH);
      current.become(value, current.current, SECONDS_TO_SWITCH);
    },
    cycle() {
      isSwitching.become(false, true, SECONDS_OFF);
      current.become('ON', 'OFF', SECONDS_OFF);
    },
  };
}

/** A zone of a receiver goes on and off at once. */
export const createZone = (record: Outlet): SwitchedOutlet => ({
  ...record,
  setPower(power) {
    this.power = power;
  },
  cycle() {},
});

const SECONDS_TO_FOLLOW = 20;

interface PlayerOutlet extends Outlet {
  setWifi(status: 'ON' | 'OFF'): void;
}

/** A player leaves its wireless network some time after it was told to. */
export function createPlayerOutlet(record: Outlet, now: () => number): PlayerOutlet {
  const wifi = new Settling(record.wifi_status, now);
  return {
    ...record,
    get wifi_status() {
      return wifi.current;
    },
    setWifi: (status) => wifi.become(status, wifi.current, SECONDS_TO_FOLLOW),
  };
}

export const isPlayer = (outlet: Outlet): outlet is PlayerOutlet => 'setWifi' in outlet;

export const isSwitched = (outlet: Outlet): outlet is SwitchedOutlet => 'setPower' in outlet;
