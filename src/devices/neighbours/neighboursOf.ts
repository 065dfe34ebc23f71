import type { Device } from '@/domain/devices/Device';
import type { Outlet } from '@/domain/devices/outlets/outlets';
import type { TopologyLink } from '@/requests/devices/linkRecord';

interface Neighbour {
  id: number;
  /** Of the device itself; unknown towards what it hangs on. */
  port?: string | undefined;
}

/** What is joined to a device, port by port: first what it hangs on, then what hangs on it. */
export function neighboursOf(
  { outlet }: Pick<Device, 'outlet'>,
  above: readonly TopologyLink[],
  /** The links below a device, by the index of its port. */
  below: Record<string, TopologyLink[]>,
): Neighbour[] {
  const ports = new Map(
    Object.values(outlet).map((port): [string, Outlet] => [String(port.details?.if_index), port]),
  );
  return [
    ...above.map(({ host_device_id }) => ({ id: host_device_id })),
    ...Object.entries(below).flatMap(([index, links]) => {
      const { custom_name, name } = ports.get(index) ?? {};
      return links.map((link) => ({ id: link.attached_device_id, port: custom_name || name }));
    }),
  ];
}
