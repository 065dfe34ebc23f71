/*
 * Holds the English words for connecting, changing and removing ticket systems, and makes them
 * known to the application's texts in two ways. For the compiler, the keys are merged into the
 * shared Texts interface; at run time, the object is handed to withTexts when the module is
 * loaded. Importing this module for its effect alone is therefore enough to add the texts, while
 * ticketing code can also import the translate function that comes back.
 */
import { withTexts } from '@/platform/texts';

/**
 * Derived from the object, so a new text is added in one place only. Naming the constant above its
 * declaration works because a type query is resolved by the compiler and reads no value.
 */
type TicketingTexts = typeof ticketingTexts;
/**
 * Adds to the interface of the existing module instead of declaring a new one, which holds only
 * while this file is itself a module with an import or export. The interface has no members of its
 * own: all come from the type it extends.
 */
declare module '@/platform/texts' {
  interface Texts extends TicketingTexts {}
}

/**
 * Left without a type annotation on purpose of the keys: Record<string, string> would widen them
 * to any string, and a misspelt key would no longer be an error. Words in double braces are places
 * for values, and their names differ between texts: ticketingSystem, channel, fieldType, what or
 * name. The caller has to pass the name that its text uses. With name “Autotask”, “Connect
 * {{name}}” becomes “Connect Autotask”. With what “Board” and name “Service desk”,
 * TICKETING.CHOSEN becomes “Board “Service desk””, curly quotes included. Tests find dialogs,
 * fields and buttons by these words, so rewording one can break them.
 */
