/*
 * Holds the texts of the layers by key and passes them to `withTexts`, which yields the exported
 * `translate`.
 */
import { withTexts } from '@/platform/texts';

/**
 * Derived from the object, so a key added there reaches `Texts` without a second edit.
 */
type LayerTexts = typeof layerTexts;
declare module '@/platform/texts' {
  interface Texts extends LayerTexts {}
}

export const layerTexts = {
  'BOX.COLLAPSE': 'Collapse',
  'BOX.EXPAND': 'Expand',
  'NEW_WINDOW.BLOCKED': 'Your browser has blocked the window',
  'NEW_WINDOW.BLOCKED_HINT': 'Allow popups for this page, then try again.',
  'POPUP.SUPPORT': 'Need help? Write to',
  'POPUP.USER_GUIDE': 'Read the user guide',
  'POPUP.SORTING': 'Sort by',
};

export const translate = withTexts(layerTexts);
