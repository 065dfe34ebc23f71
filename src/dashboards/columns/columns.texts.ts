/*
 * Holds the English wording for choosing columns, and the translate function bound to it. Texts
 * with an amount are functions of count and leave singular and plural to counted. Some keys are
 * put together where they are used, from the entity or the key of a column group, so searching for
 * a whole key does not find every use.
 */
import { counted } from '@/platform/counted';
import { guidePage } from '@/platform/guidePage';
import { withTexts } from '@/platform/texts';

type ColumnsTexts = typeof columnsTexts;
declare module '@/platform/texts' {
  // Adds these keys to the shared interface; this concerns types only and does nothing at run
  // time.
  interface Texts extends ColumnsTexts {}
}

export const columnsTexts = {
  'MODALS.MANAGE_COLUMNS.ABOUT.AGENT': 'About the site',
  'MODALS.MANAGE_COLUMNS.ABOUT.DEVICE': 'About the device',
  'MODALS.MANAGE_COLUMNS.NOTHING_CHOSEN': 'Nothing',
  'MODALS.MANAGE_COLUMNS.FIND': 'Find a column',
  'MODALS.MANAGE_COLUMNS.STATIC_COLUMNS.GENERAL_INFO': 'General',
  'MODALS.MANAGE_COLUMNS.STATIC_COLUMNS.NETWORK_PERFORMANCE': 'Network performance',
  'MODALS.MANAGE_COLUMNS.STATIC_COLUMNS.OS_INFO': 'Operating system',
  'MODALS.MANAGE_COLUMNS.OS_INFO_GUIDE': 'Which computers report their system',
  'MODALS.MANAGE_COLUMNS.OS_INFO_GUIDE_LINK': guidePage('devices/operating-system/'),
  'MODALS.MANAGE_COLUMNS.VALUES': 'Values',
  'MODALS.MANAGE_COLUMNS.SEARCH': ({ count }: { count?: unknown }) =>
    `Search ${counted('value', 'values')({ count })}`,
  'MODALS.MANAGE_COLUMNS.ALWAYS_SHOWN': 'Always shown',
  'MODALS.MANAGE_COLUMNS.METRICS_CONSUMPTION.SUBTITLE': ({ count }: { count?: unknown }) =>
    `Takes ${counted('sensor', 'sensors')({ count })} of the site for each device`,
  'MODALS.MANAGE_COLUMNS.CANCEL': 'Cancel',
  'MONITORING_DASHBOARDS.DASHBOARDS.MANAGE_COLUMNS': 'Choose columns',
  'MONITORING_DASHBOARDS.WIDGETS.APPLY_N_COLUMNS': ({ count }: { count?: unknown }) =>
    `Show ${counted('column', 'columns')({ count })}`,
};

export const translate = withTexts(columnsTexts);
