import { inAddress } from '@/components/inAddress';
import { showsSharedAlerts } from '@/devices/detail/deviceRights';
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
  siteTabs: [{ state: 'app.agent.alerts', label: 'SITE.ALERTS' }],
  siteAlertSections: [
    {
      id: 'network',
      order: 0,
      isShown: () => true,
      component: async () => (await import('./NetworkAlerts')).NetworkAlerts,
    },
    {
      id: 'shared',
      order: 10,
      isBeside: true,
      isShown: showsSharedAlerts,
      component: async () => (await import('../shared/SharedAlertsOfSite')).SharedAlertsOfSite,
    },
  ],
};
