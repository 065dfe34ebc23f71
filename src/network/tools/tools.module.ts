import './tools.labels.texts';
import { inAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'tools',
  states: [
    {
      name: 'app.agent.nettools',
      url: '/tools?tab&period&from&until',
      params: { tab: inAddress, period: inAddress, from: inAddress, until: inAddress },
      title: 'TOOLS.TITLE',
      scroll: false,
      component: async () => (await import('./ToolsScreen')).ToolsScreen,
      access: { isEntry: true },
    },
    {
      name: 'app.agent.network_info',
      siteTab: 'app.agent.nettools',
      url: '/network-info',
      params: { display_interface_info: true },
      title: 'TOOLS.NETWORK_INFO',
      component: async () => (await import('./info/NetworkInfoScreen')).NetworkInfoScreen,
      access: { isEntry: true },
    },
  ],
};
