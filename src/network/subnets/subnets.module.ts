/*
 * Registers the settings page for subnets: its address, title, access rule and a loader that
 * imports the page on demand. The bare import brings in the dictionary that defines the title's
 * key.
 */
import './subnets.labels.texts';
import { mayWatchBeyondSite } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'subnets',
  states: [
    {
      name: 'app.agent.externalSubnet',
      siteTab: 'app.agent.details',
      url: '/settings/subnets',
      title: 'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.NAME',
      component: async () => (await import('./ExternalSubnets')).ExternalSubnets,
      access: {
        isEntry: true,
        isAllowed: (user) => mayWatchBeyondSite(user, 'can_see_private_subnet_scan'),
      },
    },
  ],
};
