/*
 * Holds the English texts of the column for several sites and adds their keys to those that the
 * compiler knows. Some entries are functions, because their wording depends on a number or on the
 * name of a field.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

type SiteBulkTexts = typeof siteBulkTexts;
declare module '@/platform/texts' {
  interface Texts extends SiteBulkTexts {}
}

/**
 * Captions are put in lower case inside a sentence: "Last name" becomes "Change the last name".
 * Their parameters are unknown to the compiler, hence the String call.
 */
export const siteBulkTexts = {
  'AGENT_SIDE_COLUMN.SELECTED': counted('site selected', 'sites selected'),
  'AGENT_SIDE_COLUMN.CUSTOMER': 'Customer',
  'AGENT_SIDE_COLUMN.SETTINGS': 'Settings',
  'AGENT_SIDE_COLUMN.NOT_CHANGED': 'The sites were not changed',
  'AGENT_SIDE_COLUMN.KEEPER': 'Keeper',
  'AGENT_SIDE_COLUMN.CUSTOMER_EMAIL': 'E-mail',
  'AGENT_SIDE_COLUMN.CUSTOMER_ID': 'Customer tag',
  'AGENT_SIDE_COLUMN.CONTRACT_ID': 'Contract',
  'AGENT_SIDE_COLUMN.NAME': 'First name',
  'AGENT_SIDE_COLUMN.LAST_NAME': 'Last name',
  'AGENT_SIDE_COLUMN.PHONE': 'Phone',
  'AGENT_SIDE_COLUMN.MOBILE_PHONE': 'Mobile phone',
  'AGENT_SIDE_COLUMN.TIMEZONE': 'Time zone',
  'AGENT_SIDE_COLUMN.EMPTY': ({ what, count }: { what?: unknown; count?: unknown }) =>
    `Delete the ${String(what).toLowerCase()} of ${counted('site', 'sites')({ count })}`,
  'MANAGE.EDIT_SITE_FIELD': ({ fieldName }: { fieldName?: unknown }) =>
    `Change the ${String(fieldName).toLowerCase()}`,
};

export const translate = withTexts(siteBulkTexts);
