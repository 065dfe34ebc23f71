import type { ServiceManifest } from '@/platform/serviceManifest';
import { followAlertLevels } from './siteAlertStatus';
import { siteAlertTexts } from './siteAlerts.texts';

export const manifest: ServiceManifest = {
  texts: [siteAlertTexts],
  moments: { signedIn: (_user, lifetime) => followAlertLevels(lifetime) },
};
