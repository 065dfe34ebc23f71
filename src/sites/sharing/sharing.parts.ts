/*
 * Adds four sections to the people page of a site, each imported when it is asked for. What is
 * shown depends on the dashboard tiles in the store, which are read at each call and not when the
 * module loads.
 */
import { store } from '@/domain/core/store';
import type { Parts } from '@/platform/feature';

/** Decided when the site was opened: only its owner lets others in, and team members can't. */
const mayShare = () => store.getState().dashboard.tiles.accessManagement;

export const parts: Parts = {
  sitePeopleSections: [
    {
      id: 'guests',
      order: 10,
      isBeside: true,
      isShown: mayShare,
      component: async () => (await import('./guests/Guests')).Guests,
    },
    {
      id: 'support-teams',
      order: 20,
      isBeside: true,
      isShown: mayShare,
      component: async () => (await import('./supportTeams/SupportTeams')).SupportTeams,
    },
    {
      id: 'manufacturers',
      order: 30,
      isBeside: true,
      // Has a flag of its own, so this section can be shown where the other three are hidden, and
      // the other way round.
      isShown: () => store.getState().dashboard.tiles.manufacturerSupport,
      component: async () =>
        (await import('./manufacturers/ManufacturerSupport')).ManufacturerSupport,
    },
    {
      id: 'team',
      order: 40,
      isBeside: true,
      isShown: mayShare,
      component: async () => (await import('./TeamMembers')).TeamMembers,
    },
  ],
};
