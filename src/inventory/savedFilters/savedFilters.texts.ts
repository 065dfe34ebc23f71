/*
 * Holds the texts about saved filters, and the function through which the components here read
 * them. The type of the object is added to the texts that the whole program knows, so a key is
 * written down once, here.
 */
import { counted } from '@/platform/counted';
import { guidePage } from '@/platform/guidePage';
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object below, so that adding or renaming a key there changes the type with it. A
 * type may refer to a constant that is declared later.
 */
type SavedFiltersTexts = typeof savedFiltersTexts;
/**
 * Merges these keys into the shared interface. It has no members of its own; everything comes from
 * the type that it extends.
 */
declare module '@/platform/texts' {
  interface Texts extends SavedFiltersTexts {}
}

/**
 * Names in double braces are filled in by the caller, and must be the same as in its call. Two
 * tables and one alert are first counted in `TABLES` and `ALERTS`, then joined by `AND`, and the
 * result goes into `IN_USE` as `places`. Some keys are put together in code, such as
 * `CUSTOM_FILTERS.ENTITIES.` with the entity after it: a search for the whole key doesn't find
 * that use, and the texts for `AGENT` and `DEVICE` must both stay. The names of entities are small
 * plurals because they stand within other sentences.
 */
export const savedFiltersTexts = {
  'CUSTOM_FILTERS.CONFIGURATOR.MODAL_TITLE': 'Saved filter',
  'CUSTOM_FILTERS.CONFIGURATOR.SETUP_SECTION.INPUT_NAME_LABEL': 'Name',
  'CUSTOM_FILTERS.CONFIGURATOR.MATCH_ALL.AGENT': 'Sites that match all of this',
  'CUSTOM_FILTERS.CONFIGURATOR.MATCH_ALL.DEVICE': 'Devices that match all of this',
  'CUSTOM_FILTERS.CONFIGURATOR.FILTER_FIELDS_SECTION.NO_FILTER_TITLE': 'Nothing is chosen yet',
  'CUSTOM_FILTERS.CONFIGURATOR.FILTER_FIELDS_SECTION.SECTION_SUBTITLE':
    'Add the first field to say which ones you want.',
  'CUSTOM_FILTERS.CONFIGURATOR.SETUP_SECTION.ADD_FILTER_LABEL': 'Add a field',
  'CUSTOM_FILTERS.CONFIGURATOR.FILTER_DETAIL.ADD_FIELD_LABEL': 'Add to the filter',
  'CUSTOM_FILTERS.CONFIGURATOR.FILTER_DETAIL.CHANGE': 'Change',
  'CUSTOM_FILTERS.CONFIGURATOR.WORDS': 'Searched for',
  'CUSTOM_FILTERS.CONFIGURATOR.NOTHING_LEFT': 'What was chosen is no longer there',
  'CUSTOM_FILTERS.CONFIGURATOR.NAMELESS': 'No longer there',
  'CUSTOM_FILTERS.ASKS_FOR_LOST': 'The saved filter “{{name}}” still asks for it.',
  'CUSTOM_FILTERS.CONFIGURATOR.EDIT_FIELD': 'Change {{field}}',
  'CUSTOM_FILTERS.CONFIGURATOR.REMOVE_FIELD': 'Remove {{field}}',
  'CUSTOM_FILTERS.CONFIGURATOR.REMOVE_VALUE': 'Remove {{value}} from {{field}}',
  'CUSTOM_FILTERS.CONFIGURATOR.NOT_SAVED': 'The filter was not saved',
  'CUSTOM_FILTERS.USAGE.IN_USE': 'In use in {{places}}. A change here counts there, too.',
  'CUSTOM_FILTERS.USAGE.TABLES': counted('table', 'tables'),
  'CUSTOM_FILTERS.USAGE.ALERTS': counted('alert', 'alerts'),
  'CUSTOM_FILTERS.USAGE.AND': '{{tables}} and {{alerts}}',
  'CUSTOM_FILTERS.USAGE.SHOW': 'Show where',
  'CUSTOM_FILTERS.USAGE.UNKNOWN': 'Where it is in use could not be read',
  'CUSTOM_FILTERS.USAGE.TITLE': 'Where “{{name}}” is in use',
  'CUSTOM_FILTERS.SAVE_BUTTON.LABEL': 'Save as filter',
  'CUSTOM_FILTERS.SAVE_BUTTON.POPUP.TITLE': 'Save as filter',
  'CUSTOM_FILTERS.SAVE_BUTTON.POPUP.SUB_TITLE':
    'Keeps what the table of {{entity}} is filtered by now, without its order.',
  'CUSTOM_FILTERS.SAVE_BUTTON.POPUP.FIELD_LABEL': 'Name',
  'CUSTOM_FILTERS.ENTITIES.AGENT': 'sites',
  'CUSTOM_FILTERS.ENTITIES.DEVICE': 'devices',
  'CUSTOM_FILTERS.DROP_DOWN_MENU.SUB_TITLE': 'Choose which {{entity}} the table shows.',
  'CUSTOM_FILTERS.NO_CUSTOM_FILTERS_PLACEHOLDER.TITLE': 'No saved filters yet',
  'CUSTOM_FILTERS.NO_CUSTOM_FILTERS_PLACEHOLDER.SUB_TITLE':
    'Filter the table by its columns, then choose “Save as filter” above it.',
  'CUSTOM_FILTERS.NO_CUSTOM_FILTERS_PLACEHOLDER.USER_GUIDE': guidePage('custom-filters/'),
  'CUSTOM_FILTERS.CARD.EDIT': 'Edit {{name}}',
  'CUSTOM_FILTERS.CARD.PREVIEW.OPEN': 'What {{name}} matches',
  'CUSTOM_FILTERS.CARD.PREVIEW.MATCH.AGENT': counted('site matches.', 'sites match.'),
  'CUSTOM_FILTERS.CARD.PREVIEW.MATCH.DEVICE': counted('device matches.', 'devices match.'),
  'CUSTOM_FILTERS.CARD.PREVIEW.NONE.AGENT': 'No site matches it now',
  'CUSTOM_FILTERS.CARD.PREVIEW.NONE.DEVICE': 'No device matches it now',
  'CUSTOM_FILTERS.CARD.PREVIEW.FIRST': 'These are the first {{count}}.',
  'CUSTOM_FILTERS.CARD.PREVIEW.DEVICE.NOTE_ONLY_COMPATIBLE_DEVICES':
    'A table shows only those that have its values.',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.CUSTOM_FILTER_SELECTION.ADD_NEW_CUSTOM_FILTER_PLACEHOLDER.LINK':
    'Create a filter',
  'CUSTOM_FILTERS.DELETE': 'Delete',
  'CUSTOM_FILTERS.DELETE_TITLE': 'Delete “{{name}}”?',
  'CUSTOM_FILTERS.NOT_DELETED': 'The filter was not deleted',
  'CUSTOM_FILTERS.STILL_USED': 'Tables or alerts still use it',
  'CUSTOM_FILTERS.SAVE': 'Save',
};

/**
 * Built from the same object as the type above, so the keys that are known and the texts behind
 * them can't drift apart.
 */
export const translate = withTexts(savedFiltersTexts);
