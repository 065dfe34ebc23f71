/*
 * Lists the two banner services as functions that hand out the shared module instances, together
 * with the texts that banners need.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { bannerTexts } from './banners.texts';
import { messageBannerListService } from './messageBannerListService';
import { notificationBannerService } from './notificationBannerService';

export const manifest: ServiceManifest = {
  services: {
    messageBannerListService: () => messageBannerListService,
    notificationBannerService: () => notificationBannerService,
  },
  texts: [bannerTexts],
};
