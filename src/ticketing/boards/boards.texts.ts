/*
 * Holds the texts of the board screens and binds them to translate, which the other modules call
 * with a key and its values. A text is either a string with places in double braces, filled by the
 * value of the same name, or a function where the wording depends on a value, mostly on whether
 * there is one or several. The keys also join the shared Texts interface, so modules that only
 * pass keys on import this one for its effect alone.
 */
import { figure } from '@/platform/figures';
import { type Dictionary, withTexts } from '@/platform/texts';

/**
 * Taken from the object itself, so a text that is added or renamed below changes the type with it.
 * Only the type is used ahead of the object, which is allowed before its value exists.
 */
type BoardTexts = typeof boardTexts;
declare module '@/platform/texts' {
  // Interfaces of the same name merge, so this adds the keys to those that other modules declare
  // instead of replacing them.
  interface Texts extends BoardTexts {}
}

/** How many there are isn't always told. */
const allSites = (count: unknown) => (count ? `all ${figure(count)} sites` : 'all sites');

/**
 * With satisfies the object is checked as a Dictionary and still keeps its exact keys, which an
 * annotation would widen. Texts that ask to take all sites off have three cases: for a count of 1
 * the title is "Take its only site off the board?", for 12 it tells the number, and for 0 it is
 * "Take all sites off the board?", as a board may be told without its sites.
 */
export const boardTexts = {
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ALLOW_AGENTS_TO_OPEN_TICKET_ON_BOARD':
    'Alerts of {{agents}} will open their tickets on this board of your {{system}}.',
  // namesOf puts this after a number and in lower case: of four names three are told, and the rest
  // becomes "+ 1 other".
  OTHER: ({ plural }) => (plural ? 'Others' : 'Other'),
  'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_AGENT.TITLE': 'Take this site off the board?',
  'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_AGENT.MESSAGE':
    'Alerts of {{agent_name}} will open no more tickets there. Open tickets stay.',
  'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_AGENT.REMOVING_AGENT': 'Taking the site off',
  'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_AGENT.CONFIRM': 'The site is off the board',
  'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_ALL_AGENT.TITLE': ({ count }) =>
    count === 1 ? 'Take its only site off the board?' : `Take ${allSites(count)} off the board?`,
  'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_ALL_AGENT.MESSAGE': ({ count }) =>
    `${count === 1 ? 'Its' : 'Their'} alerts will open no more tickets there. Open tickets stay.`,
  'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_ALL_AGENT.REMOVING_AGENT': ({ count }) =>
    count === 1 ? 'Taking the site off' : 'Taking the sites off',
  'SHARED_ALERTS_MODULE.BOARD_AGENTS_MODAL.REMOVE_ALL_AGENT.CONFIRM': 'The board has no sites now',
  'BOARDS.FREE_SITES': 'Sites without a board',
  'BOARDS.NO_FREE_SITES': 'Every site has its board.',
  'BOARDS.BOARDS': 'Boards',
  'BOARDS.SEARCH_SITES': 'Search sites',
  'BOARDS.SEARCH_BOARDS': 'Search boards',
  'BOARDS.NOTHING_FOUND': 'Nothing matches',
  'BOARDS.BY_NAME': 'Name',
  'BOARDS.BY_AGE': 'Age',
  'BOARDS.BY_SITES': 'Number of sites',
  'BOARDS.SORT': 'Sort by {{name}}',
  'BOARDS.SITES': ({ count }) => (count === 1 ? '1 site' : `${figure(count)} sites`),
  'BOARDS.CONNECTED': 'Connected sites',
  'BOARDS.SITES_OF': 'Sites on the board {{name}}',
  'BOARDS.FINISH_FIRST': 'Connect the ticked sites first',
  'BOARDS.LEGACY': '{{name}} - Legacy',
  'BOARDS.NAMELESS': 'Board {{uid}}',
  'BOARDS.NOT_SET_UP': 'Not set up yet',
  'BOARDS.CHOOSE_BOARD': 'Choose the board on which their alerts open tickets.',
  'BOARDS.CHOOSE_SITES': 'Tick the sites whose alerts open their tickets there.',
  'BOARDS.ALLOW': 'Allow',
  'BOARDS.NOT_CONNECTED': ({ count }) =>
    count === 1
      ? 'A site was not connected with the board'
      : 'Sites were not connected with the board',
  'BOARDS.NOT_REMOVED': 'The board keeps its sites',
  'BOARDS.COMPANY_SITE': 'Site of the company',
  'BOARDS.AGREEMENT': 'Agreement',
  'BOARDS.CLOSED_STATUS': 'Status of closed tickets',
  'BOARDS.LOCATION': 'Location',
  'BOARDS.CONTRACT': 'Contract',
  'BOARDS.UNKNOWN': 'Unknown',
  'BOARDS.CHOOSE': 'Choose one',
  'BOARDS.NONE_OFFERED': 'The ticket system has none for this customer. Add one there first.',
  'BOARDS.NONE': 'None',
  'BOARDS.REMOVE_SITE': 'Take {{name}} off the board',
  'BOARDS.REMOVE_ALL': ({ count }) =>
    count === 1 ? 'Take its site off' : `Take ${allSites(count)} off`,
  'BOARDS.YES_TAKE_OFF': ({ count }) => (count === 1 ? 'Yes, take it off' : 'Yes, take them off'),
  'BOARDS.GONE': ({ boardsCount }) =>
    boardsCount === 1
      ? 'A board is gone in the ticket system'
      : `${boardsCount} boards are gone in the ticket system`,
  'BOARDS.GONE_HINT': ({ agentsCount }) =>
    agentsCount === 1
      ? 'One site had its tickets there. Choose another board for it.'
      : `${figure(agentsCount)} sites had their tickets there. Choose other boards for them.`,
  'BOARDS.SHOW_SITES': 'Show Agents',
  'BOARDS.OF_SITE': 'Ticket systems',
  'BOARDS.OF_SITE_HINT': 'Alerts of this site open their tickets there.',
  'BOARDS.CHANGE': 'Change',
} satisfies Dictionary;

/**
 * Has to come after the object, which is read as soon as the module loads.
 */
export const translate = withTexts(boardTexts);
