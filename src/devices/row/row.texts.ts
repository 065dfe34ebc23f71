/*
 * Holds the English texts of the device rows and a translate function bound to them.
 */
import { withTexts } from '@/platform/texts';

type RowTexts = typeof rowTexts;
/**
 * Merges the keys into the platform's Texts, so that the compiler knows them there too.
 */
declare module '@/platform/texts' {
  interface Texts extends RowTexts {}
}

/**
 * A text that depends on a number is a function: 1 gives "change", 0 and 2 give "changes".
 */
export const rowTexts = {
  'DEVICE.ROW.MAY_BE_SILENT': 'It may be silent for a while and counts as online until then.',
  'DEVICE.ROW.FAVOURITE': 'Favorite',
  'DEVICE.ROW.DELAY': '{{median}} ms',
  'DEVICE.ROW.CHANGES': ({ count }: { count?: unknown }) => (count === 1 ? 'change' : 'changes'),
  'MANAGE.BLACKLISTED_DEVICE_POPUP.TITLE': 'This device is ignored',
  'MANAGE.BLACKLISTED_DEVICE_POPUP.SUBTITLE':
    'Somebody has put it on the list of ignored devices of its site. Take it off that list to see its details.',
};

export const translate = withTexts(rowTexts);
