type LayerTexts = typeof layerTexts;
declare module '@/platform/texts' {
  interface Texts extends LayerTexts {}
}

export const layerTexts = {
  CLOSE: 'Close',
  SUPPORT_MAIL: 'support@tarvex.example',
  'BOX.COLLAPSE': 'Collapse',
  'BOX.EXPAND': 'Expand',
  'POPUP.SUPPORT': 'Need help? Write to',
  'POPUP.USER_GUIDE': 'Read the user guide',
  'POPUP.SORTING': 'Sort by',
};
