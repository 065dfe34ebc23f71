/*
 * Offers reportsByName to the injector as reportsService. Its code is fetched on demand, so
 * whoever injects it gets a promise.
 */
import { fetchScript } from '@/kit/fetchScript';
import type { ServiceManifest } from '@/platform/serviceManifest';

declare module '@/platform/injector' {
  interface Services {
    reportsService: Promise<typeof import('./reportsByName').reportsByName>;
  }
}

export const manifest: ServiceManifest = {
  services: {
    reportsService: async () => (await fetchScript(() => import('./reportsByName'))).reportsByName,
  },
};
