import './siteAlerts.labels.texts';
import { inAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'site-alerts',
  states: [
    {
      name: 'app.agent.alerts',
      url: '/alerts?tab',
      params: { tab: inAddress },
      title: 'SITE.ALERTS',
      scroll: false,
      component: async () => (await import('./SiteAlerts')).SiteAlerts,
      access: { isEntry: true, bannedFor: ['DIRECTOR', 'MANAGER', 'AREA_MEMBER'] },
    },
  ],
};
