/*
 * Lists `utilsService` under the name that `inject` takes.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { utilsService } from './utilsService';

export const manifest: ServiceManifest = {
  services: { utilsService: () => utilsService },
};
