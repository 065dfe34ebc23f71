/*
 * Keeps the menu label by itself, so that inventory.module needn't import the inventory's other
 * texts.
 */
import { withTexts } from '@/platform/texts';

type InventoryLabels = typeof inventoryLabels;
declare module '@/platform/texts' {
  interface Texts extends InventoryLabels {}
}

export const inventoryLabels = {
  'SIDEMENU.ASSETS.INVENTORY': 'Inventory',
};

export const translate = withTexts(inventoryLabels);
