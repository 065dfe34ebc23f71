/*
 * Registers the agreement service, and asks ahead for the user's agreements as soon as the
 * signing-in user is known.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { agreementManagementService, agreementsOfUser } from './agreementManagementService';

export const manifest: ServiceManifest = {
  services: { agreementManagementService: () => agreementManagementService },
  moments: { signingIn: async (user) => void (await user.then(agreementsOfUser.askAhead)) },
};
