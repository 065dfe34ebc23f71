import type { ServiceManifest } from '@/platform/serviceManifest';
import { dtoolsService } from './dtools/dtoolsService';
import { integrationTexts } from './integrations.texts';

export const manifest: ServiceManifest = {
  services: { dtoolsService: () => dtoolsService },
  texts: [integrationTexts],
};
