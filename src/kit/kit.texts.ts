type KitTexts = typeof kitTexts;
declare module '@/platform/texts' {
  interface Texts extends KitTexts {}
}

export const kitTexts = {
  OK: 'OK',
  CANCEL: 'Cancel',
  'KIT.ADD': 'Add',
  'KIT.CLEAR': 'Clear',
  'KIT.CLEAR_SEARCH': 'Clear the search',
  'KIT.HOLD_TO_SHOW': 'Hold to show the password',
  'KIT.NOTHING_FOUND': 'Nothing matches',
  'KIT.NOT_LOADED': 'This part could not be loaded',
  'KIT.NOT_LOADED_HINT': 'Load the page again. What is not saved yet is lost.',
  'KIT.LOAD_AGAIN': 'Load again',
  'KIT.NO_PAGE': "The page can't be loaded now",
  'KIT.OFFLINE': 'Offline',
  'KIT.ONLINE': 'Online',
  'KIT.SELECT_ALL': 'Select All',
  'KIT.DESELECT_ALL': 'Deselect All',
  'KIT.REQUIRED': 'Required Field',
  'PAGES.NEXT': 'Next page',
  'PAGES.NEXT_SHORT': 'Next',
  'PAGES.PAGE': 'Page {{page}}',
  'PAGES.PREV_SHORT': 'Prev',
  'PAGES.PREVIOUS': 'Previous page',
  'PAGES.TITLE': 'Pages',
  'STEPPER.CONFIRM': 'Confirm',
  'STEPPER.NEXT': 'Next value',
  'STEPPER.PREVIOUS': 'Previous value',
  'UPLOAD.DROP_HERE': 'Drop your file here',
  'UPLOAD.TITLE': 'Drop your files here or click the + button',
  'KIT.SAVE': 'Save',
  FORBIDDEN: 'Forbidden',
  ERROR: 'Something is not right',
  SOMETHING_WENT_WRONG: 'Something went wrong. Try again in a moment.',
  'ERROR_CODES.NO_ANSWER': 'The service does not answer. Check your connection and try again.',
};
