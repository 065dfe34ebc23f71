/*
 * Enters the activity card among the people sections of a site, loading its code on demand.
 */
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  sitePeopleSections: [
    {
      id: 'activity',
      order: 10,
      isShown: () => true,
      component: async () => (await import('./SiteActivity')).SiteActivity,
    },
  ],
};
