import type { ServiceManifest } from '@/platform/serviceManifest';
import { accessTexts } from './access.texts';
import { credentialsService } from './credentialsService';
import { createUnlockDeviceService } from './unlockDeviceService';

export const manifest: ServiceManifest = {
  services: {
    credentialsService: () => credentialsService,
    unlockDeviceService: createUnlockDeviceService,
  },
  texts: [accessTexts],
};
