import type { ServiceManifest } from '@/platform/serviceManifest';

declare module '@/platform/injector' {
  interface Services {
    detailsService: Promise<typeof import('./detailsService').detailsService>;
  }
}

export const manifest: ServiceManifest = {
  services: { detailsService: async () => (await import('./detailsService')).detailsService },
};
