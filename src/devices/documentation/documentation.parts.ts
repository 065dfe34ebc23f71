import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  deviceSections: [
    {
      id: 'documentation',
      // Last: it only shows once the service has answered.
      order: 70,
      isShown: ({ isDummy }) => !isDummy,
      component: async () => (await import('./ConnectedServices')).ConnectedServices,
    },
  ],
};
