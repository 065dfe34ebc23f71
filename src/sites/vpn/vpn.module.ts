/*
 * Describes the page as a state at /vpn under the tab app.agent, with its component imported on
 * demand.
 */
import './vpn.labels.texts';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'vpn',
  states: [
    {
      name: 'app.agent.vpn',
      siteTab: 'app.agent',
      url: '/vpn',
      title: 'VPN.PAGE',
      component: async () => (await import('./RemoteAccess')).RemoteAccess,
      access: { isEntry: true },
    },
  ],
};
