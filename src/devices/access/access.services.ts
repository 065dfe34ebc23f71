import type { ServiceManifest } from '@/platform/serviceManifest';
import { accessTexts } from './access.texts';
import { createUnlockDeviceService } from './unlockDeviceService';

export const manifest: ServiceManifest = {
  services: { unlockDeviceService: createUnlockDeviceService },
  texts: [accessTexts],
};
