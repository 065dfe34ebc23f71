import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'device-connections',
  deviceSections: [
    {
      id: 'poe-budget',
      order: 10,
      isShown: ({ details }) => Number(details?.max_power) > 0,
      component: async () => (await import('./PoeBudget')).PoeBudget,
    },
  ],
};
