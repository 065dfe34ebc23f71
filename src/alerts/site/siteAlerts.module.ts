/*
 * Registers the alerts page of a site as a state with an address, a title and a rule for who may
 * open it.
 */
import './siteAlerts.labels.texts';
import { inAddress } from '@/components/inAddress';
import { maySeeAlertSettings } from '@/domain/people/userRights';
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
      // Imported on demand: the page's code loads when the component is asked for.
      component: async () => (await import('./SiteAlerts')).SiteAlerts,
      access: { isEntry: true, isAllowed: maySeeAlertSettings },
    },
  ],
};
