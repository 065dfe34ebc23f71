/*
 * Holds the English texts about merging, adds their keys to the platform's text type and makes the
 * translate function that the components here use.
 */
import { guidePage } from '@/platform/guidePage';
import { withTexts } from '@/platform/texts';

type MergedTexts = typeof mergedTexts;
declare module '@/platform/texts' {
  // Merging into Texts makes the keys known to the type checker wherever that type is used; a text
  // added to the table below follows by itself.
  interface Texts extends MergedTexts {}
}

/**
 * Keys are also used as plain strings elsewhere, as the refusal of canMerge, the label of the
 * split action and the failure messages of useWrite, so a renamed key must change there too.
 */
export const mergedTexts = {
  HELP_GUIDE: 'user guide',
  'MERGE_DEVICES.BANNER': 'Merged from several interfaces',
  'MERGE_DEVICES.TITLE': 'Merge',
  'MERGE_DEVICES.INFO': 'What merging does',
  'MERGE_DEVICES.INFO_POPUP.BODY':
    'A machine with several network interfaces shows up as several devices. Merged, they are one device.',
  'MERGE_DEVICES.YOU_CANNOT_PERFORM':
    'Select two or more devices of one site. Merged devices and those with an external address stay as they are.',
  'MERGE_DEVICES.CREATION_MODAL.TITLE': 'Which interface stands for the device?',
  'MERGE_DEVICES.CREATION_MODAL.SUBTITLE': 'The merged device takes its name and address.',
  'MERGE_DEVICES.CREATION_MODAL.MERGE': 'Merge',
  'MERGE_DEVICES.FAILED': 'The devices were not merged',
  'MERGE_DEVICES.GROUPED': 'Merged interfaces',
  'MERGE_DEVICES.GUIDE_LINK': guidePage('merge-devices/'),
  'MERGE_DEVICES.PREFERRED': 'Preferred',
  'MERGE_DEVICES.UN_GROUP.TITLE': 'Split this device',
  'MERGE_DEVICES.UN_GROUP.MESSAGE_1': 'Each of its interfaces becomes a device of its own again.',
  'MERGE_DEVICES.UN_GROUP.MESSAGE_2': 'What was entered about the merged device is lost.',
  'MERGE_DEVICES.UN_GROUP.YES_UNGROUP': 'Yes, split it',
  'MERGE_DEVICES.UN_GROUP.FAILED': 'The device was not split',
  'MERGE_DEVICES.UN_GROUPING': 'Splitting the device...',
};

/**
 * Also called with keys that the table above lacks, such as CANCEL in the merge dialog.
 */
export const translate = withTexts(mergedTexts);
