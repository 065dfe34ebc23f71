import './setup.labels.texts';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'siteSetup',
  states: [
    {
      name: 'app.agent_discovery',
      url: '/add-site?searching',
      params: { searching: { type: 'bool', value: true, squash: true } },
      title: 'AGENT_DISCOVERY.TITLE',
      component: async () => (await import('./discovery/AgentDiscovery')).AgentDiscovery,
      access: { isEntry: true },
    },
  ],
  siteSetup: [async () => (await import('./AgentSetupLauncherWrapper')).AgentSetupLauncherWrapper],
};
