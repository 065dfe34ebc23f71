import { store } from '@/domain/core/store';
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  siteSettingSections: [
    {
      id: 'customer',
      order: 0,
      isShown: () => true,
      component: async () => (await import('./CustomerCard')).CustomerCard,
    },
    {
      id: 'site',
      order: 10,
      isShown: () => true,
      component: async () => (await import('./SiteCard')).SiteCard,
    },
    {
      id: 'client-app',
      order: 0,
      isBeside: true,
      // On a site of another account only its owner opens the client app.
      isShown: () => store.getState().customer_management.items.customerApp,
      component: async () => (await import('./ClientApp')).ClientApp,
    },
  ],
};
