/*
 * Registers both services by name: one factory hands out an existing object, the other creates its
 * service.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { credentialsService } from './credentialsService';
import { createUnlockDeviceService } from './unlockDeviceService';

export const manifest: ServiceManifest = {
  services: {
    credentialsService: () => credentialsService,
    unlockDeviceService: createUnlockDeviceService,
  },
};
