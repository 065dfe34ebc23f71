/*
 * Offers both banner services by name, as the same objects that other modules import, so either
 * way reaches one state.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { messageBannerListService } from './messageBannerListService';
import { notificationBannerService } from './notificationBannerService';

export const manifest: ServiceManifest = {
  services: {
    messageBannerListService: () => messageBannerListService,
    notificationBannerService: () => notificationBannerService,
  },
};
