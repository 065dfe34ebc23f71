import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  deviceSections: [
    {
      id: 'snmp-credentials',
      order: 42,
      // The others have no address on the network of the site.
      isShown: ({ isDummy, isProxy, isExternalIPDevice }) =>
        !isDummy && !isProxy && !isExternalIPDevice,
      component: async () => (await import('./SnmpCard')).SnmpCard,
    },
  ],
};
