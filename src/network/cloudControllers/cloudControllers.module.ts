/*
 * Describes the route to the cloud controllers page below a site, with its tab, address and access
 * rule. The bare import brings in the text that the title names by its key.
 */
import './cloudControllers.labels.texts';
import { mayWatchBeyondSite } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'cloud-controllers',
  states: [
    {
      name: 'app.agent.deviceExternalServices',
      siteTab: 'app.agent.details',
      url: '/settings/cloud-controllers',
      title: 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.TITLE',
      // Imported on demand, so the page's code and its texts aren't loaded along with the route.
      component: async () => (await import('./CloudControllers')).CloudControllers,
      access: {
        isEntry: true,
        isAllowed: (user) => mayWatchBeyondSite(user, 'can_see_device_external_services'),
      },
    },
  ],
};
