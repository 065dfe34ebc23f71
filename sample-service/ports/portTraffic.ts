import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import type { Outlet } from '../equipment/createOutlet';
import { attachedTo } from '../equipment/links.records';

/** All in a second; the first two are bytes, the others packets. */
export interface PortTraffic {
  in_octets: number;
  out_octets: number;
  in_errors: number;
  out_errors: number;
  in_discards: number;
  out_discards: number;
}

export const NOTHING: PortTraffic = {
  in_octets: 0,
  out_octets: 0,
  in_errors: 0,
  out_errors: 0,
  in_discards: 0,
  out_discards: 0,
};

const MEGABIT = 125_000;
/** What a device sends and gets at its busiest, in megabits a second, by the type that people see. */
const BUSIEST: Record<number, [sent: number, received: number]> = {
  2: [420, 60],
  5: [24, 110],
  10: [160, 45],
  11: [140, 120],
  23: [0.2, 0.2],
  50: [9, 0.3],
};
const USUAL = [3, 14] as const;
/** One in so many has a bad cable. */
const BAD_CABLES = 9;

/** Printers, phones and cameras have a slow port. */
const SLOW = [22, 23, 50];

export const portsOf = ({ outlet }: Device): Outlet[] =>
  outlet.filter(({ type }) => type === 'POE' || type === 'ETHERNET');

/** Whether anything that is plugged in there was on; the only port of a device leads to its host. */
export function isPortUp(
  { records: { links, timeline } }: World,
  device: Device,
  place: number,
  at: number,
): boolean {
  const port = portsOf(device)[place - 1];
  if (!port) return timeline.isHeard(device, at);
  const { agent_id } = device;
  return attachedTo(links.get(agent_id), port).some((id) => timeline.isHeard({ id, agent_id }, at));
}

/** Megabits a second, as two ends have agreed. */
export function speedOf({ records }: World, { agent_id }: Device, port: Outlet): number {
  const devices = records.devices.of(agent_id);
  const types = attachedTo(records.links.get(agent_id), port).map(
    (id) => devices.get(id)?.user_type,
  );
  return types.length > 0 && types.every((type) => SLOW.includes(type ?? 0)) ? 100 : 1000;
}

/** What passed through a port at a time. It follows from what hangs there, so all of them agree. */
export function trafficAt(world: World, device: Device, place: number, at: number): PortTraffic {
  const port = portsOf(device)[place - 1];
  if (!port) return turned(ofDevice(world, device, at));
  if (!world.records.timeline.isHeard(device, at)) return NOTHING;
  return behind(world, device, port, at);
}

function behind(world: World, { agent_id }: Device, port: Outlet, at: number): PortTraffic {
  const { devices, links } = world.records;
  const plugged = attachedTo(links.get(agent_id), port);
  return sum(
    plugged.map((id) => {
      const device = devices.of(agent_id).get(id);
      if (!device || !world.records.timeline.isHeard(device, at)) return NOTHING;
      // What comes in at the ports of a switch goes on to the switch above it.
      const through = portsOf(device).map((one) => behind(world, device, one, at));
      return sum([ofDevice(world, device, at), ...through]);
    }),
  );
}

/** What a device sends comes in at its port. */
function ofDevice({ records }: World, device: Device, at: number): PortTraffic {
  const [sent, received] = BUSIEST[device.user_type] ?? USUAL;
  const measure = (name: string, high: number) =>
    records.timeline.valueOf(device, { name, low: high / 50, high, rhythm: 'WORK' }, at) ?? 0;
  const isBad = device.id % BAD_CABLES === 4;
  const errors = isBad ? measure('errors', 12) : 0;
  return {
    in_octets: Math.round(measure('sent', sent) * MEGABIT),
    out_octets: Math.round(measure('received', received) * MEGABIT),
    in_errors: tenths(errors),
    out_errors: tenths(errors / 4),
    in_discards: tenths(isBad ? measure('discards', 3) : 0),
    out_discards: tenths(Math.max(0, measure('dropped', received / 20) - 2)),
  };
}

const tenths = (value: number) => Math.round(value * 10) / 10;

const turned = (traffic: PortTraffic): PortTraffic => ({
  in_octets: traffic.out_octets,
  out_octets: traffic.in_octets,
  in_errors: traffic.out_errors,
  out_errors: traffic.in_errors,
  in_discards: traffic.out_discards,
  out_discards: traffic.in_discards,
});

function sum(all: readonly PortTraffic[]): PortTraffic {
  const total = { ...NOTHING };
  for (const one of all) {
    for (const name of Object.keys(total) as (keyof PortTraffic)[]) total[name] += one[name];
  }
  return total;
}
