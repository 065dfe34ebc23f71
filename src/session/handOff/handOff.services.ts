/*
 * Offers the single sign-on service to the injector; its module is imported when the factory runs,
 * hence the promise.
 */
import { fetchScript } from '@/kit/fetchScript';
import type { ServiceManifest } from '@/platform/serviceManifest';

declare module '@/platform/injector' {
  interface Services {
    ssoService: Promise<typeof import('./ssoService').ssoService>;
  }
}

export const manifest: ServiceManifest = {
  services: {
    ssoService: async () => (await fetchScript(() => import('./ssoService'))).ssoService,
  },
};
