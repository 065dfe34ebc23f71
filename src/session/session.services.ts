/*
 * Names the factories of the session's services and what is to happen once somebody has signed in.
 * That moment is announced with the user and the signal of the session's lifetime, which is passed
 * on to the idle watch.
 */
import { createConfigService } from '@/api/configService';
import { userFactory } from '@/domain/people/userFactory';
import { fetchScript } from '@/kit/fetchScript';
import { isNativeApp } from '@/platform/platformDetector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { aclService } from './aclService';
import { createAgentIFrameService } from './agentIFrameService';
import { createMixpanelService } from './analytics/mixpanelService';
import { createAuthService } from './authService';
import { settingsService } from './settingsService';
import { createUserService } from './userService';

export const manifest: ServiceManifest = {
  services: {
    configService: createConfigService,
    authService: createAuthService,
    userService: createUserService,
    // This object exists already, as do the settings service and the user factory; the function
    // merely returns the shared one.
    aclService: () => aclService,
    agentIFrameService: createAgentIFrameService,
    mixpanelService: createMixpanelService,
    settingsService: () => settingsService,
    userFactory: () => userFactory,
  },
  moments: {
    async signedIn(user, lifetime) {
      // All three conditions must hold, otherwise the script of the idle watch is not even
      // fetched.
      const isWatched = user.isSaffron() && user.authentication_type === '2FA' && !isNativeApp();
      if (isWatched)
        (await fetchScript(() => import('./idle/watchIdleness'))).watchIdleness(user, lifetime);
    },
  },
};
