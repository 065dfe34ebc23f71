/*
 * Holds the wording of the shared alerts and hands out `translate`, through which the files around
 * it turn a key into text. An entry is either a string, whose {{name}} slots stand for the
 * caller's parameters, or a function that builds the text from them where a number or a yes or no
 * changes the wording. The type of the table is merged into the platform's `Texts`, so that its
 * keys are known there too, for code that holds only a key, such as the menu label in
 * sharedAlerts.parts.
 */
import { counted } from '@/platform/counted';
import { type TextParameters, withTexts } from '@/platform/texts';

/**
 * An interface can extend a named type but not a `typeof` expression, hence this alias. It is
 * inferred from the table, so it follows each entry that is added or removed.
 */
type SharedAlertTexts = typeof sharedAlertTexts;
/**
 * Merges into the platform's interface instead of replacing it. The body can stay empty because
 * the members come through `extends`. Keys share one namespace there: if another table merges the
 * same key with an incompatible type, say a string here and a function there, compiling fails.
 * Short keys such as EDIT or ADD are the likeliest to meet.
 */
declare module '@/platform/texts' {
  interface Texts extends SharedAlertTexts {}
}

/**
 * These two are called inside 'SHARED_ALERTS.CHOOSE_FOR_MANY', where `isDevice` picks the noun and
 * `count` its form. The channel entries below put the result of `counted` straight into the table,
 * since it is itself a function of the parameters.
 */
const devices = counted('device', 'devices');
const sites = counted('site', 'sites');

/**
 * Other files write these keys out, and some pass them on as plain strings: saveSharedAlert gives
 * 'SHARED_ALERTS.NO_CHANNEL' to an error, so a renamed key has to be followed there. Slot names
 * bind the callers as well: 'SHARED_ALERTS.CHANNEL_GONE' gets its channel as `name`. With `on` 2
 * and `off` 1, 'SHARED_ALERTS.STATES' reads “2 on, 1 off”.
 */
