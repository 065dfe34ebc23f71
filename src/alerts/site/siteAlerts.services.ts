/*
 * Follows changes of alert levels from sign-in until the given lifetime ends.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { followAlertLevels } from './siteAlertStatus';

export const manifest: ServiceManifest = {
  moments: { signedIn: (_user, lifetime) => followAlertLevels(lifetime) },
};
