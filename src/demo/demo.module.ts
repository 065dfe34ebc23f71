/*
 * Declares the public state at /demo, whose component is imported only when it is needed.
 */
import './demo.labels.texts';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'demo',
  states: [
    {
      name: 'demo',
      url: '/demo',
      title: 'DEMO.TITLE',
      component: async () => (await import('./DemoDoor')).DemoDoor,
      access: { isPublic: true },
    },
  ],
};
