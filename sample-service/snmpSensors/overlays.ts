/*
 * Defines the ready-made overlays: how each is shown, what it costs and how its values come about.
 * OVERLAYS is built while the module loads, so pathOf, show and PORT_COLUMNS must be set before
 * it. Layout and read belong together: each variable_path_suffix has to be a key in what read
 * returns. Values that change are given as functions of a moment.
 */
import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import { isPortUp, portsOf, trafficAt } from '../ports/portTraffic';
import { type Follow, listed, type Readings } from '../variables/reading';

interface Shown {
  display_name: string;
  /** The last part of the path of its variable. */
  variable_path_suffix: string;
  units?: string;
  value_type: 'STRING' | 'NUMBER' | 'ENUM' | 'DATETIME';
}

/** A ready-made set of SNMP values: single ones, or a table. */
export interface Overlay {
  id: number;
  name: string;
  display_name: string;
  description: string;
  category: string;
  sensor_cost: number;
  variable_path: string;
  layout: {
    scalars?: Shown[];
    tables?: { display_name: string; variable_path: string; columns: Shown[] }[];
  };
  read(follow: Follow, device: Device, world: World): Readings;
}

/**
 * The readings of this area take the id from the third part of such a path, as 2 from
 * snmp/overlay/2, so its shape must stay.
 */
const pathOf = (id: number) => `snmp/overlay/${id}`;

const show = (
  display_name: string,
  variable_path_suffix: string,
  units?: string,
  value_type: Shown['value_type'] = 'NUMBER',
): Shown => ({ display_name, variable_path_suffix, units, value_type });

const PORT_COLUMNS = [
  show('Port', 'ifDescr', undefined, 'STRING'),
  show('Status', 'ifOperStatus', undefined, 'ENUM'),
  show('In', 'in', 'Mb/s'),
  show('Out', 'out', 'Mb/s'),
  show('Errors in', 'ifInErrors'),
];

function traffic(id: number, display_name: string, description: string): Overlay {
  const variable_path = pathOf(id);
  return {
    id,
    name: `NETWORK_TRAFFIC_${id}`,
    display_name,
    description,
    category: 'NETWORK',
    sensor_cost: 1,
    variable_path,
    layout: { tables: [{ display_name, variable_path, columns: PORT_COLUMNS }] },
    read(_follow, device, world) {
      // Ports are numbered from 1, and a device without any still gets one row: no ports give [1],
      // four give [1, 2, 3, 4].
      const ports = Array.from({ length: Math.max(portsOf(device).length, 1) }, (_, at) => at + 1);
      return listed(
        ports.map((port) => ({
          ifDescr: `Port ${port}`,
          ifOperStatus: (at) => (isPortUp(world, device, port, at) ? 'up' : 'down'),
          in: (at) => megabits(trafficAt(world, device, port, at).in_octets),
          out: (at) => megabits(trafficAt(world, device, port, at).out_octets),
          ifInErrors: (at) => trafficAt(world, device, port, at).in_errors,
        })),
      );
    },
  };
}

/**
 * From bytes to megabits with one decimal: 80 is 8 bits times 10, and the 10 is divided out again
 * after rounding. So 12,345,678 becomes about 987.65, then 988, then 98.8.
 */
const megabits = (octets: number) => Math.round((octets * 80) / 1_000_000) / 10;

const environment: Overlay = {
  id: 2,
  name: 'ENVIRONMENT',
  display_name: 'Environment',
  description: 'Temperature, fans and power of the device.',
  category: 'COOLING',
  sensor_cost: 1,
  variable_path: pathOf(2),
  layout: {
    scalars: [
      show('Temperature', 'temperature', '°C'),
      show('Fan speed', 'fan', '%'),
      show('Power supply', 'supply', undefined, 'STRING'),
    ],
  },
  read(follow) {
    // Each value is followed once per read; the function that comes back is then asked for every
    // moment wanted.
    const temperature = follow({ name: 'temperature', low: 31, high: 62, rhythm: 'WORK' });
    const fan = follow({ name: 'fan', low: 20, high: 90, rhythm: 'WORK' });
    return {
      temperature: (at) => Math.round(temperature(at)),
      fan: (at) => Math.round(fan(at)),
      supply: 'OK',
    };
  },
};

/** Devices begin with the first of them. */
export const OVERLAYS: readonly Overlay[] = [
  traffic(1, 'Network Traffic', 'What passes through each port, and what arrives broken.'),
  environment,
  traffic(3, 'Network Traffic, short counters', 'For older devices that count only up to 4 GB.'),
];
