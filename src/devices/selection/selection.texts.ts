/*
 * Holds the wording for selected devices, with the type of its keys derived from the object
 * itself.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

type SelectionTexts = typeof selectionTexts;
declare module '@/platform/texts' {
  interface Texts extends SelectionTexts {}
}

/**
 * Counted texts give the wording for one first, then the one for several.
 */
export const selectionTexts = {
  'DEVICE.SELECTION.HIDDEN': counted('is not in the list now.', 'are not in the list now.'),
  'DEVICE.SELECTION.DESELECT_HIDDEN': 'Deselect',
  'DEVICE.SELECTION.LEFT_OUT': counted(
    'device that is not monitored stays out.',
    'devices that are not monitored stay out.',
  ),
  'MERGE_DEVICES.GROUPING': 'Merging the devices',
};

export const translate = withTexts(selectionTexts);
