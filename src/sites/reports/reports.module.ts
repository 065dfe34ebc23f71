/*
 * Declares the state of the reports screen, with its tab in the address. The screen itself is
 * imported only when the state asks for its component.
 */
import './reports.labels.texts';
import { inAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'site-reports',
  states: [
    {
      name: 'app.agent.reports',
      url: '/reports?tab',
      params: { tab: inAddress },
      title: 'SITE.REPORTS',
      component: async () => (await import('./SiteReports')).SiteReports,
      access: { isEntry: true },
    },
  ],
};
