import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import { deviceAt } from '../devices/deviceIds';
import type { Device } from '../devices/devices.records';
import type { Outlet } from './createOutlet';
import { sitePlans } from './sitePlan';

declare module '../core/records' {
  interface Records {
    /** What hangs on what, by site. The outlets are those of the hosts. */
    links: LazyMap<number, Link[]>;
  }
}

/** A device that gets its power, network or commands from an outlet of another one, its host. */
export interface Link {
  attached_device_id: number;
  host_device_id: number;
  readonly last_update?: string;
  readonly is_fresh: boolean;
  outlet: Outlet;
  /** Of a radio link. */
  details?: { rssi: number; channel?: number | string };
}

export const records = {
  links: (world: World) => new LazyMap((siteId: number) => createLinks(world, siteId)),
};

function createLinks({ records, random }: World, siteId: number): Link[] {
  const devices = records.devices.of(siteId);
  const signal = random(`signal on ${siteId}`);
  const plan = sitePlans.get(records.devices.plannedOn(siteId));
  const wired = plan.flatMap(({ wires }, place) => {
    const device = devices.get(deviceAt(siteId, place));
    return wires.flatMap((wire) => {
      const radio = signal.between(4, 46);
      const host = devices.get(deviceAt(siteId, wire.host));
      const outlet = host?.outlet[wire.outlet];
      return device && outlet ? createLink(device, host, outlet, radio) : [];
    });
  });
  return [...wired, ...uplink([...devices.values()])];
}

/** The switch that all others hang on has the gateway on its last port. */
function uplink(devices: readonly Device[]): Link[] {
  const [gateway] = devices;
  const core = devices.find((device) => device?.outlet?.[0]?.type === 'ETHERNET');
  const port = core?.outlet.at(-1);
  return gateway && core && port && gateway !== core ? [createLink(gateway, core, port)] : [];
}

export const createLink = (device: Device, host: Device, outlet: Outlet, rssi = 0): Link => ({
  attached_device_id: device.id,
  host_device_id: host.id,
  get last_update() {
    return device.last_status_change;
  },
  get is_fresh() {
    return device.status === 'ONLINE';
  },
  outlet,
  ...(outlet.type === 'WIFI' && { details: { rssi, channel: outlet.details?.channel } }),
});

const known = new WeakMap<readonly Link[], { count: number; ids: Map<Outlet, number[]> }>();

/** What hangs on an outlet. Thousands are asked about at a time, so the links are sorted once. */
export function attachedTo(links: readonly Link[], outlet: Outlet): readonly number[] {
  let found = known.get(links);
  if (found?.count !== links.length) {
    found = { count: links.length, ids: new Map() };
    for (const link of links) {
      if (!link) continue;
      const { outlet: other, attached_device_id } = link;
      const ids = found.ids.get(other);
      if (ids) ids.push(attached_device_id);
      else found.ids.set(other, [attached_device_id]);
    }
    known.set(links, found);
  }
  return found.ids.get(outlet) ?? [];
}
