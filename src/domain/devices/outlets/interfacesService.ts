/*
 * Keeps, for each host device, the list of its ports as last read. A read fetches the interface
 * records, drops those without any name or number, joins each with the host's outlet and the
 * devices linked to the same interface index, and sorts the result. The finished list replaces the
 * earlier one and screens are told through liveChanged. While an editor is registered, the known
 * list is returned without a request, unless the caller forces it.
 */
import type { Outlet } from '@/domain/devices/outlets/outlets';
import { inject } from '@/platform/injector';
import { liveChanged } from '@/platform/live';
import {
  deviceInterfaceHandler,
  type InterfaceRecord,
} from '@/requests/devices/deviceReadHandlers';
import { siteLifetime } from '../../sites/siteLifetime';
import type { DeviceData } from '../openSite/deviceData';
import { findDevice, siteOf } from '../openSite/deviceList';

declare module '@/platform/injector' {
  interface Services {
    interfacesService: ReturnType<typeof createInterfacesService>;
  }
}

/** A port of a device: what it tells over SNMP, its outlet, and what hangs on it. */
export interface DevicePort {
  portNumber?: string;
  computed_name?: string;
  interface?: InterfaceRecord;
  outlet?: Outlet;
  connected_devices?: { id?: number; name?: string; attached_device_id: number }[];
  /** The plugged device was seen there lately. */
  link_is_fresh?: boolean;
  last_update?: string | undefined;
}

/** The ports of the open site's devices, each device read when somebody looks at it. */
export function createInterfacesService() {
  const data = { interfaces: {} as Record<number, DevicePort[]> };

  return {
    data,
    /** Leaves them as they are while the user edits a device, unless told otherwise. */
    async generateDeviceInterfacesList(hostId: number, isForced = false): Promise<DevicePort[]> {
      const devices = inject('deviceService').data;
      // Any open editor counts, not just one for this host. A host that was never read gives an
      // empty list here.
      if (devices.editors.size > 0 && !isForced) return data.interfaces[hostId] ?? [];
      const { signal } = siteLifetime;
      const { getInterfaces } = deviceInterfaceHandler;
      const records = await getInterfaces(siteOf(devices, hostId), hostId, signal);
      const ports = records
        .filter(isNamed)
        .map((record) => portOf(devices, hostId, record))
        .sort(byPortNumber);
      // Stored only once the whole list is built, so a read that fails throws earlier and leaves
      // the previous ports in place.
      data.interfaces[hostId] = ports;
      liveChanged();
      return ports;
    },
    forget(deviceIds: readonly number[]): void {
      for (const id of deviceIds) delete data.interfaces[id];
    },
  };
}

/** However the device calls it. */
const isNamed = ({ port_number, if_index, name }: InterfaceRecord) =>
  Boolean(port_number ?? if_index ?? name);

function portOf(devices: DeviceData, hostId: number, record: InterfaceRecord): DevicePort {
  const { if_index, name } = record;
  // The fallback skips only null and undefined. A device without port numbers is therefore listed
  // by name, and by index when it has no name either.
  const port_number = record.port_number ?? name ?? if_index ?? undefined;
  const host = findDevice(devices, hostId);
  // Compared with undefined and null, not by truthiness, because 0 would otherwise count as no
  // index.
  const isIndexed = if_index !== undefined && if_index !== null;
  const outlet = isIndexed
    ? Object.values(host?.outlet ?? {}).find(({ details }) => details?.if_index === if_index)
    : undefined;
  const links = isIndexed ? (devices.link_map[hostId]?.[if_index] ?? []) : [];
  // The last link stands for the port's freshness and last update. Without links it is undefined,
  // and the port counts as not fresh.
  const latest = links.at(-1);
  return {
    ...(port_number !== undefined && { portNumber: String(port_number) }),
    computed_name: outlet?.custom_name || name || String(port_number ?? ''),
    interface: record,
    ...(outlet && { outlet }),
    connected_devices: links.map(({ id }) => {
      // A linked device that isn't in the list still shows up by attached_device_id, but without
      // id and name.
      const device = findDevice(devices, id);
      return { attached_device_id: id, ...(device && { id, name: device.enriched_name }) };
    }),
    link_is_fresh: Boolean(latest?.is_fresh),
    last_update: latest?.last_update,
  };
}

/** Orders ports by member, module and port. */
function byPortNumber(a: DevicePort, b: DevicePort): number {
  // "1/0/10" becomes [1, 0, 10] and "1/0/2" becomes [1, 0, 2]; the third place differs by 8, so
  // port 10 comes later. Missing or non-numeric parts count as 0.
  const [first, second] = [a, b].map(({ portNumber = '' }) => portNumber.split('/').map(Number));
  for (const place of [0, 1, 2]) {
    const difference = (first?.[place] || 0) - (second?.[place] || 0);
    if (difference !== 0) return difference;
  }
  return 0;
}
