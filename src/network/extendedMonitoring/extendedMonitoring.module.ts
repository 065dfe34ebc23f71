/*
 * Registers the page as a state under the site's settings, with the title's text loaded at once
 * because the state names it by key.
 */
import './extendedMonitoring.labels.texts';
import { mayWatchBeyondSite } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'extended-monitoring',
  states: [
    {
      name: 'app.agent.external_ip',
      siteTab: 'app.agent.details',
      url: '/settings/beyond',
      title: 'DEVICE.EXTEND_MONITORING.TITLE',
      // Imported on demand, so the page's code loads when the state needs it.
      component: async () => (await import('./ExtendedMonitoring')).ExtendedMonitoring,
      access: {
        isEntry: true,
        isAllowed: (user) => mayWatchBeyondSite(user, 'can_see_external_hostname_ip'),
      },
    },
  ],
};
