import { counted } from '@/platform/counted';
import { settings } from '@/platform/settings';
import { type Dictionary, withTexts } from '@/platform/texts';

type KitTexts = typeof kitTexts;
declare module '@/platform/texts' {
  interface Texts extends KitTexts {}
}

export const kitTexts = {
  OK: 'OK',
  CANCEL: 'Cancel',
  'KIT.ADD': 'Add',
  'KIT.BACK': 'Back',
  'KIT.CANT_BE_SHOWN': "This can't be shown now",
  'KIT.CLEAR': 'Clear',
  'KIT.CLEAR_SEARCH': 'Clear the search',
  'KIT.FOUND': counted('match', 'matches', 'No matches'),
  'KIT.GOES_ON': 'It was sent already',
  'KIT.GOES_ON_HINT': 'It can no longer be stopped. You will be told if it fails.',
  'KIT.GUIDE': 'Guide',
  'KIT.LEAVE_CODE': 'Press Escape, then Tab, to leave the code',
  'KIT.HOLD_TO_SHOW': 'Hold to show the password',
  'KIT.NOTHING_FOUND': 'Nothing matches',
  'KIT.NOT_LOADED': 'This part could not be loaded',
  'KIT.NOT_LOADED_HINT': 'Load the page again. What is not saved yet is lost.',
  'KIT.NO_PAGE': "The page can't be loaded now",
  'KIT.OFFLINE': 'Offline',
  'KIT.ONLINE': 'Online',
  'KIT.WAS_ONLINE': 'Was online',
  'KIT.SILENT': 'Silent',
  'KIT.SELECT_ALL': 'Select All',
  'KIT.DESELECT_ALL': 'Deselect All',
  'KIT.REQUIRED': 'Required Field',
  'STEPPER.CONFIRM': 'Confirm',
  'STEPPER.NEXT': 'Next value',
  'STEPPER.PREVIOUS': 'Previous value',
  'KIT.SAVE': 'Save',
  'KIT.SAVE_CHANGES': 'Save changes',
  'KIT.DISCARD': 'Discard',
  'KIT.FIELDS_CHANGED': ({ count }) =>
    count === 1 ? '1 field changed' : `${count} fields changed`,
  'KIT.AND_MORE': '{{names}} and {{count}} more',
  'KIT.DELETED_MEANWHILE': 'It has been deleted in the meantime.',
  'KIT.CHANGED_MEANWHILE': 'This has changed in the meantime. Check whether you still want this.',
  'KIT.MAY_BE_DONE':
    'No answer came in time. It may have been done all the same: look before you try again.',
  'KIT.STORED_NOW': ({ text }) => `Stored now: ${text || 'nothing'}`,
  FORBIDDEN: 'Forbidden',
  ERROR: 'Something is not right',
  SOMETHING_WENT_WRONG: 'Something went wrong. Try again in a moment.',
  INVALID_API_AUTHENTICATION:
    'The other service refuses these credentials. Check them, and what they may do there.',
  INVALID_CONFIGURATION: 'The other service does not take these settings. Check what is chosen.',
  'ERROR_CODES.NO_ANSWER': 'The service does not answer. Check your connection and try again.',
  'ERROR_CODES.DEVICE_OFFLINE': 'The device is offline.',
  'ERROR_CODES.INVALID_HOST': 'There is no such host. Check the address.',
  'ERROR_CODES.NETWORK_OVERLAP': 'The site watches this address already.',
  YES_REMOVE: 'Yes, delete',
  SAVING: 'Saving',
  OPERATION_DONE: 'Done',
  YES_ENABLED: 'Yes, turn on',
  YES_DISABLED: 'Yes, turn off',
  OK_BTN: 'OK',
  SHOW_LESS: 'Show less',
  SHOW_MORE: 'Show more',
  TRY_AGAIN: 'Try again',
  RETRY_NOW: 'Retry now',
  NEXT: 'Next',
  BACK: 'Back',
  USER_GUIDE: 'user guide',

  APPLY: 'Apply',
  LOCATION: 'Location',
  IP_ADDRESS: 'IP address',
  SERIAL_NUMBER: 'Serial number',
  LEARN_MORE_ON: 'Learn more in the',
  YES: 'Yes',
  OK_GOT_IT: 'OK, got it',
  DONE: 'Done',
  CLOSE: 'Close',
  SUPPORT_MAIL: () => settings.SUPPORT_MAIL,
  'SCREEN.BROKEN': 'This screen could not be shown',
  'SCREEN.BROKEN_HINT':
    'Check your connection and load the page again. Your work on the service is safe.',
  'SCREEN.REPLACED': 'There is a new version',
  'SCREEN.REPLACED_HINT': 'Load the page again to go on with it. Your work on the service is safe.',
  'SCREEN.RELOAD': 'Load again',
  'SHELL.MENU': 'Menu',
  NAME: 'Name',
  SORT_BY: 'Sort by',
} satisfies Dictionary;

export const translate = withTexts(kitTexts);
