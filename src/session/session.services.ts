import { createConfigService } from '@/api/configService';
import { userFactory } from '@/entities/userFactory';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { createAuthService } from './authService';
import { sessionTexts } from './session.texts';
import { settingsService } from './settingsService';
import { createUserService } from './userService';

export const manifest: ServiceManifest = {
  services: {
    configService: createConfigService,
    authService: createAuthService,
    userService: createUserService,
    settingsService: () => settingsService,
    userFactory: () => userFactory,
  },
  texts: [sessionTexts],
};
