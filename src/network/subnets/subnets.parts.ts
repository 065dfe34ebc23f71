/*
 * Adds SubnetsCard to the setting sections of a site, if showsSubnets agrees, importing it on
 * demand.
 */
import type { Parts } from '@/platform/feature';
import { showsSubnets } from '../beyondSite';

export const parts: Parts = {
  siteSettingSections: [
    {
      id: 'subnets',
      order: 60,
      isShown: showsSubnets,
      component: async () => (await import('./SubnetsCard')).SubnetsCard,
    },
  ],
};
