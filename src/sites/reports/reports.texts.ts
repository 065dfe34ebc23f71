/*
 * Holds the texts of the reports screen and its popups, and makes their keys known to the type of
 * all texts. Most are plain strings, some with names in double braces that stand for values given
 * by the caller. Where the wording depends on a number or a state, the entry is a function
 * instead: a count of 1 gives '1 device', while 0 or 2 gives 'devices' after the figure.
 */
import { figure } from '@/platform/figures';
import { type Dictionary, withTexts } from '@/platform/texts';

/**
 * Taken from the object itself, so a new entry below becomes a known key without being declared a
 * second time.
 */
type ReportTexts = typeof reportTexts;
/**
 * Interfaces of the same name merge, so these keys join those that other files add, such as the
 * label in reports.labels.texts. The same key as a string in one file and as a function in another
 * would not compile.
 */
declare module '@/platform/texts' {
  interface Texts extends ReportTexts {}
}

/**
 * The check with satisfies at the end gives the functions the types of their parameters and still
 * keeps the exact keys, which ReportTexts is made from. Annotating the constant as Dictionary
 * would lose them. Keys without a prefix, such as WARNING and OK_SEND, share one set of names with
 * the texts of other files. A name in braces, such as {{most}}, has to be the one that callers
 * pass.
 */