export const sharedAlertTexts = {
  'SHARED_ALERTS.ON_DEVICE': 'Who is told when something happens to this device',
  'SHARED_ALERTS.ON_SITE': 'Who is told when something happens to this site',
  'SHARED_ALERTS.CHOOSE': 'Choose alerts',
  'SHARED_ALERTS.CHOOSE_FOR': 'Shared alerts of {{name}}',
  'SHARED_ALERTS.CHOOSE_FOR_MANY': ({ count, isDevice }: TextParameters) =>
    `Shared alerts of ${(isDevice ? devices : sites)({ count })}`,
  'SHARED_ALERTS.ADDED': 'Added',
  'SHARED_ALERTS.NONE_ACTIVE': 'No shared alert watches here yet',
  'SHARED_ALERTS.OTHERS': 'Add one',
  'SHARED_ALERTS.CHANNELS.EMAIL': counted('e-mail', 'e-mails'),
  'SHARED_ALERTS.CHANNELS.SLACK': counted('Slack room', 'Slack rooms'),
  'SHARED_ALERTS.CHANNELS.MICROSOFT_TEAMS': counted('Teams room', 'Teams rooms'),
  'SHARED_ALERTS.CHANNELS.TELEGRAM': counted('Telegram chat', 'Telegram chats'),
  'SHARED_ALERTS.CHANNELS.WEBHOOK': counted('webhook', 'webhooks'),
  'SHARED_ALERTS.CLOSES_TICKETS': 'closes tickets',
  'SHARED_ALERTS.OPENS_TICKETS': 'opens tickets',
  'SHARED_ALERTS.PARTLY': 'On {{count}} of {{all}}',
  'SHARED_ALERTS.REMOVE_ALL': 'Remove all',
  'SHARED_ALERTS.REMOVE_ALL_ASK': 'Remove all shared alerts?',
  'SHARED_ALERTS.REMOVE_ALL_SURE':
    'Nobody is told any more by a shared alert when something happens to the selection.',
  'SHARED_ALERTS.REMOVE_PARTLY': 'Remove “{{name}}”?',
  'SHARED_ALERTS.REMOVE_PARTLY_SURE':
    'It is on {{count}} of {{all}}. If it is added again, it is on all of them.',
  'SHARED_ALERTS.REMOVE': 'Remove {{name}}',
  'SHARED_ALERTS.NOT_REMOVED': 'The shared alert was not removed',
  'SHARED_ALERTS.NOBODY': 'Nobody',
  'SHARED_ALERTS.NOT_TOLD_OF': 'is told of: {{events}}',
  'SHARED_ALERTS.OFF': '{{name}} (off)',
  'SHARED_ALERTS.SETTINGS': 'Alert settings',
  'SHARED_ALERTS.NO_OTHERS': 'There is no other shared alert',
  'SHARED_ALERTS_MODULE.TILE.NO_MONITORED_EVENTS': 'Nothing to watch here',
  'SHARED_ALERTS_MODULE.TILE.NO_MONITORED_EVENTS_POPUP.DESCRIPTION': ({
    isDevice,
  }: TextParameters) =>
    `This alert watches nothing that can happen to a ${isDevice ? 'device' : 'site'}. Its events are:`,

  'SHARED_ALERTS_MODULE.TITLE': 'Shared alerts',
  'SHARED_ALERTS.OF_TEAM': 'Shared with the team',
  'SHARED_ALERTS.STATES': '{{on}} on, {{off}} off',
  'SHARED_ALERTS.ADD': 'Add shared alert',
  'SHARED_ALERTS.UNHEARD': 'No channel: nobody is told',
  'SHARED_ALERTS.ADD_CHANNEL': 'Add a channel',
  'SHARED_ALERTS.NONE': 'No shared alerts yet',
  'SHARED_ALERTS.NONE_HINT':
    'A shared alert tells your team what happens on the sites and devices that you add it to.',

  'SHARED_ALERTS.NEW': 'New shared alert',
  'SHARED_ALERTS.EDIT': 'Edit shared alert',
  'SHARED_ALERTS.SAVE': 'Save',
  'SHARED_ALERTS.DELETE': 'Delete',
  'SHARED_ALERTS.NOT_SAVED': 'Not everything was saved',
  'SHARED_ALERTS.DELETED_MEANWHILE': 'This shared alert has been deleted in the meantime',
  'SHARED_ALERTS.SAVE_AS_NEW': 'To have it again, save once more: it becomes a new one.',
  'SHARED_ALERTS.NOT_DELETED': 'The shared alert was not deleted',
  'SHARED_ALERTS.NAME': 'Name',
  'SHARED_ALERTS.ALERT': 'Alert',
  'SHARED_ALERTS.COLOR': 'Colour',
  'SHARED_ALERTS.BLUE': 'Blue',
  'SHARED_ALERTS.GREEN': 'Green',
  'SHARED_ALERTS.YELLOW': 'Yellow',
  'SHARED_ALERTS.RED': 'Red',
  'SHARED_ALERTS.TOLD': 'Who is told',
  'SHARED_ALERTS.NOBODY_YET': 'Nobody yet',
  'SHARED_ALERTS.REACHES_NOBODY': 'An alert without a channel reaches nobody.',
  'SHARED_ALERTS.NO_CHANNEL': 'Choose at least one contact channel',
  'SHARED_ALERTS.CHANNEL_GONE': 'The channel “{{name}}” has been deleted in the meantime',
  'SHARED_ALERTS.CHANNEL_TAKEN_OFF': 'It was taken off this shared alert.',
  'SHARED_ALERTS.CHOOSE_CHANNELS': 'Choose channels',
  'SHARED_ALERTS.TICKETS_CLOSE': 'Tickets close by themselves once the alert is over.',
  'SHARED_ALERTS.TICKETS_STAY': 'Tickets stay open until somebody closes them.',
  'SHARED_ALERTS.WATCHED': 'What is watched',
  'SHARED_ALERTS.WATCHED_COUNT': '{{count}} of {{all}} events',
  'SHARED_ALERTS.OTHER_EVENTS': 'Other events',
  'SHARED_ALERTS.NO_EVENT': 'Choose at least one event',

  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.EDIT_NOT_ALLOWED': 'There is nobody to tell yet',
  'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.FIRST_ADD_ENDPOINT':
    'Add a contact channel first: an e-mail address, a chat room or a webhook.',
  'SHARED_ALERTS_MODULE.ALERT_COLLECTION_MODAL.SELECT_THE_CONTACT_CHANNEL_TO_USE':
    'Who is to be told?',
  'SHARED_ALERTS_MODULE.ALERT_CREATED': 'Added. Now choose it for sites or devices.',
  'SHARED_ALERTS_MODULE.ALERT_UPDATED': 'Shared alert saved',
  'SHARED_ALERTS_MODULE.SHARED_ALERT_UPDATED': 'Shared alerts updated',
  'SHARED_ALERTS_MODULE.DELETE_SHARED_ALERT.TITLE': 'Delete this shared alert?',
  'SHARED_ALERTS_MODULE.DELETE_SHARED_ALERT.DESCRIPTION':
    '“{{alertName}}” no longer watches any site or device, and nobody is told by it.',
  'SHARED_ALERTS_MODULE.DELETE_SHARED_ALERT.DELETING_SHARED_ALERT': 'Deleting the shared alert',
  'SHARED_ALERTS_MODULE.SHARED_ALERT_TOGGLE_POPUP.CANNOT_BE_TURNED_ON': 'It would reach nobody',
  'SHARED_ALERTS_MODULE.SHARED_ALERT_TOGGLE_POPUP.PLEASE_EDIT_IT':
    'This shared alert has no contact channel. Add one to turn it on.',
  'SHARED_ALERTS_MODULE.SHARED_ALERT_TOGGLE_POPUP.DO_YOU_WANT': ({
    on,
    sharedAlertName,
  }: TextParameters) =>
    on
      ? `“${sharedAlertName}” tells its contact channels again.`
      : `Nobody is told by “${sharedAlertName}” until it is on again.`,
  TURN_ON: 'Turn it on?',
  TURN_OFF: 'Turn it off?',
  // Despite its key this labels both answers: `on` true gives “Turn on”, false gives “Turn off”.
  // The titles above are two keys instead, between which switchSharedAlert chooses.
  YES_TURN_ON: ({ on }: TextParameters) => (on ? 'Turn on' : 'Turn off'),
  EDIT: 'Edit',
  UPDATE: 'Update',
  ADD: 'Add',
  'TEAM_ALERT.APPLY': 'Add',
  'TEAM_ALERT.REMOVE': 'Remove',
  'TEAM_ALERT.EDIT': 'Edit {{title}}',
  'TEAM_ALERT.MORE': 'and {{count}} more',
  'TEAM_ALERT.ON': 'On',
  'TEAM_ALERT.OFF': 'Off',
  'TEAM_ALERT.NOT_SWITCHED': 'The alert was not switched',
  'TEAM_ALERT.NOT_CHANGED': 'Nothing was changed',
};

/**
 * Has to stand below the table, as a `const` can't be read before its own line has run. It runs
 * when the module is first imported, also by a bare import like the one in sharedAlerts.parts.
 */
export const translate = withTexts(sharedAlertTexts);
