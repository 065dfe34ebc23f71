/*
 * Holds the English wording for the form controls, from country and address choosers to passwords
 * and times, and builds `translate` from it. The type of the object is merged into the platform's
 * `Texts`, so a key added or removed here changes the known keys as well.
 */
import { withTexts } from '@/platform/texts';

type FormTexts = typeof formTexts;
declare module '@/platform/texts' {
  interface Texts extends FormTexts {}
}

/**
 * Placeholders in double braces belong to the contract with callers: `country` stands in two texts
 * and `productName` in one. With Italy as the country, the question reads "Are you from Italy ?".
 */
export const formTexts = {
  'CELL.EU': 'Europe',
  'CELL.US': 'North America',
  'CELL.ROTW': 'Rest of the World',
  'COUNTRY.ARE_YOU_FROM': 'Are you from {{country}} ?',
  'COUNTRY.CHOOSE': 'Please Select Your Country',
  'COUNTRY.NO': 'No',
  'COUNTRY.NOT_LOADED': 'The countries could not be loaded',
  'COUNTRY.SEARCH': 'Search countries',
  'COUNTRY.TITLE': 'Select your Country',
  'COUNTRY.YES': "Yes, I'm from {{country}}",
  'FIELD.INVALID': 'Check what you have entered',
  'FIELD.STRENGTH.WEAK': 'Weak',
  'FIELD.STRENGTH.FAIR': 'Fair',
  'FIELD.STRENGTH.STRONG': 'Strong',
  'PASSWORD_CHECKER.PASSWORD': 'Password',
  'PASSWORD_CHECKER.REPEAT': 'Repeat the password',
  'PASSWORD_CHECKER.DIFFERENT': 'The two passwords differ',
  'PASSWORD_CHECKER.NO_PRODUCT_IN_PASSWORD': 'Without the name {{productName}}',
  'PASSWORD_CHECKER.MIN_8_CHARS': 'At least 8 characters',
  'PASSWORD_CHECKER.PASSWORD_NO_EMAIL': 'Without your e-mail address',
  'PASSWORD_CHECKER.MAX_64_CHARS': 'At most 64 characters',
  'PASSWORD_CHECKER.NO_COMMON_PASSWORD': 'Not known from a data leak',
  'PLACES.BY_HAND': 'Enter the address by hand',
  'PLACES.CITY': 'City',
  'PLACES.COUNTRY': 'Country',
  'PLACES.SEARCH': 'Street, city or place',
  'PLACES.STATE': 'State or region',
  'PLACES.STREET': 'Street and number',
  'PLACES.TAKE': 'Use this address',
  'PLACES.ZIP': 'ZIP or postal code',
  'TEXT.SHOW_ALL': 'Show all',
  'TIME.DATE': 'Date',
  'TIME.HALF_OF_DAY': 'AM or PM',
  'TIME.HOURS': 'Hours',
  'TIME.MINUTES': 'Minutes',
  'TIME.SET': 'Set',
  'US_STATE.CHOOSE': 'Please Select your State',
  'US_STATE.TITLE': 'Select your State',
  INVALID_EMAIL: 'Enter a complete address, like name@company.com',
  'CUSTOMER_MANAGEMENT.TIMEZONE.POPUP.TITLE': 'Select the time zone',
  'ZONE.SEARCH': 'Search time zones',
  'ZONE.HINT': 'Type a large city or a region, like Tokyo or America',
  'ZONE.TITLE': 'Time zone',
};

/**
 * Has to stand below `formTexts`, since a `const` cannot be read before it is initialized.
 */
export const translate = withTexts(formTexts);
