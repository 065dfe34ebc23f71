/*
 * Registers the address of the alert settings with its title and access rule.
 */
import './settings.labels.texts';
import { inAddress } from '@/components/inAddress';
import { maySeeAlertSettings } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'alert-settings',
  states: [
    {
      name: 'app.alerts_settings',
      url: '/alerts?tab',
      params: { tab: inAddress },
      title: 'ALERTS_SETTINGS.TITLE',
      scroll: false,
      // The import sits inside the function, so the screen's code is loaded only when this is
      // called.
      component: async () => (await import('./AlertSettings')).AlertSettings,
      access: { isEntry: true, isAllowed: maySeeAlertSettings },
    },
  ],
};
