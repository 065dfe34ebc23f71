import './kit.texts';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { globalLoaderService } from './layers/globalLoaderService';
import { tvxPopup } from './layers/tvxPopup';

export const manifest: ServiceManifest = {
  services: {
    globalLoaderService: () => globalLoaderService,
    tvxPopup: () => tvxPopup,
  },
};
