import type { ServiceManifest } from '@/platform/serviceManifest';
import { localNotification } from './localNotification';

export const manifest: ServiceManifest = {
  services: { localNotification: () => localNotification },
};
