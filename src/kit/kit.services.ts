import './kit.texts';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { globalLoaderService } from './layers/globalLoaderService';
import { tvxModal } from './layers/tvxModal';
import { tvxPopup } from './layers/tvxPopup';

export const manifest: ServiceManifest = {
  services: {
    globalLoaderService: () => globalLoaderService,
    tvxModal: () => tvxModal,
    tvxPopup: () => tvxPopup,
  },
};
