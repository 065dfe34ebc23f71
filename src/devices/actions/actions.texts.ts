/*
 * Holds the wording of the device actions and makes the `translate` that the modules beside it
 * use. An entry is a plain string, a string with `{{...}}` placeholders, or a function that picks
 * the wording from its arguments. The types are read off the object and merged into the platform's
 * `Texts`, so a new key needs no second declaration. Some callers pass a key as a string instead
 * of calling `translate`, as `changeImportance` does with 'DEVICE.EDIT.FAILED', so a renamed key
 * has to be followed there too.
 */
import { withTexts } from '@/platform/texts';

/**
 * Read off the object below, so keys and argument types can't drift from the wording. Using the
 * constant before its declaration is fine here, because `typeof` in a type leaves nothing to run.
 */
type ActionTexts = typeof actionTexts;
/**
 * Adds to the interface of that module instead of replacing it, which works only while the path
 * leads to the same module as the import above.
 */
declare module '@/platform/texts' {
  // Other modules can extend `Texts` in the same way. If two of them use one key with different
  // types, say a string here and a function there, the type checker reports a conflict; two
  // strings under the same key pass unnoticed.
  interface Texts extends ActionTexts {}
}

/**
 * Placeholder names differ between entries (`name`, `deviceName`, `device_name`, `time`), so a
 * caller must use the spelling of its own entry. The functions test for truthiness:
 * 'DEVICE.EDIT.NOTE_LABEL' with an empty note gives 'Add a note'.
 * 'DEVICE.DELETE_MODAL.SUBTITLE_HIDE' without `isDestroyed` ends in 'of this site until it answers
 * again.', and with it in 'of this site.'. Entries with `<b>` or `<br>` need a caller that handles
 * markup, as `askAbout` does. Tests find buttons and messages by this wording, so a changed text
 * can break them.
 */