export const reportTexts = {
  'REPORTS.KIND': 'When',
  'REPORTS.MANUAL': 'Send now',
  'REPORTS.PERIODIC': 'Every month',
  'REPORTS.NOT_SENT': 'The report was not sent',
  'REPORTS.SEND': 'Send report',
  'REPORTS.SEND_DEVICES': 'Send device list to me',
  'REPORTS.CUSTOM.TITLE': 'Send the report to these people?',
  'REPORTS.CUSTOM.SENDING': 'Sending the report',
  'REPORTS.CUSTOM.SENT': 'The report is on its way',
  'REPORTS.DEVICES.TITLE': 'Send the list of devices to yourself?',
  'REPORTS.DEVICES.SENDING': 'Sending the list of devices',
  'REPORTS.DEVICES.SENT': 'The list of devices is on its way',
  OK_SEND: 'Send',
  WARNING: 'Nothing to send yet',
  'REPORTS.DEMO': 'The Demo app cannot send emails',

  'CUSTOM_REPORTS.AT_LEAST_ONE_RECIPIENT': 'Tick at least one recipient.',
  'CUSTOM_REPORTS.AT_LEAST_ONE_SECTION': 'Tick at least one section.',
  'CUSTOM_REPORTS.RECIPIENTS': 'Recipients',
  'CUSTOM_REPORTS.CUSTOMER': 'Customer',
  'CUSTOM_REPORTS.YOU': 'You',
  'CUSTOM_REPORTS.NOT_TICKED': 'The recipients were not changed',
  'CUSTOM_REPORTS.ADD_RECIPIENT': 'Add recipient',
  'CUSTOM_REPORTS.ADDITIONAL_RECIPIENTS_LIMIT_REACHED':
    '{{count}} others added, and there can be {{most}}. Remove one first.',
  'CUSTOM_REPORTS.EMAIL': 'Email',
  'CUSTOM_REPORTS.INSERT_VALID_EMAIL': 'Insert a valid email address',
  'CUSTOM_REPORTS.CANNOT_ADD_SAME_ADDRESS': 'This address is among the recipients already',
  'CUSTOM_REPORTS.NOT_ADDED': 'The recipient was not added',
  'CUSTOM_REPORTS.SAVED': 'Saved',
  'CUSTOM_REPORTS.REMOVE_RECIPIENT': 'Remove the recipient?',
  'CUSTOM_REPORTS.REMOVE_CONFIRM_TEXT':
    '{{user}} gets no more reports about this site, now or every month.',
  'CUSTOM_REPORTS.REMOVE_CONFIRM': 'Remove',
  'CUSTOM_REPORTS.REMOVE_WHOM': 'Remove {{user}}',
  'CUSTOM_REPORTS.REMOVING_RECIPIENT': 'Removing the recipient',
  'CUSTOM_REPORTS.NOT_REMOVED': 'The recipient was not removed',
  'CUSTOM_REPORTS.REMOVED': 'Removed',

  'CUSTOM_REPORTS.SECTIONS': 'Sections',
  'CUSTOM_REPORTS.SAVED_AT_ONCE': 'Changes are saved at once',
  'CUSTOM_REPORTS.NOT_SAVED': 'The sections were not changed',
  'CUSTOM_REPORTS.AVAILABILITY.LABEL': 'Availability',
  'CUSTOM_REPORTS.IMPORTANT_DEVICES.LABEL': 'Important devices',
  'CUSTOM_REPORTS.UNIMPORTANT_DEVICES.LABEL': 'Other devices',
  'CUSTOM_REPORTS.SPEED_TESTS.LABEL': 'Speed tests',
  'CUSTOM_REPORTS.OFFLINE_DEVICES.LABEL': 'Devices that went offline',
  'CUSTOM_REPORTS.OPEN_PORTS.LABEL': 'Open ports',
  'CUSTOM_REPORTS.REMOTE_CONNECTIONS.LABEL': 'Remote connections',
  'CUSTOM_REPORTS.NOTES.LABEL': 'Notes',
  'CUSTOM_REPORTS.DEVICES': ({ count }) => (count === 1 ? '1 device' : `${figure(count)} devices`),
  'CUSTOM_REPORTS.NO_DEVICE': 'No device matches',

  SORT_BY_SECTION: 'Sort “{{section}}” by',
  'CUSTOM_REPORTS.SORTED_BY': ({ name, isReverse }) =>
    `Sorted by ${name}, ${isReverse ? 'descending' : 'ascending'}`,
  'CUSTOM_REPORTS.FILTER': 'Filter',
  FILTER_BY_SECTION: 'Filter “{{section}}”',
  FILTER_SECTION_BY_PARAMETER: 'Filter “{{section}}” by {{parameter}}',
  'CUSTOM_REPORTS.CLEAR_FILTER': 'Remove the filter {{name}}',
  'CUSTOM_REPORTS.NO_FILTER': 'All',
  'CUSTOM_REPORTS.DEVICE_NAME_CONTAINS': 'The name of the device contains',
  'CUSTOM_REPORTS.NOTHING_TO_CHOOSE': 'No device of the site has one yet.',
  'CUSTOM_REPORTS.MOST_USED': 'Most used',
  'CUSTOM_REPORTS.SEARCH': 'Search',
  'CUSTOM_REPORTS.IP_ADDRESS': 'IP address',
  'CUSTOM_REPORTS.NAME': 'Name',
  'CUSTOM_REPORTS.ZONE': 'Zone',
  'CUSTOM_REPORTS.ROOM': 'Location',
  'CUSTOM_REPORTS.TYPE': 'Type',

  'REPORT.PERIODIC': ({ enabled, isUnread, isEmpty }) => {
    // The order of these checks decides the text. This one and the next say that the report is on
    // without looking at enabled, so a caller may set isUnread or isEmpty only while it is on.
    if (isUnread) return 'Monthly report is on, but nobody gets it';
    // When both are set, the missing recipients are told first, and the empty report only once
    // somebody gets it.
    if (isEmpty) return 'Monthly report is on, but nothing is in it';
    // Undefined means that the state is not known, and gives the bare 'Monthly report'; false
    // gives 'Monthly report is off'. Testing for a falsy value would mix up the two.
    return enabled === undefined ? 'Monthly report' : `Monthly report is ${enabled ? 'on' : 'off'}`;
  },
  'REPORT.PERIODIC.NOT_KNOWN': 'On or off? No answer. Try again',
  'REPORT.PERIODIC.NOT_CHANGED': 'The monthly report was not changed',
  'REPORT.PERIODIC_BACKUP_TOGGLE.TITLE': ({ enable }) =>
    enable ? 'Turn the monthly report on?' : 'Turn the monthly report off?',
  'REPORT.PERIODIC_BACKUP_TOGGLE.SUBTITLE':
    'The ticked recipients get the ticked sections at the beginning of every month.',
  'REPORT.PERIODIC_BACKUP_TOGGLE.YES_ENABLE': 'Turn on',
  'REPORT.PERIODIC_BACKUP_TOGGLE.YES_DISABLE': 'Turn off',
  'REPORT.PERIODIC_BACKUP_TOGGLE.ENABLING': 'Turning the monthly report on',
  'REPORT.PERIODIC_BACKUP_TOGGLE.DISABLING': 'Turning the monthly report off',
  'REPORT.PERIODIC_BACKUP_TOGGLE.ENABLED': 'The monthly report is on',
  'REPORT.PERIODIC_BACKUP_TOGGLE.DISABLED': 'The monthly report is off',
  'REPORT.PERIODIC_BACKUP_TOGGLE.NO_RECIPIENTS_SECTIONS.TITLE':
    'The monthly report can’t be turned on yet',
  'REPORT.PERIODIC_BACKUP_TOGGLE.NO_RECIPIENTS_SECTIONS.SUBTITLE':
    'Tick at least one recipient and one section first.',

  'TROUBLESHOOTER.REPORT_PROBLEM.TITLE': 'Report a problem',
  'TROUBLESHOOTER.REPORT_PROBLEM.NOTE': 'What went wrong?',
  'TROUBLESHOOTER.REPORT_PROBLEM.NOT_SENT': 'The problem was not reported',
  'TROUBLESHOOTER.REPORT_PROBLEM.USER_NOTE.POPUP.REPORT_SENT': 'Thank you, your report was sent',
} satisfies Dictionary;

/**
 * Whoever takes translate from here, as sectionChoices does, has these texts loaded before asking
 * for one. The files that declare the state and the tab import only reports.labels.texts, so they
 * do not pull in this longer list.
 */
export const translate = withTexts(reportTexts);
