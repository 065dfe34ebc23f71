/*
 * Takes freshly read Zigbee and Cresnet controllers into the site's data and counts their sound
 * nodes for the dashboard. Zigbee networks also borrow the name and sign-in state of their
 * controlling device, a step that can be repeated alone when only the devices have changed.
 */
import { soundRecords } from '@/api/soundRecords';
import type { CresnetController, ZigbeeNetwork } from '@/requests/devices/linkRecord';
import type { DeviceData } from './deviceData';
import { findDevice } from './deviceList';

export function takeInZigbeeNodes(data: DeviceData, networks: ZigbeeNetwork[]): void {
  // This also replaces the node list inside each network, so the networks stored next hold exactly
  // the nodes counted here.
  const nodes = networks.flatMap(soundNodes);
  data.zigbeeDevices = networks;
  data.dashboard.zigbee = {
    all: nodes.length,
    online: nodes.filter(({ status }) => status !== 'OFFLINE').length,
  };
  describeZigbeeNetworks(data);
}

/** Each network shows the name and the state of the device that controls it. */
export function describeZigbeeNetworks(data: DeviceData): void {
  for (const network of data.zigbeeDevices) {
    const { controller_id, nodes } = network;
    const controller = findDevice(data, controller_id);
    if (!controller) continue;
    // The controller may be listed among its own nodes: its last entry gives the channel,
    // otherwise the first node does. An empty list leaves the channel undefined.
    const own = nodes.findLast(({ best_zap_id }) => best_zap_id === controller_id);
    network.zap_name = controller.name;
    network.channel = (own ?? nodes[0])?.channel;
    if (controller.details) {
      network.password_error = controller.details.password_error;
      network.isAuthenticated = controller.isAuthenticated;
    }
  }
  data.zigbeeDevicesUpdateCounter.counter++;
}

export function takeInCresnetNodes(data: DeviceData, controllers: CresnetController[]): void {
  const nodes = controllers.flatMap(soundNodes);
  data.cresnetDevices = controllers;
  data.dashboard.cresnet = {
    all: nodes.length,
    connected: nodes.filter(({ status }) => status === 'CONNECTED').length,
  };
}

/** Leaves the broken ones out where they would be in the way. */
function soundNodes<Node>(controller: { nodes: Node[] }): Node[] {
  controller.nodes = soundRecords(controller.nodes, 'A controller');
  return controller.nodes;
}
