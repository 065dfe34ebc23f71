import { readEach } from '../core/eachRecord';
import { LazyMap } from '../core/LazyMap';
import type { World } from '../core/records';
import type { Device } from '../devices/devices.records';
import type { Outlet } from '../equipment/createOutlet';
import { portsOf } from './portTraffic';

declare module '../core/records' {
  interface Records {
    /** What people say hangs on a port, by site. It holds over what the collector finds. */
    manualLinks: LazyMap<number, ManualLink[]>;
  }
}

interface ManualLink {
  attached: Device;
  host: Device;
  outlet: Outlet;
}

export const records = {
  manualLinks: (world: World) => new LazyMap((siteId: number) => drawFirst(world, siteId)),
};

/** Somebody has told where the device hangs that was entered by hand. */
function drawFirst({ records }: World, siteId: number): ManualLink[] {
  const devices = [...records.devices.of(siteId).values()];
  const attached = devices.find((device) => device?.protocol === 'DUMMY');
  const [port] = readEach(devices, (host) => {
    const outlet = portsOf(host).at(-1);
    return outlet ? [{ host, outlet }] : [];
  });
  return attached && port ? [{ attached, ...port }] : [];
}
