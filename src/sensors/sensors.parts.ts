import './sensors.labels.texts';
import { showsSensors } from '@/devices/detail/deviceRights';
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  siteSettingSections: [
    {
      id: 'sensors',
      order: 40,
      isBeside: true,
      isShown: showsSensors,
      component: async () => (await import('./budget/SiteSensors')).SiteSensors,
    },
  ],
};
