/*
 * Holds the wording of the device search and derives the type of its keys from the same object, so
 * an entry added there is typed at once. The translate function made from it is what components
 * import.
 */
import { withTexts } from '@/platform/texts';

type SearchTexts = typeof searchTexts;
/**
 * Declaration merging adds these keys to the shared Texts interface.
 */
declare module '@/platform/texts' {
  interface Texts extends SearchTexts {}
}

/**
 * Words in double braces, such as count, are placeholders to be filled in by name.
 */
export const searchTexts = {
  SEARCH_FOR_DEVICES: 'Search by name, address, maker',
  'MANAGE.HAS_MORE': 'Only the first {{count}} are shown.',
  'MANAGE.ADVANCED_SEARCH.OPEN': 'Search by fields',
  'MANAGE.ADVANCED_SEARCH.FIELD': 'Field',
  'MANAGE.ADVANCED_SEARCH.ADD': 'Add a field',
  'MANAGE.ADVANCED_SEARCH.REMOVE': 'Remove {{field}}',
  'MANAGE.ADVANCED_SEARCH.REMOVE_ALL': 'Clear',
  'MANAGE.ADVANCED_SEARCH.APPLY': 'Search',
  'MANAGE.ADVANCED_SEARCH.APPLIED': 'Fields searched for',
  'MANAGE.ADVANCED_SEARCH.SELECT_DEVICE_TYPE': 'Choose a type',
  'MANAGE.ADVANCED_SEARCH.FILTER_TYPES': 'Filter the types',
  'MANAGE.ADVANCED_SEARCH.MAC': 'MAC address',
  'MANAGE.ADVANCED_SEARCH.ORGANIZATION': 'Organization',
  'MANAGE.ADVANCED_SEARCH.KEEPER': 'Keeper',
  'MANAGE.ADVANCED_SEARCH.EMAIL': 'E-mail of the customer',
  'MANAGE.ADVANCED_SEARCH.CUSTOMER': 'Customer tag',
  'MANAGE.ADVANCED_SEARCH.CONTRACT': 'Contract',
  'MANAGE.ADVANCED_SEARCH.IMPORTANCE': 'Importance',
  'MANAGE.ADVANCED_SEARCH.IMPORTANT': 'Important',
  'MANAGE.ADVANCED_SEARCH.NOT_IMPORTANT': 'Not important',
};

export const translate = withTexts(searchTexts);
