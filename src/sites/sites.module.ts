import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'sites',
  states: [
    {
      name: 'app.sitesExplorer',
      url: '/sites',
      title: 'SITES.TITLE',
      component: async () => (await import('./SiteList')).SiteList,
      access: { isEntry: true, isAllowed: (user) => user.hasSitesExplorer() },
    },
    {
      name: 'app.overview',
      url: '/overview',
      title: 'SITES.TITLE',
      component: async () => (await import('./SiteList')).SiteList,
      access: { isEntry: true, isAllowed: (user) => !user.hasSitesExplorer() },
    },
    {
      name: 'app.agent',
      url: '/site/:agentId',
      title: 'SITES.SITE',
      component: async () => (await import('./SiteScreen')).SiteScreen,
      access: { isEntry: true },
    },
  ],
  menu: [
    { state: 'app.sitesExplorer', label: 'SITES.TITLE', icon: 'site-explorer' },
    { state: 'app.overview', label: 'SITES.TITLE', icon: 'site-explorer' },
  ],
};
