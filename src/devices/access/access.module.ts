/*
 * Offers the credentials card as a section for devices with at least one access key, and loads it
 * on demand.
 */
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'device-access',
  deviceSections: [
    {
      id: 'credentials',
      order: 40,
      isShown: ({ device_access_keys }) => Boolean(device_access_keys?.length),
      component: async () => (await import('./CredentialsCard')).CredentialsCard,
    },
  ],
};
