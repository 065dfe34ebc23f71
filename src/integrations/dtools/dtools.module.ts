/*
 * Declares the four D-Tools screens: the setting of the account, and the three steps of the import
 * below the site, from key to projects to pairing. Each component is imported only when its state
 * needs it.
 */
import './dtools.labels.texts';
import { maySeeDtools, maySeeIntegrations } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

/**
 * Shared by the three import states, which ask for the D-Tools right alone.
 */
const access = { isEntry: true, isAllowed: maySeeDtools };

export const feature: Feature = {
  name: 'dtools',
  states: [
    {
      name: 'app.external_integrations.dTools',
      url: '/d-tools',
      title: 'DTOOLS.NAME',
      scroll: false,
      component: async () => (await import('./DtoolsSetting')).DtoolsSetting,
      access: {
        isEntry: true,
        // Both rights are needed here. An answer other than true from the first is passed on
        // unchanged, and the second is then not asked.
        isAllowed: (user) => {
          const integrations = maySeeIntegrations(user);
          return integrations === true ? maySeeDtools(user) : integrations;
        },
      },
    },
    {
      name: 'app.agent.dtools_activate',
      siteTab: 'app.agent',
      url: '/d-tools',
      params: { loadController: null },
      title: 'DTOOLS.NAME',
      component: async () => (await import('./ActivateImport')).ActivateImport,
      access,
    },
    {
      name: 'app.agent.dtools_projects',
      siteTab: 'app.agent',
      url: '/d-tools/projects',
      title: 'DTOOLS.NAME',
      component: async () => (await import('./ProjectList')).ProjectList,
      access,
    },
    {
      name: 'app.agent.dtools_pair_devices',
      siteTab: 'app.agent',
      url: '/d-tools/project',
      title: 'DTOOLS.NAME',
      component: async () => (await import('./PairDevices')).PairDevices,
      access,
    },
  ],
};
