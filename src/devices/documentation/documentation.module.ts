/*
 * Describes a device section that dummies don't get and whose component is imported on demand.
 */
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'device-documentation',
  deviceSections: [
    {
      id: 'documentation',
      order: 60,
      isShown: ({ isDummy }) => !isDummy,
      component: async () => (await import('./ConnectedServices')).ConnectedServices,
    },
  ],
};
