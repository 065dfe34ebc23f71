/*
 * Maps each service name to a function returning the object its module exports, so no second copy
 * is made.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { eventProfileSelectorService } from './eventProfileSelectorService';
import { sharedAlertService } from './sharedAlertService';

export const manifest: ServiceManifest = {
  services: {
    eventProfileSelectorService: () => eventProfileSelectorService,
    sharedAlertService: () => sharedAlertService,
  },
};
