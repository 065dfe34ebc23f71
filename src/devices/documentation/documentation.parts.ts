import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  deviceSections: [
    {
      id: 'documentation',
      order: 60,
      isShown: ({ isDummy }) => !isDummy,
      component: async () => (await import('./ConnectedServices')).ConnectedServices,
    },
  ],
};