export const ticketingTexts = {
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.AUTOTASK_WEBHOOK': 'Autotask',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTWISE.WEBHOOK': 'ConnectWise',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.FRESHDESK.WEBHOOK': 'Freshdesk',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.FRESHSERVICE.WEBHOOK': 'Freshservice',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.HALOPSA.WEBHOOK': 'HaloPSA',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.KASEYABMS.WEBHOOK': 'Kaseya BMS',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.Q360.WEBHOOK': 'Q360',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.REPAIRSHOPR.WEBHOOK': 'RepairShopr',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.SERVICENOW.WEBHOOK': 'ServiceNow',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.SYNCROMSP.WEBHOOK': 'SyncroMSP',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ZENDESK_WEBHOOK': 'Zendesk',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.AUTOTASK.ADD.ACCOUNT': 'Connect Autotask',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTWISE.ADD.ACCOUNT': 'Connect ConnectWise',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.FRESHDESK.ADD.ACCOUNT': 'Connect Freshdesk',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.FRESHSERVICE.ADD.ACCOUNT': 'Connect Freshservice',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.HALOPSA.ADD.ACCOUNT': 'Connect HaloPSA',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.KASEYABMS.ADD.ACCOUNT': 'Connect Kaseya BMS',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.Q360.ADD.ACCOUNT': 'Connect Q360',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.REPAIRSHOPR.ADD.ACCOUNT': 'Connect RepairShopr',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.SERVICENOW.ADD.ACCOUNT': 'Connect ServiceNow',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.SYNCROMSP.ADD.ACCOUNT': 'Connect SyncroMSP',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ADD_ENDPOINT_POPUP.ADD_ZENDESK_ADDRESS': 'Connect Zendesk',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTING': 'Connecting to {{ticketingSystem}}',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.REMOVED': '{{ticketingSystem}} is no longer connected',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTION_ERROR.TITLE':
    '{{ticketingSystem}} does not let us in',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTION_ERROR.SUBTITLE':
    'Alerts open no tickets in {{ticketingSystem}} until its credentials are right again.',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTION_ERROR.FIX_BUTTON': 'Check the credentials',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ADD_ENDPOINT_POPUP.UPDATING_CONTACT_CHANNEL':
    'Saving the connection',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.TITLE_TICKETING_SYSTEM':
    'Remove {{channel}}?',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.DELETE_ENDPOINT_POPUP.SUBTITLE':
    'Alerts will open no more tickets there. Its credentials are deleted, its tickets stay.',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ADD_ZENDESK.EDIT_ERROR':
    'Zendesk refuses this user with this token',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.ADD_ZENDESK.DOMAIN_NAME_ERROR':
    'Nothing answers there. Enter a domain such as northwind.zendesk.com',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTWISE.DEFAULT_CLOSED_STATUS':
    'Status of closed tickets',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTWISE.ADD.FILTER_ALL': 'All',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.CONNECTWISE.ADD.FILTER_NONE': 'None',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.HALOPSA.FIELDS.FIELDS_TITLE': 'Choose: {{fieldType}}',
  'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.FIELDS.NO_MANDATORY_FIELDS':
    'Tickets need nothing more: you can connect it now.',
  'TICKETING.BOARD': 'Board',
  'TICKETING.QUEUE': 'Queue',
  'TICKETING.COMPANY_TYPES': 'Company types',
  'TICKETING.COMPANY_STATUSES': 'Company statuses',
  'TICKETING.PRIORITY': 'Priority',
  'TICKETING.SOURCE': 'Source',
  'TICKETING.TYPE': 'Type',
  'TICKETING.OPEN_STATUS': 'Status of open tickets',
  'TICKETING.CLOSED_STATUS': 'Status of closed tickets',
  'TICKETING.WRONG_ADDRESS': 'Enter an address such as bms.company.com',
  'TICKETING.USER_NAME': 'User name',
  'TICKETING.PASSWORD': 'Password',
  'TICKETING.COMPANY_ID': 'Company ID',
  'TICKETING.COMPANY_NAME': 'Company name',
  'TICKETING.SERVER': 'Server address',
  'TICKETING.PUBLIC_KEY': 'Public key',
  'TICKETING.PRIVATE_KEY': 'Private key',
  'TICKETING.API_ADDRESS': 'API address',
  'TICKETING.API_KEY': 'API key',
  'TICKETING.API_TOKEN': 'API token',
  'TICKETING.API_USER': 'API user',
  'TICKETING.API_PASSWORD': 'API password',
  'TICKETING.CLIENT_ID': 'Client ID',
  'TICKETING.CLIENT_SECRET': 'Client secret',
  'TICKETING.DOMAIN': 'Zendesk domain',
  'TICKETING.SECRET_STORED': 'Leave it empty to keep what is stored',
  'TICKETING.CLOSES': 'Close tickets when the alert is over',
  'TICKETING.NOTIFIES': "Tell the ticket's customer by e-mail",
  'TICKETING.ASSETS': 'Link tickets to assets',
  'TICKETING.CHOOSE': 'Choose one',
  'TICKETING.NOT_CHOSEN': 'Choose one: tickets need it',
  'TICKETING.FILTER': 'Search',
  'TICKETING.NONE_OFFERED': '{{name}} offers nothing to choose here. Add it there, then come back.',
  'TICKETING.ACCOUNT_CHANGED':
    'Once the new credentials are saved, you choose again what tickets need. Until then alerts open none in {{name}}.',
  'TICKETING.STOPPED': '{{name}} gets no tickets now',
  'TICKETING.STOPPED_HINT':
    'Its new credentials are saved, but what tickets need is not chosen yet. Until then alerts open none there.',
  'TICKETING.LATER': 'Later',
  'TICKETING.TICKETS_CARRY': 'What new tickets in {{name}} carry',
  'TICKETING.NEXT': 'Next',
  'TICKETING.CONNECT': 'Connect',
  'TICKETING.CONNECT_TO': 'Connect {{name}}',
  'TICKETING.CHANGE': 'Change',
  'TICKETING.CHANGE_OF': 'Change how {{name}} is connected',
  'TICKETING.GO_ON': 'Go on',
  'TICKETING.GO_ON_WITH': 'Go on with the set-up of {{name}}',
  'TICKETING.REMOVE': 'Remove',
  'TICKETING.REMOVE_ONE': 'Remove {{name}}',
  'TICKETING.NOT_CONNECTED': 'It was not connected',
  'TICKETING.NOT_SAVED': 'Nothing was saved',
  'TICKETING.CONNECTED_MEANWHILE': 'Somebody else has connected it in the meantime.',
  'TICKETING.UNFINISHED': 'Set-up not finished: it opens no tickets yet',
  'TICKETING.CHOSEN': '{{what}} “{{name}}”',
  'TICKETING.CLOSES_TICKETS': 'closes its tickets',
  'TICKETING.SETTINGS': 'Settings',
  'TICKETING.SITES': 'Sites',
};

/**
 * Runs once, when the module is first loaded. Code that uses these keys should import this
 * function, since the import also makes sure that the texts have been handed over.
 */
export const translate = withTexts(ticketingTexts);
