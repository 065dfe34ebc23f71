/*
 * Declares the security feature as a parent state with one child for each kind. The labels are
 * imported at once because the titles refer to them, while the screen itself is loaded on demand.
 */
import './security.labels.texts';
import { inAddress } from '@/components/inAddress';
import type { Feature } from '@/platform/feature';

/**
 * Shared by the parent and its children, so that moving between kinds leads to the same component.
 * It is spread first, so a state's own fields would win.
 */
const screen = {
  hasOwnHeader: true,
  scroll: false,
  component: async () => (await import('./SecurityScreen')).SecurityScreen,
  access: { isEntry: true },
};

/** One screen: where there is room, the kinds of findings stay beside what was found. */
export const feature: Feature = {
  name: 'security',
  states: [
    {
      ...screen,
      name: 'app.agent.security',
      url: '/security?tab',
      params: { tab: inAddress },
      title: 'SECURITY.TITLE',
    },
    {
      ...screen,
      name: 'app.agent.security.open_ports',
      url: '/open-ports',
      title: 'SECURITY.OPEN_PORTS',
    },
    {
      ...screen,
      name: 'app.agent.security.default_passwords',
      url: '/default-passwords',
      title: 'SECURITY.PASSWORDS',
    },
    { ...screen, name: 'app.agent.security.upnp', url: '/upnp', title: 'SECURITY.UPNP' },
    {
      ...screen,
      name: 'app.agent.security.device_discovery',
      url: '/new-devices',
      title: 'SECURITY.NEW_DEVICES',
    },
  ],
};
