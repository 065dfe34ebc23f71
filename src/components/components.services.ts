/*
 * Lists services by name, each behind a function, so reading the manifest hands out no service
 * until its function is called. The imports still load the five modules at once.
 */
import { tvxModal } from '@/kit/layers/tvxModal';
import { filtersService } from '@/platform/filtersService';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { translationService } from '@/platform/translationService';
import { workerService } from '@/platform/workerService';
import { localNotification } from './localNotification';

export const manifest: ServiceManifest = {
  services: {
    filtersService: () => filtersService,
    localNotification: () => localNotification,
    translationService: () => translationService,
    tvxModal: () => tvxModal,
    workerService: () => workerService,
  },
};
