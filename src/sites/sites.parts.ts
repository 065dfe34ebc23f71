/*
 * Adds tabs and a settings section to the screens of a site, each with the condition or the code
 * that it needs.
 */
import './sites.labels.texts';
import { maySwitchLocalInterface } from '@/domain/people/userRights';
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { hasSettings } from './site/settings/siteSettingParts';

export const parts: Parts = {
  siteTabs: [
    { state: 'app.agent', label: 'SITE.DASHBOARD' },
    { state: 'app.agent.details', label: 'SITE.SETTINGS', isOffered: hasSettings },
  ],
  siteSettingSections: [
    {
      id: 'local-interface',
      order: 50,
      isBeside: true,
      // Reads the user at each call, not once at loading. Anything but true, undefined included,
      // keeps the section hidden.
      isShown: () => maySwitchLocalInterface(inject('userService').getUser()) === true,
      component: async () => (await import('./site/settings/PortStatus')).PortStatus,
    },
  ],
};
