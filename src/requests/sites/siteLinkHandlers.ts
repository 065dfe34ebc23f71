/*
 * Reads the links, the topology and the Zigbee and Cresnet nodes of a site, and reboots a Cresnet
 * node. The resources are set up once when the module loads, and the handlers only fill in the ids
 * and give the answer its type. The reads accept a signal for their lifetime; the reboot does not.
 */
import type {
  CresnetController,
  LinkRecord,
  TopologyRecord,
  ZigbeeNetwork,
} from '../devices/linkRecord';
import { quickGet, quickListOf, siteResource } from './siteResource';

const links = siteResource(
  '/link',
  quickListOf(['attached_device_id', 'host_device_id', 'outlet'], { outlet: 'record' }),
);
const topology = siteResource('/network-topology/enriched', quickGet);
/**
 * Shared by Zigbee and Cresnet, so a change to the needed fields affects both.
 */
const nodesOfControllers = quickListOf(['controller_id', 'nodes'], {
  nodes: [
    {
      product_code: 'text',
      battery_level: 'number',
      model: 'text',
      address: 'text',
      status: 'text',
    },
  ],
});
const zigbeeNodes = siteResource('/zigbee/node', nodesOfControllers);
const cresnetNodes = siteResource('/cresnet/node', nodesOfControllers);
/**
 * The action is the last part of the path: rebooting address 5 of controller 2 puts to
 * /cresnet/2/node/5/reboot with an empty body.
 */
const cresnetNode = siteResource('/cresnet/:controller_id/node/:address_id/:action');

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
