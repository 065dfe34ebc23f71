/*
 * Registers storeService, whose script is fetched only when its factory runs; that is why Services
 * types it as a promise, which callers have to await.
 */
import { fetchScript } from '@/kit/fetchScript';
import type { ServiceManifest } from '@/platform/serviceManifest';

type GetAmazonLink = typeof import('./buyTarvexBox').getAmazonLink;

declare module '@/platform/injector' {
  interface Services {
    storeService: Promise<{ getAmazonLink: GetAmazonLink }>;
  }
}

export const manifest: ServiceManifest = {
  services: {
    storeService: async () => {
      const { getAmazonLink } = await fetchScript(() => import('./buyTarvexBox'));
      return { getAmazonLink };
    },
  },
};
