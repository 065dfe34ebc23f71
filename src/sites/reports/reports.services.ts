import type { ServiceManifest } from '@/platform/serviceManifest';

declare module '@/platform/injector' {
  interface Services {
    reportsService: Promise<typeof import('./reportsService').reportsService>;
  }
}

export const manifest: ServiceManifest = {
  services: { reportsService: async () => (await import('./reportsService')).reportsService },
};
