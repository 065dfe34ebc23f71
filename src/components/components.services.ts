import type { ServiceManifest } from '@/platform/serviceManifest';
import { workerService } from '@/platform/workerService';
import { localNotification } from './localNotification';

export const manifest: ServiceManifest = {
  services: {
    localNotification: () => localNotification,
    workerService: () => workerService,
  },
};
