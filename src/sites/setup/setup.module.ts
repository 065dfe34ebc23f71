/*
 * Declares the set-up as a feature with three states that share one title, one component and the
 * entry access. Both activation states redirect to app.agent_discovery, where the search parameter
 * is declared.
 */
import './setup.labels.texts';
import type { Feature } from '@/platform/feature';

const discovery = {
  title: 'AGENT_DISCOVERY.TITLE',
  // The import runs when this function is called, so loading the module does not load the page.
  component: async () => (await import('./discovery/AgentDiscovery')).AgentDiscovery,
  access: { isEntry: true },
} as const;
/** The page of a new collector leads here; its site is set up like any other. */
const activation = { ...discovery, redirectTo: 'app.agent_discovery' };

export const feature: Feature = {
  name: 'siteSetup',
  states: [
    {
      ...discovery,
      name: 'app.agent_discovery',
      url: '/add-site?searching',
      params: { searching: { type: 'bool', value: true, squash: true } },
    },
    { ...activation, name: 'agent' },
    { ...activation, name: 'agent.activation', url: '/agent-activation?token' },
  ],
  siteSetup: [async () => (await import('./AgentSetupLauncherWrapper')).AgentSetupLauncherWrapper],
};
