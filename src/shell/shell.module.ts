import './shell.labels.texts';
import { maySeeEndpoints } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';
import { isNativeApp } from '@/platform/platformDetector';

export const feature: Feature = {
  name: 'shell',
  states: [
    {
      name: 'app.account',
      url: '/account',
      title: 'SIDEMENU.SETUP.ACCOUNT',
      component: async () => (await import('./account/AccountScreen')).AccountScreen,
      access: { isEntry: true },
    },
  ],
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
