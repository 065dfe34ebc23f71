/*
 * Declares two sections for the device page, with components that are imported on demand.
 */
import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  deviceSections: [
    {
      id: 'system-info',
      order: 45,
      isShown: () => true,
      component: async () => (await import('./SystemInfo')).SystemInfo,
    },
    {
      id: 'portal-link',
      order: 60,
      // Matches any spelling in capitals or small letters, anywhere in the vendor's name.
      isShown: ({ enriched_vendor }) => /netgear/i.test(enriched_vendor.name),
      component: async () => (await import('./PortalLink')).PortalLink,
    },
  ],
};
