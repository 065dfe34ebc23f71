/*
 * Declares two routes for each documentation system: its own page and, below that, the device
 * matcher of one site. The key `itGlue` gives the state `app.itGlue` at `/documentation/it-glue`,
 * and documentation.parts.ts refers to these state names.
 */
import './documentation.labels.texts';
import { inAddress } from '@/components/inAddress';
import { maySeeIntegrations } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

/** By the names of their states, with their addresses. */
const SYSTEMS = {
  itGlue: 'it-glue',
  syncroMSPDoc: 'syncro',
  connectwiseDoc: 'connectwise',
};

const access = { isEntry: true, isAllowed: maySeeIntegrations };

export const feature: Feature = {
  name: 'documentation',
  states: Object.entries(SYSTEMS).flatMap(([name, address]) => [
    {
      name: `app.${name}`,
      url: `/documentation/${address}?tab`,
      params: { tab: inAddress },
      title: 'DOCUMENTATION.TITLE',
      scroll: false,
      // Imported on the first visit, so the page's code is not loaded with the routes.
      component: async () => (await import('./DocumentationSystemPage')).DocumentationSystemPage,
      access,
    },
    {
      name: `app.${name}.deviceMatcher`,
      url: '/site/:agentId',
      title: 'DOCUMENTATION.DEVICES',
      scroll: false,
      component: async () => (await import('./matcher/DeviceMatcherPage')).DeviceMatcherPage,
      access,
    },
  ]),
};
