import { question } from '@/api/question';
import type { Device } from '@/domain/devices/Device';
import type { DevicePort } from '@/domain/devices/outlets/interfacesService';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import type { LinkType } from './mapRecords';
import { edgeBetween } from './networkGraph';
import { readNetwork } from './readNetwork';

export interface LinkEnd extends Pick<Device, 'id' | 'agent_id' | 'isDummy'> {
  name: string;
}

interface ShownLink {
  type: LinkType;
  isOnline: boolean;
  /** The device whose port it is, as the service tells; the map may draw it the other way round. */
  from: LinkEnd;
  to: LinkEnd;
}

/** A link by its id on the map; undefined once it is gone, and for those to folded groups. */
export function readLink(id: string): ShownLink | undefined {
  const edge = edgeBetween(id.split('>'), readNetwork(), now());
  if (!edge) return undefined;
  const ends = edge.isInvertedLink ? [edge.target, edge.source] : [edge.source, edge.target];
  const [from, to] = ends.map((one) => inject('deviceService').getDevice(Number(one)));
  if (!from || !to) return undefined;
  const isOnline = edge.status === 'ONLINE';
  return { type: edge.type, isOnline, from: endOf(from), to: endOf(to) };
}

const endOf = ({ id, agent_id, isDummy, enriched_name }: Device): LinkEnd => ({
  id,
  agent_id,
  isDummy,
  name: enriched_name,
});

interface LinkPorts {
  /** Null where that end doesn't tell of any. */
  from: DevicePort | null;
  to: DevicePort | null;
}

/** Which ports a link joins: each end is asked for the other one, and only one may know. */
export const linkPorts = question(
  'linkPorts',
  async (_lifetime, from: number, to: number): Promise<LinkPorts> => {
    const [near, far] = await Promise.allSettled([portTowards(from, to), portTowards(to, from)]);
    if (near.status === 'rejected' && far.status === 'rejected') throw near.reason;
    return {
      from: near.status === 'fulfilled' ? near.value : null,
      to: far.status === 'fulfilled' ? far.value : null,
    };
  },
);

async function portTowards(from: number, to: number): Promise<DevicePort | null> {
  const ports = await inject('interfacesService').generateDeviceInterfacesList(from);
  const isThere = ({ connected_devices = [] }: DevicePort) =>
    connected_devices.some(({ attached_device_id }) => attached_device_id === to);
  return ports.find(isThere) ?? null;
}
