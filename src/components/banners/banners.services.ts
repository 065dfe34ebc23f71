import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { messageBannerListService } from './messageBannerListService';
import { notificationBannerService } from './notificationBannerService';
import { createSoftwareUpdate } from './softwareUpdate';

export const manifest: ServiceManifest = {
  services: {
    messageBannerListService: () => messageBannerListService,
    notificationBannerService: () => notificationBannerService,
    softwareUpdate: createSoftwareUpdate,
  },
  // It listens from now on: the shell tells its news once, maybe before the frame is there.
  moments: { signedIn: () => inject('softwareUpdate') },
};
