import type { ServiceManifest } from '@/platform/serviceManifest';
import { detailTexts } from './detail.texts';
import { deviceDetailService } from './deviceDetailService';
import { deviceNavigationService } from './deviceNavigationService';

export const manifest: ServiceManifest = {
  services: {
    deviceDetailService: () => deviceDetailService,
    deviceNavigationService: () => deviceNavigationService,
  },
  texts: [detailTexts],
};
