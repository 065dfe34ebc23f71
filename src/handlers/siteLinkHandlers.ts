import type {
  CresnetController,
  LinkRecord,
  TopologyRecord,
  ZigbeeNetwork,
} from '@/api/linkRecord';
import { tvxResource } from '@/api/tvxResource';
import { actingUser } from './actingUser';

const site = 'user/:user_id/agent/:agent_id';
const timedList = { query: { isList: true, timeout: 15_000 } } as const;

const links = tvxResource(`${site}/link`, { defaults: actingUser, actions: timedList });
const topology = tvxResource(`${site}/network-topology/enriched`, {
  defaults: actingUser,
  actions: { get: { timeout: 15_000 } },
});
const zigbeeNodes = tvxResource(`${site}/zigbee/node`, {
  defaults: actingUser,
  actions: timedList,
});
const cresnetNodes = tvxResource(`${site}/cresnet/node`, {
  defaults: actingUser,
  actions: timedList,
});
const cresnetNode = tvxResource(`${site}/cresnet/:controller_id/node/:address_id/:action`, {
  defaults: actingUser,
});

export const agentLinkHandler = {
  getLinks: (agent_id: number, lifetime?: AbortSignal) =>
    links.query<LinkRecord[]>({ agent_id }, undefined, lifetime),
};

export const networkTopologyHandler = {
  getNetworkTopology: (agent_id: number, lifetime?: AbortSignal) =>
    topology.get<TopologyRecord>({ agent_id }, undefined, lifetime),
};

export const agentZigbeeNodeHandler = {
  getNodes: (agent_id: number, lifetime?: AbortSignal) =>
    zigbeeNodes.query<ZigbeeNetwork[]>({ agent_id }, undefined, lifetime),
};

export const agentCresnetNodeHandler = {
  getNodes: (agent_id: number, lifetime?: AbortSignal) =>
    cresnetNodes.query<CresnetController[]>({ agent_id }, undefined, lifetime),
  rebootController: (agent_id: number, controller_id: number, address_id: string) =>
    cresnetNode.put({ agent_id, controller_id, address_id, action: 'reboot' }, {}),
};
