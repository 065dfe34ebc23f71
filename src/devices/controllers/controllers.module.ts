/*
 * Declares the routes for the nodes of controllers: a list and a detail screen for each of the two
 * kinds. The screens are imported dynamically inside the component functions, while the labels are
 * imported at once, since the titles refer to them by key.
 */
import './controllers.labels.texts';
import { inAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';

const access = { isEntry: true };

/** What hangs on the controllers of a site without an address of its own on the network. */
export const feature: Feature = {
  name: 'device-controllers',
  states: [
    {
      name: 'app.agent.zigbee_devices',
      siteTab: 'app.agent.devices',
      url: '/zigbee-devices?device_id',
      params: { device_id: inAddress },
      title: 'CONTROLLERS.ZIGBEE',
      component: async () => (await import('./ZigbeeList')).ZigbeeList,
      access,
    },
    {
      name: 'app.agent.zigbee_detail',
      siteTab: 'app.agent.devices',
      url: '/zigbee-devices/:controller_id/:zigbee_device',
      title: 'CONTROLLERS.ZIGBEE',
      // ZigbeeDetail reads both parameters by these names: the id of the controller and the index
      // of the node there.
      component: async () => (await import('./ZigbeeDetail')).ZigbeeDetail,
      access,
    },
    {
      name: 'app.agent.cresnet_devices',
      siteTab: 'app.agent.devices',
      url: '/cresnet-devices',
      title: 'CONTROLLERS.CRESNET',
      component: async () => (await import('./CresnetList')).CresnetList,
      access,
    },
    {
      name: 'app.agent.cresnet_detail',
      siteTab: 'app.agent.devices',
      url: '/cresnet-devices/:controller_id/:cresnet_device',
      title: 'CONTROLLERS.CRESNET',
      // Here the second parameter is the node's address on the wire, not an index as for Zigbee.
      component: async () => (await import('./CresnetDetail')).CresnetDetail,
      access,
    },
  ],
};
