/*
 * Describes the inventory as a feature: its route, who may enter and its menu entry.
 */
import './inventory.labels.texts';
import { inAddress } from '@/components/inAddress';
import { maySeeInventory } from '@/domain/people/userRights';
import type { Feature } from '@/platform/feature';

export const feature: Feature = {
  name: 'inventory',
  states: [
    {
      name: 'app.inventoryDashboard',
      url: '/inventory?tab',
      params: { tab: inAddress },
      title: 'SIDEMENU.ASSETS.INVENTORY',
      scroll: false,
      // The screen's code is imported when this function is called, not along with the feature.
      component: async () => (await import('./InventoryScreen')).InventoryScreen,
      access: { isEntry: true, isAllowed: maySeeInventory },
    },
  ],
  menu: [
    {
      state: 'app.inventoryDashboard',
      label: 'SIDEMENU.ASSETS.INVENTORY',
      icon: 'inventory-dashboard',
      // Rules the menu entry alone; entering the state is up to isAllowed.
      isVisible: ({ inventoryDashboard }) => inventoryDashboard,
    },
  ],
};
