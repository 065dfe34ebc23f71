import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  siteTabs: [
    {
      state: 'app.agent.devices',
      label: 'DEVICES',
      alsoActiveIn: [
        'app.agent.device_blacklist',
        'app.agent.zigbee_devices',
        'app.agent.zigbee_detail',
        'app.agent.cresnet_devices',
        'app.agent.cresnet_detail',
      ],
    },
  ],
  siteSettingSections: [
    {
      id: 'discovery',
      order: 20,
      isShown: () => true,
      component: async () => (await import('./discovery/DiscoveryCard')).DiscoveryCard,
    },
  ],
};
