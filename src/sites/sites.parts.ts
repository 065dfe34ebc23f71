import './sites.labels.texts';
import { maySwitchLocalInterface } from '@/domain/people/userRights';
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { hasSettings, screensOfSettings } from './site/settings/siteSettingParts';

export const parts: Parts = {
  siteTabs: [
    { state: 'app.agent', label: 'SITE.DASHBOARD', alsoActiveIn: ['app.agent.vpn'] },
    {
      state: 'app.agent.details',
      label: 'SITE.SETTINGS',
      get alsoActiveIn() {
        return screensOfSettings();
      },
      isOffered: hasSettings,
    },
  ],
  siteSettingSections: [
    {
      id: 'local-interface',
      order: 50,
      isBeside: true,
      isShown: () => maySwitchLocalInterface(inject('userService').getUser()) === true,
      component: async () => (await import('./site/settings/PortStatus')).PortStatus,
    },
  ],
};
