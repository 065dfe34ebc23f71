/*
 * Registers the form texts and a factory for the local notification service.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { formTexts } from './forms.texts';
import { localNotification } from './localNotification';

export const manifest: ServiceManifest = {
  services: { localNotification: () => localNotification },
  texts: [formTexts],
};
