/*
 * Declares the account screen and its menu entry, which belong together through the state name
 * 'app.account'.
 */
import './shell.labels.texts';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'shell',
  states: [
    {
      name: 'app.account',
      url: '/account',
      title: 'SIDEMENU.SETUP.ACCOUNT',
      // The import stands inside the function, so the screen's script is fetched only when this is
      // called.
      component: async () => (await import('./account/AccountScreen')).AccountScreen,
      access: { isEntry: true },
    },
  ],
  menu: [
    {
      state: 'app.account',
      label: 'SIDEMENU.SETUP.ACCOUNT',
      icon: 'account-settings',
      isSetup: true,
      worksWithoutSites: true,
    },
  ],
};
