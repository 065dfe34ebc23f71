import type { ServiceManifest } from '@/platform/serviceManifest';
import { eventProfileSelectorService } from './eventProfileSelectorService';
import { sharedAlertService } from './sharedAlertService';
import { sharedAlertTexts } from './sharedAlerts.texts';

export const manifest: ServiceManifest = {
  services: {
    eventProfileSelectorService: () => eventProfileSelectorService,
    sharedAlertService: () => sharedAlertService,
  },
  texts: [sharedAlertTexts],
};
