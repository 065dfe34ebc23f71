/*
 * Hands the platform the event profile service and the monitoring profiles reducer, and fetches
 * the signed-in user's event profiles while a sign-in runs.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { eventProfileFactory } from './eventProfileFactory';
import { monitoringProfilesReducer } from './monitoringProfilesSlice';

export const manifest: ServiceManifest = {
  services: { eventProfileFactory: () => eventProfileFactory },
  reducers: { monitoringProfiles: monitoringProfilesReducer },
  moments: { signingIn: async (user) => (await user).fetchEventProfiles() },
};