export const actionTexts = {
  LOADING: 'Loading...',
  SELECT_MAIN_IP: 'Main IP address',
  UNABLE_REBOOT: 'The device could not be restarted',
  'DEVICE.EDIT.DETAILS': 'Edit name and details',
  'DEVICE.EDIT.NAME': 'Name',
  'DEVICE.EDIT.NAME_HINT': 'Without one it has the name that it was found with.',
  'DEVICE.EDIT.HOST': 'Address or host name',
  'DEVICE.EDIT.LOCATION': ({ isThere }: { isThere?: unknown }) =>
    isThere ? 'Edit the location' : 'Add a location',
  'DEVICE.EDIT.NOTE': 'Note',
  'DEVICE.EDIT.NOTE_LABEL': ({ isThere }: { isThere?: unknown }) =>
    isThere ? 'Edit the note' : 'Add a note',
  'DEVICE.EDIT.FAILED': 'Unable to complete the request, please try again.',
  'DEVICE.MAIN_IP.FAILED': 'The main IP address was not changed',

  'DEVICE.IMPORTANCE.TITLE': 'Important',
  'DEVICE.IMPORTANCE.HINT': 'Its site shows when it is offline',

  'DEVICE.REBOOT.TITLE': 'Reboot device',
  'DEVICE.REBOOT.LABEL': 'Reboot',
  'DEVICE.REBOOT.HINT': 'It is away for a few minutes',
  'DEVICE.REBOOT.ASK': 'Do you want to reboot <b>{{name}}</b>?',
  'DEVICE.REBOOT.FAILED': 'The device was not rebooted',
  'DEVICE.DETAILS.REBOOTING_DEVICE': 'Rebooting the device...',
  'DEVICE.DETAILS.DEVICE_REBOOTED': 'The device is rebooting',
  'DEVICE.DETAILS.WIFI_ACCESS_POINT.REBOOT.DIALOG.YES_REBOOT': 'Yes, reboot',
  'DEVICE.DETAILS.WYRESTORM.REBOOT.DIALOG.REBOOTING': 'Rebooting through its controller...',
  'DEVICE.DETAILS.WYRESTORM.REBOOT.DIALOG.DEVICE_REBOOTED': 'The device is rebooting',

  'DEVICE.WAKE.TITLE': 'Wake On LAN',
  'DEVICE.WAKE.HINT': 'Only devices that support it wake up',
  'DEVICE.WAKE.ASK':
    'Send Wake On LAN message to <b>{{name}}</b>?<br>Will take effect only on devices supporting Wake-On-LAN',
  'DEVICE.WAKE.SEND': 'Ok, Send',
  'DEVICE.WAKE.SENDING': 'Sending Wake On LAN',
  'DEVICE.WAKE.SENT': 'Wake On LAN has been sent',
  'DEVICE.WAKE.FAILED': 'Wake On LAN was not sent',

  'DEVICE.AUTO_WAKE.LABEL': 'Wake it when it disappears',
  'DEVICE.AUTO_WAKE.HINT': 'Automatic Wake On LAN',
  'DEVICE.AUTO_WAKE.TITLE': 'Auto Wake On LAN',
  'DEVICE.AUTO_WAKE.ASK':
    'Send Wake Up message to <b>{{name}}</b> when it disappears from the network.<br>This change will take effect within a few minutes.',
  'DEVICE.AUTO_WAKE.STOP':
    'Disable Auto Wake On Lan on <b>{{name}}</b>?<br>This change will take effect within a few minutes.',
  'DEVICE.AUTO_WAKE.ENABLE': 'Enable',
  'DEVICE.AUTO_WAKE.DISABLE': 'Ok, Disable',
  'DEVICE.AUTO_WAKE.FAILED': 'Auto Wake On LAN was not changed',

  'DEVICE.DETAILS.SONOS.WIFI.LABEL': 'Wi-Fi of the player',
  'DEVICE.DETAILS.SONOS.WIFI.HINT': 'Needed only without a network cable',
  'DEVICE.DETAILS.SONOS.WIFI.UNAVAILABLE': 'Action currently unavailable.',
  'DEVICE.DETAILS.SONOS.WIFI.UNCHANGED': 'Unable to change wifi status',
  'DEVICE.DETAILS.SONOS.WIFI.NO_RESPONSE': "The device didn't respond within the expected time",
  'DEVICE.DETAILS.SONOS.WIFI.DISABLED_POPUP.TITLE': 'It has no other connection',
  'DEVICE.DETAILS.SONOS.WIFI.DISABLED_POPUP.SUBTITLE':
    'Without its network cable nobody could reach the player any more.',
  'DEVICE.DETAILS.SONOS.WIFI.DISABLED_POPUP.OK_BTN': 'OK',
  'DEVICE.DETAILS.SONOS.WIFI.ENABLE_POPUP.TITLE': 'Switch on the Wi-Fi of {{deviceName}}?',
  'DEVICE.DETAILS.SONOS.WIFI.ENABLE_POPUP.SUBTITLE': 'It takes up to a minute.',
  'DEVICE.DETAILS.SONOS.WIFI.ENABLE_POPUP.OK_BTN': 'Switch on',
  'DEVICE.DETAILS.SONOS.WIFI.DISABLE_POPUP.TITLE': 'Switch off the Wi-Fi of {{deviceName}}?',
  'DEVICE.DETAILS.SONOS.WIFI.DISABLE_POPUP.SUBTITLE':
    'Players that are connected through it go silent. It takes up to a minute.',
  'DEVICE.DETAILS.SONOS.WIFI.DISABLE_POPUP.OK_BTN': 'Switch off',

  'DEVICE.STATUS_SETTINGS.TITLE': 'Counts as offline after',
  'DEVICE.STATUS_SETTINGS.CUSTOM': 'May be silent for longer',
  'DEVICE.STATUS_SETTINGS.NOW': 'Now offline after {{time}} without an answer.',
  'DEVICE.STATUS_SETTINGS.NOT_WHOLE': 'Enter a whole number',
  'DEVICE.STATUS_SETTINGS.TOO_SHORT': 'Enter 2 minutes or more',
  'DEVICE.STATUS_SETTINGS.SAVED': 'Data correctly saved',
  'DEVICE.STATUS_SETTINGS.FAILED': 'The setting was not changed',

  'DEVICE.DELETE_DEVICE': 'Delete device',
  'DEVICE.DELETE_MODAL.DESTROY_TITLE': 'Delete {{device_name}}?',
  'DEVICE.DELETE_MODAL.HIDE_TITLE': 'Hide {{device_name}}?',
  'DEVICE.DELETE_MODAL.SUBTITLE_HIDE': ({ isDestroyed }: { isDestroyed?: unknown }) =>
    `It disappears from all lists of this site${isDestroyed ? '' : ' until it answers again'}.`,
  'DEVICE.DELETE_MODAL.SUBTITLE_DESTROY': 'All that is known about it is deleted.',
  'DEVICE.DELETE_MODAL.SUBTITLE_DESTROY_REAPPEAR_INFO':
    'If it is still in the network, it will be found again as a new device.',
  'DEVICE.DELETE_MODAL.HAS_CUSTOMER_INFO':
    'The customer of this site no longer sees it in the client app, either.',
  'DEVICE.DELETE_MODAL.DELETE_CONFIRM': ({ isDestroyed }: { isDestroyed?: unknown }) =>
    isDestroyed ? 'Yes, delete' : 'Yes, hide',
  'DEVICE.DEVICE_DELETION.DELETING_DEVICE': 'Removing the device...',
  'DEVICE.DEVICE_DELETION.DEVICE_DELETED': 'The device was removed',
  'DEVICE.DEVICE_DELETION.UNABLE_TO_REMOVE': '{{device_name}} could not be removed',

  'DEVICE.RIGHTS.CHANGING_WIFI': 'It is being changed',
  'DEVICE.RIGHTS.LOCKED': 'Only once it is unlocked',
  'DEVICE.RIGHTS.NOT_REBOOTABLE': "It can't be restarted from here",
  'DEVICE.RIGHTS.ONE_ADDRESS': 'It has no other address',
  'DEVICE.RIGHTS.ONLY_OFFLINE': 'Only while it is offline',
  'DEVICE.RIGHTS.ONLY_ONLINE': 'Only while it is online',
  'DEVICE.RIGHTS.POWER_CYCLE': 'Power-cycle it instead',
  'DEVICE.RIGHTS.REBOOTING': 'It is restarting',
  'DEVICE.RIGHTS.SITE_OFFLINE': 'Its site is offline',
};

/**
 * Takes keys from outside this object as well: `chooseMainIp` asks it for 'APPLY' and
 * `editDetails` for 'TYPE'. A module that only hands on keys imports this file for its effect, so
 * that this call has run.
 */
export const translate = withTexts(actionTexts);
