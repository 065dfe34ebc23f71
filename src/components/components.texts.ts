/*
 * Holds the texts of the components by key and makes a `translate` function from them. The type of
 * the object is merged into the `Texts` interface, so a new key is known there without a second
 * list. Values are strings, some with places in double braces to fill in, or, for the guide's
 * address, a function of the parameters.
 */
import { guidePage } from '@/platform/guidePage';
import { type TextParameters, withTexts } from '@/platform/texts';

/**
 * `typeof` in a type reads no value, so it may stand above the constant.
 */
type ComponentTexts = typeof componentTexts;
declare module '@/platform/texts' {
  interface Texts extends ComponentTexts {}
}

export const componentTexts = {
  BREADCRUMBS: 'Path to {{current}}',
  CANT_CONNECT_SERVER: 'The service does not answer',
  PLEASE_TRY_AGAIN: 'New figures follow as soon as it answers again.',
  'FORBIDDEN.TITLE': 'You may not see this',
  'FORBIDDEN.HINT': 'The owner of the account decides who does. Ask them for access.',
  'NO_RESULT_PLACEHOLDER.FIRST_LINE': 'Nothing matches',
  'NO_RESULT_PLACEHOLDER.SECOND_LINE': 'Check the spelling, or search for fewer letters.',
  NO_FETCHED_DATA: 'No values in this period',
  PROBLEMS_PERFORMING_THE_REQUEST: 'This could not be loaded',
  SEARCH_DOTS: 'Search...',
  'WIDGET_CARDS.SEARCH_PLACEHOLDER': 'Search by name, value or protocol',
  'MONITORING_DASHBOARDS.WIDGETS.WIDGET_CARDS.FETCHING_WIDGETS': 'Looking for widgets',
  'DEMO_MODE.TITLE': 'Demo Mode',
  DISABLED_BUTTON_TITLE: 'Not possible now',
  DISABLED_BUTTON_DESCRIPTION: "This can't be done at the moment.",
  // An id of "devices" gives `guidePage` "devices/"; a missing or empty id adds no lone slash.
  // `guidePage` returns a function, which is called here, each time this text is asked for and not
  // once at loading.
  USER_GUIDE_URL: ({ user_guide_id }: TextParameters) =>
    guidePage(user_guide_id ? `${user_guide_id}/` : '')(),
  'CYCLE_BUTTON.CYCLE': 'Power-cycle',
  'CYCLE_BUTTON.LOCKED': 'Power-cycle: unlock the device first',
  'SEARCH_BAR.SEARCH': 'Search',
  'SEARCH_BAR.SEARCH_FOR': 'Search {{targetName}}',
  'SEARCH_BAR.CLOSE': 'Close the search',
  'TOOLTIP.INFO': 'Info',
  'TOOLTIP.LEARN_MORE': 'Learn more',
  'UNSAVED.TITLE': 'Leave without saving?',
  'UNSAVED.HINT': 'What you have changed here is lost.',
  'UNSAVED.LEAVE': 'Leave',
  'UNSAVED.SIGN_OUT_TITLE': 'Sign out without saving?',
  'UNSAVED.SIGN_OUT_HINT':
    'What you have typed and not saved is lost, also what waits on other screens.',
  'UNSAVED.UNDER_WAY_TITLE': 'Sign out before all is done?',
  'UNSAVED.LEAVE_UNDER_WAY_TITLE': 'Leave before all is done?',
  'UNSAVED.UNDER_WAY_HINT': 'Many things are being changed right now. The rest will not be done.',
  'UNSAVED.SIGN_OUT': 'Sign out',
};

/**
 * Has to stay below the object: a constant can't be read before its own line has run.
 */
export const translate = withTexts(componentTexts);
