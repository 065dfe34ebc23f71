import { type FileAnswer, fileOf } from '@/api/fileAnswer';
import { quickListOf, siteResource } from './siteResource';

/** Something that happened on the network, to the site or to one of its devices. */
interface NetworkEvent {
  event: string;
  timestamp: string;
  device_id?: number;
}

/** A device of the site, in the group of a person or the family. */
export interface GroupMember {
  id: number;
}

const events = quickListOf(['event', 'timestamp']);
const history = siteResource('/history/network/event', events);
const groups = siteResource('/group');
const groupHistory = siteResource('/group/:group_id/history/network/event', events);
const topologyFile = siteResource('/network-topology/export/enriched', {
  get: {
    headers: { Accept: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet' },
    answer: 'bytes',
    transform: fileOf,
  },
});

export const agentHistoryHandler = {
  /** One page; `next` asks for the one after. */
  getHistory: (agent_id: number, next?: string, lifetime?: AbortSignal) =>
    history.query<NetworkEvent[]>({ agent_id, next }, undefined, lifetime),
  /** Both ends count in seconds. */
  getHistoryWithTimeFrame: (
    agent_id: number,
    from: number,
    to: number,
    group?: string,
    event?: string,
    device_id?: number,
    type?: string,
    lifetime?: AbortSignal,
  ) =>
    history.query<NetworkEvent[]>(
      { agent_id, from, to, group, event, device_id, type },
      undefined,
      lifetime,
    ),
};

export const agentGroupHandler = {
  getGroups: (agent_id: number, lifetime?: AbortSignal) =>
    groups.get<Record<string, GroupMember[]>>({ agent_id }, undefined, lifetime),
  getGroupHistory: (agent_id: number, group_id: number | string, next?: string) =>
    groupHistory.query<NetworkEvent[]>({ agent_id, group_id, next }),
};

export const exportNetworkTopologyHandler = {
  exportNetworkTopology: (agent_id: number) => topologyFile.get<FileAnswer>({ agent_id }),
};
