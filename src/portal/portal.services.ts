import type { ServiceManifest } from '@/platform/serviceManifest';
import { portalTexts } from './portal.texts';
import { utilsService } from './utilsService';

export const manifest: ServiceManifest = {
  services: { utilsService: () => utilsService },
  texts: [portalTexts],
};
