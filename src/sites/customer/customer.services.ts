import { fetchScript } from '@/kit/fetchScript';
import type { ServiceManifest } from '@/platform/serviceManifest';

declare module '@/platform/injector' {
  interface Services {
    detailsService: Promise<typeof import('./detailsByName').detailsByName>;
  }
}

export const manifest: ServiceManifest = {
  services: {
    detailsService: async () => (await fetchScript(() => import('./detailsByName'))).detailsByName,
  },
};
