import './shell.labels.texts';
import { maySeeEndpoints } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';
import { isNativeApp } from '@/platform/platformDetector';

export const feature: Feature = {
  name: 'shell',
  menu: [
    {
      state: 'app.endpoint',
      label: 'BRONTEL_FOR_BUSINESS',
      icon: 'brontel-logo',
      worksWithoutSites: true,
      isVisible: (_flags, user) => maySeeEndpoints(user) === true && !isNativeApp(),
    },
    {
      state: 'app.account',
      label: 'SIDEMENU.SETUP.ACCOUNT',
      icon: 'account-settings',
      isSetup: true,
      worksWithoutSites: true,
    },
  ],
};
