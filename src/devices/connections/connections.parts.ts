import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  deviceSections: [
    {
      id: 'poe-budget',
      order: 10,
      isShown: ({ details }) => Number(details?.max_power) > 0,
      component: async () => (await import('./PoeBudget')).PoeBudget,
    },
  ],
};
