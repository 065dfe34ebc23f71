/*
 * Declares the map's state and, nested below it, one for a single link. The labels are imported at
 * once because the titles are keys into them.
 */
import './map.labels.texts';
import { inAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'network-map',
  states: [
    {
      name: 'app.agent.network_topology',
      url: '/map?search&selected',
      params: { search: inAddress, selected: inAddress },
      title: 'NETWORK_TOPOLOGY.TITLE',
      scroll: false,
      // Imported only when asked for, so the map's code isn't loaded along with this declaration.
      component: async () => (await import('./NetworkMap')).NetworkMap,
      access: { isEntry: true },
    },
    {
      name: 'app.agent.network_topology.panel',
      url: '/link/:link',
      title: 'NETWORK_TOPOLOGY.LINK',
      component: async () => (await import('./LinkScreen')).LinkScreen,
      access: { isEntry: true },
    },
  ],
};
