/*
 * Describes the screen to the application: its address, who may open it, and when the menu shows
 * it. The start of the program imports this module eagerly, so it holds only what is needed before
 * the screen opens. The parameters of the sites tab begin with "site", which keeps them apart from
 * those of the devices tab in one address.
 */
import './manage.labels.texts';
import { inAddress, listInAddress } from '@/components/inAddress';
import { mayManageMany } from '@/domain/people/userRights';
import { isDemo } from '@/platform/demo';
import type { Feature } from '@/platform/feature';
import { inject } from '@/platform/injector';

const INVENTORY = 'app.inventoryDashboard';

export const feature: Feature = {
  name: 'manage',
  states: [
    {
      name: 'app.manage',
      // Each tab keeps its own search while the other one shows.
      url:
        '/manage?tab&search&filter&status&sort&group' +
        '&siteSearch&siteFilter&siteStatus&siteCategory&siteSort&siteGroup',
      params: {
        tab: inAddress,
        search: inAddress,
        filter: listInAddress,
        status: inAddress,
        sort: inAddress,
        group: inAddress,
        siteSearch: inAddress,
        siteFilter: listInAddress,
        siteStatus: inAddress,
        siteCategory: inAddress,
        siteSort: inAddress,
        siteGroup: inAddress,
      },
      title: 'SIDEMENU.ASSETS.MANAGE',
      scroll: false,
      // Imported only when the screen is opened; a static import would load it with the start of
      // the application.
      component: async () => (await import('./ManageScreen')).ManageScreen,
      access: { isEntry: true, isAllowed: mayManageMany },
    },
  ],
  menu: [
    {
      state: 'app.manage',
      label: 'SIDEMENU.ASSETS.MANAGE',
      icon: 'setup',
      // The inventory does the same and more.
      isVisible: ({ inventoryDashboard }) =>
        !isDemo() && !(inventoryDashboard && inject('canOpen')(INVENTORY)),
    },
  ],
};
