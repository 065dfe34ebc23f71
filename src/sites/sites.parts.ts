import './sites.labels.texts';
import { maySwitchLocalInterface } from '@/domain/people/userRights';
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { hasSettings, screensOfSettings } from './site/settings/siteSettingParts';

export const parts: Parts = {
  siteTabs: [
    {
      state: 'app.agent',
      label: 'SITE.DASHBOARD',
      // Its tiles lead there.
      alsoActiveIn: [
        'app.agent.vpn',
        'app.agent.dtools_activate',
        'app.agent.dtools_projects',
        'app.agent.dtools_pair_devices',
      ],
    },
    {
      state: 'app.agent.details',
      label: 'SITE.SETTINGS',
      get alsoActiveIn() {
        return [...screensOfSettings(), 'app.agent.custom_driver_device_consumption'];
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
