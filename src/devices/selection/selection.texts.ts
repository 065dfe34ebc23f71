type SelectionTexts = typeof selectionTexts;
declare module '@/platform/texts' {
  interface Texts extends SelectionTexts {}
}

export const selectionTexts = {
  DONE: 'Done',
  'DEVICE.SELECTION.CHOOSE_ACTION': 'Show details',
  'DEVICE.SELECTION.END': 'Clear the selection',
  'MERGE_DEVICES.GROUPING': 'Merging the devices',
};
