import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  deviceSections: [
    {
      id: 'snmp-credentials',
      order: 42,
      // Other kinds of devices have no address on the network of the site.
      isShown: ({ isDummy, isProxy, isExternalIPDevice }) =>
        !isDummy && !isProxy && !isExternalIPDevice,
      component: async () => (await import('./SnmpCard')).SnmpCard,
    },
  ],
};
