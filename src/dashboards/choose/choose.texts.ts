/*
 * Holds the English wording for choosing the rows of a table, and the translate function bound to
 * it. A text is either a plain string or a function that puts values such as a count into the
 * sentence. The keys are also merged into the shared Texts interface, so its type grows with the
 * object here.
 */
import { counted } from '@/platform/counted';
import { figure } from '@/platform/figures';
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object itself, so a new text needs no second entry in a list of types.
 */
type ChooseTexts = typeof chooseTexts;
declare module '@/platform/texts' {
  interface Texts extends ChooseTexts {}
}

/**
 * Here selected only decides between the two wordings, while the number shown is count: a count of
 * 3 with selected set reads "3 selected", and with selected at 0 or missing it reads "Select all".
 */
const selectedAll = ({ count, selected }: { count?: unknown; selected?: unknown }) =>
  selected ? `${figure(count)} selected` : 'Select all';
/**
 * Binds the singular and plural once and returns the text function. Its callers pass the amount as
 * number, but counted wants it as count, hence the renaming.
 */
const search = (...words: [one: string, many: string]) => {
  const number = counted(...words);
  return ({ number: count }: { number?: unknown }) => `Search ${number({ count })}`;
};

export const chooseTexts = {
  'MONITORING_DASHBOARDS.DASHBOARDS.MANAGE_AGENTS': 'Choose sites',
  'MONITORING_DASHBOARDS.DASHBOARDS.MANAGE_DEVICES': 'Choose devices',
  'MONITORING_DASHBOARDS.MANAGE_AGENTS.DESCRIPTION': 'Choose sites with monitoring dashboards',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.DESCRIPTION': 'Choose the devices that the table shows',
  'MONITORING_DASHBOARDS.MANAGE_AGENTS.MANUALLY_SELECTION.TITLE': 'Pick sites',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.MANUALLY_SELECTION.TITLE': 'Pick devices',
  'MONITORING_DASHBOARDS.MANAGE_AGENTS.MANUALLY_SELECTION.DESCRIPTION': 'The table keeps these',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.MANUALLY_SELECTION.DESCRIPTION': 'The table keeps these',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.CUSTOM_FILTER_SELECTION.TITLE': 'Saved filter',
  'MONITORING_DASHBOARDS.MANAGE_AGENTS.CUSTOM_FILTER_SELECTION.DESCRIPTION': 'New sites join in',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.CUSTOM_FILTER_SELECTION.DESCRIPTION': 'New devices join in',
  'MONITORING_DASHBOARDS.MANAGE_AGENTS.FOUND_AGENTS': search(
    'site with monitoring dashboards',
    'sites with monitoring dashboards',
  ),
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.FOUND_DEVICES': search('device', 'devices'),
  'MONITORING_DASHBOARDS.MANAGE_AGENTS.SELECTED_ALL': selectedAll,
  'DEVICE.LIST.SELECTED_ALL': selectedAll,
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.NO_MATCH_FOUND': 'No device matches',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.TRY_ANOTHER':
    'Check the spelling, or search for something else.',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.NO_DEVICES_AVAILABLE':
    'There are no devices to choose from',
  'MONITORING_DASHBOARDS.MANAGE_AGENTS.NO_AGENTS_AVAILABLE': 'There are no sites to choose from',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.HAS_MORE': ({ count }: { count?: unknown }) =>
    `These are the first ${figure(count)}. Search for the others.`,
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.CUSTOM_FILTER_SELECTION.SEARCH_INPUT_PLACEHOLDER': ({
    count,
  }: {
    /**
     * This text is given count, unlike the other search texts, so it is handed on under the name
     * number.
     */
    count?: unknown;
  }) => search('filter', 'filters')({ number: count }),
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.CUSTOM_FILTER_SELECTION.NO_AVAILABLE_PLACEHOLDER.MESSAGE':
    'No filters are saved yet',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.DONE': 'Done',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.NOT_SAVED': 'What the table shows was not changed',
};

export const translate = withTexts(chooseTexts);
