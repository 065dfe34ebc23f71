/*
 * Describes the screens of the sites as plain data: their addresses, titles, access and the code
 * to load for each. The two list states share one set of address parameters, and the two menu
 * entries share one label and icon. Titles and labels are text keys, and the bare import makes
 * sure that the module with their words has run.
 */
import './sites.labels.texts';
import { inAddress, listInAddress } from '@/components/inAddress';
import { maySeeOverview, maySeeSitesExplorer } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

/**
 * The same five names stand in the url of both list states, so a change here concerns both urls
 * too.
 */
const listParams = {
  search: inAddress,
  status: listInAddress,
  sort: inAddress,
  group: inAddress,
  map: inAddress,
};

const allSites = {
  label: 'SIDEMENU.ASSETS.ALL_AGENTS',
  icon: 'site-explorer',
  leadsTo: ['app.agent', 'app.collaboration_request', 'app.agent_discovery'],
} as const;

export const feature: Feature = {
  name: 'sites',
  states: [
    {
      name: 'app.sitesExplorer',
      url: '/sites?search&status&sort&group&map',
      params: listParams,
      title: 'SITES.TITLE',
      scroll: false,
      // The import inside the function puts off loading the screen's code until the function is
      // called.
      component: async () => (await import('./explorer/SitesExplorer')).SitesExplorer,
      comesFirst: true,
      access: { isEntry: true, isAllowed: maySeeSitesExplorer },
    },
    {
      name: 'app.overview',
      url: '/overview?search&status&sort&group&map',
      params: listParams,
      title: 'SITES.TITLE',
      scroll: false,
      component: async () => (await import('./overview/SitesOverview')).SitesOverview,
      comesFirst: true,
      access: { isEntry: true, isAllowed: maySeeOverview },
    },
    {
      name: 'app.agent',
      url: '/site/:agentId',
      title: 'SITE.DASHBOARD',
      frame: async () => (await import('./site/SiteFrame')).SiteFrame,
      component: async () => (await import('./site/SiteDashboard')).SiteDashboard,
      access: { isEntry: true },
    },
    {
      name: 'app.agent.details',
      url: '/settings?ticketingSystem',
      params: { ticketingSystem: inAddress },
      title: 'SITE.SETTINGS',
      component: async () => (await import('./site/settings/SiteSettings')).SiteSettings,
      access: { isEntry: true },
    },
  ],
  menu: [
    { state: 'app.sitesExplorer', ...allSites },
    { state: 'app.overview', ...allSites },
  ],
};
