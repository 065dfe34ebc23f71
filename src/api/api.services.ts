import type { ServiceManifest } from '@/platform/serviceManifest';
import { tvxResource } from './tvxResource';

declare module '@/platform/injector' {
  interface Services {
    tvxResource: typeof tvxResource;
  }
}

export const manifest: ServiceManifest = { services: { tvxResource: () => tvxResource } };
