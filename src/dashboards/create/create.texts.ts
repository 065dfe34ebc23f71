/*
 * Holds the English texts for creating a table and makes their keys known to the type of all
 * texts, so that `translate` can be used with them.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

type CreateTexts = typeof createTexts;
declare module '@/platform/texts' {
  interface Texts extends CreateTexts {}
}

/**
 * Some keys are put together in the code, so a search for the whole key doesn't find their use:
 * `NO_${entity}S` with `DEVICE` gives `NO_DEVICES`, and the heading of the rows step takes `AGENT`
 * or `DEVICE` as its key. A new entity needs its texts here.
 */
export const createTexts = {
  'MONITORING_DASHBOARDS.CREATION.COLUMNS': 'Columns',
  'MONITORING_DASHBOARDS.CREATION.AGENT': 'Sites',
  'MONITORING_DASHBOARDS.CREATION.DEVICE': 'Devices',
  'MONITORING_DASHBOARDS.CREATION.NAME': 'Name',
  'MONITORING_DASHBOARDS.CREATION.COUNT': counted('column', 'columns'),
  'MONITORING_DASHBOARDS.CREATION.BACK': 'Back',
  'MONITORING_DASHBOARDS.CREATION.CANCEL': 'Cancel',
  'MONITORING_DASHBOARDS.CREATION.NEXT': 'Next',
  'MONITORING_DASHBOARDS.CREATION.CREATE': 'Create table',
  'MONITORING_DASHBOARDS.CREATION.CREATING': 'Creating the table…',
  'MONITORING_DASHBOARDS.CREATION.NOT_CREATED': 'The table was not created',
  'MONITORING_DASHBOARDS.CREATION.NO_COLUMNS': '“{{name}}” has no columns yet',
  'MONITORING_DASHBOARDS.CREATION.NO_AGENTS': '“{{name}}” has no sites yet',
  'MONITORING_DASHBOARDS.CREATION.NO_DEVICES': '“{{name}}” has no devices yet',
  'MONITORING_DASHBOARDS.WIDGETS.SELECT_DEVICES_CREATION': 'Choose devices',
  'MONITORING_DASHBOARDS.WIDGETS.SELECT_AGENTS_CREATION': 'Choose sites',
  'MONITORING_DASHBOARDS.DASHBOARDS.EDIT_NAME': 'Name of the table',
};

export const translate = withTexts(createTexts);
