/**
 * Holds wording that widgets share and merges its keys into the Texts interface of the platform.
 * The type is taken from the object, so a new entry below is a known key at once.
 */
type WidgetTexts = typeof widgetTexts;
declare module '@/platform/texts' {
  interface Texts extends WidgetTexts {}
}

/**
 * The caller fills names in double braces, such as the count in "and 3 more".
 */
export const widgetTexts = {
  DISABLED_BUTTON_TITLE: 'Not possible now',
  DISABLED_BUTTON_DESCRIPTION: 'This can not be done at the moment.',
  USER_GUIDE_URL: 'https://guide.tarvex.example/',
  'CYCLE_BUTTON.CYCLE': 'Power-cycle',
  'CYCLE_BUTTON.LOCKED': 'Power-cycle: the device asks for credentials first',
  'SEARCH_BAR.SEARCH': 'Search',
  'SEARCH_BAR.CLOSE': 'Close the search',
  'TOOLTIP.INFO': 'Info',
  'TOOLTIP.LEARN_MORE': 'Learn more',
  'TEAM_ALERT.APPLY': 'Add',
  'TEAM_ALERT.REMOVE': 'Remove',
  'TEAM_ALERT.EDIT': 'Edit {{title}}',
  'TEAM_ALERT.MORE': 'and {{count}} more',
  'TEAM_ALERT.ON': 'On',
  'TEAM_ALERT.OFF': 'Off',
  'TEAM_ALERT.NOT_SWITCHED': 'The alert was not switched',
  'TEAM_ALERT.NOT_CHANGED': 'Nothing was changed',
};
