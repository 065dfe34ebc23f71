import './scripts.labels.texts';
import { maySeeScripts, mayWriteScripts } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'scripts',
  states: [
    {
      name: 'app.external_integrations.custom_driver_detail',
      url: '/custom-driver/:driverId',
      title: 'SCRIPTS.TITLE',
      scroll: false,
      component: async () => (await import('./editor/ScriptScreen')).ScriptScreen,
      access: { isEntry: true, isAllowed: mayWriteScripts },
    },
    {
      name: 'app.agent.custom_driver_device_consumption',
      siteTab: 'app.agent.details',
      url: '/settings/scripts',
      title: 'SCRIPTS.TITLE',
      component: async () => (await import('./usage/ScriptDevices')).ScriptDevices,
      access: { isEntry: true, isAllowed: maySeeScripts },
    },
  ],
};
