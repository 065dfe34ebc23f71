/*
 * Offers both services by name; each factory returns the one object of its module, so callers
 * share its state.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { deviceDetailService } from './deviceDetailService';
import { deviceNavigationService } from './deviceNavigationService';

export const manifest: ServiceManifest = {
  services: {
    deviceDetailService: () => deviceDetailService,
    deviceNavigationService: () => deviceNavigationService,
  },
};
