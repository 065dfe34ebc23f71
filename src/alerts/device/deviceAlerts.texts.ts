/*
 * Holds the English wording of the alerts on the device screen and makes its keys known to the
 * type system. The table is the single source: its type is derived from it and merged into the
 * platform's `Texts`, and the same object goes to `withTexts`, which yields the `translate` that
 * the views import. Modules that merely name a key, such as a `failed` text or a tab label, import
 * this one for its effect alone.
 */
import { figure } from '@/platform/figures';
import { withTexts } from '@/platform/texts';

/**
 * Derived from the table, so a new key needs no second entry here; renaming one turns typed uses
 * of the old key into compile errors.
 */
type DeviceAlertTexts = typeof deviceAlertTexts;
/**
 * Declaration merging adds these keys to the shared `Texts` interface. It exists for the compiler
 * only and leaves nothing at run time, so the texts themselves still have to be passed on as
 * values.
 */
declare module '@/platform/texts' {
  interface Texts extends DeviceAlertTexts {}
}

/**
 * Names in double braces have to match what callers pass: the sensor list gives `count` and
 * `most`, so 2 and 3 stand for “2 of 3 alerts”. The hint of the standard profile is a function
 * because its sentence depends on the number: a count of 12 names all 12 devices, while 1 or a
 * missing count, which becomes NaN and fails the comparison, gives the general sentence.
 */
export const deviceAlertTexts = {
  'DEVICE.ALERTS.TITLE': 'Alerts',
  'ALERTS.YOU_ARE_TOLD': 'What you are told',
  'ALERTS.ACCOUNT_OFF': 'Your personal alerts are off',
  'ALERTS.ACCOUNT_OFF_HINT': 'You are told only what shared alerts send you',
  'ALERTS.ACCOUNT_SWITCH': 'Personal alerts',
  'ALERTS.PROFILE': 'Alert profile',
  'ALERTS.CONNECTION_ERROR': 'Connection Error',
  'ALERTS.NO_RULES': 'These rules tell you nothing yet: switch on what you want to hear.',
  'ALERTS.PROFILE_NONE': 'Nothing',
  'ALERTS.PROFILE_NONE_HINT': 'You hear nothing of this device but shared alerts.',
  'ALERTS.PROFILE_STANDARD': 'Standard',
  'ALERTS.PROFILE_STANDARD_HINT': ({ count }: Record<string, unknown>): string =>
    Number(count) > 1
      ? `A change here counts for all ${figure(count)} devices of the site that follow it.`
      : 'Other devices of the site can follow it too.',
  'ALERTS.PROFILE_CUSTOM': 'Custom',
  'ALERTS.PROFILE_CUSTOM_HINT': 'Counts for this device alone.',
  'ALERTS.OWN_RULES_UNUSED': 'These own rules count once you choose “Custom”.',
  'ALERTS.PROFILE_NOT_CHANGED': 'Unable to change the alert profile.',
  'ALERTS.PROFILE_NOT_CREATED': 'Unable to create the custom profile.',
  'ALERT.UNABLE_UPDATE_ALERT_PROFILE_RULES': 'The alert was not changed',
  'ALERTS.EVENT': 'Event',
  'ALERTS.PROFILE_NEEDED': 'Choose an alert profile to be told of these.',
  'ALERTS.IN_STANDARD_PROFILE': 'Counts for all devices that follow the standard profile.',
  'ALERTS.CONFIGURATION': 'Configuration',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.ALERT.CONFIGURATION_CHANGED': 'Configuration changed',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.ALERT.CONFIGURATION_MISALIGNMENT':
    'Runs with changes that are not saved',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.PLEASE_UNLOCK': 'Unlock the configuration first',
  'DEVICE.DETAILS.CONFIGURATION_MANAGER.PLEASE_UNLOCK_SUBTITLE':
    'Changes are found by comparing backups, and those need the credentials of the device.',
  UNLOCK: 'Unlock',
  'ALERTS.TCP_SERVICES': 'TCP services',
  'ALERTS.TCP_SERVICE': 'Service',
  'ALERTS.CUSTOM_SERVICE': 'Custom service',
  'ALERTS.TCP_PORT': 'Port {{port}}',
  'ALERTS.STOPS_ANSWERING': 'When it stops answering',
  'ALERTS.NO_TCP_SERVICES': 'No service of this device is watched.',
  'ALERTS.TCP_COLLECTOR_TOO_OLD':
    "This site's collector is too old to watch services. Update it first.",
  'ALERTS.WATCH_TCP_SERVICE': 'Watch a service',
  'ALERTS.SENSORS': 'SNMP sensors',
  'ALERTS.SENSOR_CONDITION': 'When a value passes a limit',
  'ALERTS.NO_SENSOR_ALERTS': 'No alert watches a value of this device.',
  'ALERTS.NO_SENSORS': 'This device has no sensors whose values an alert could watch.',
  'ALERTS.ADD_SENSOR_ALERT': 'Add an alert',
  'ALERTS.OF_SENSOR_ALERTS': '{{count}} of {{most}} alerts',
  'ALERTS.SENSOR_ALERT_NAME': 'Name',
  'ALERTS.WHEN_VALUE_IS': 'When the value is',
  'ALERTS.VALUE': 'Value',
  'ALERTS.FROM': 'From',
  'ALERTS.TO': 'To',
  'ALERTS.LAST_VALUE': 'At the last reading it was {{value}}',
  'ALERTS.TELLS_NOBODY': 'Choose how you are told, or nobody hears of it',
  'ALERTS.TELL_BY_EMAIL': 'Tell me by e-mail',
  'ALERTS.TELL_IN_APP': 'Tell me in the app',
  'ALERTS.SENSOR_ALERT_NOT_ADDED': 'The alert was not added',
  'ALERTS.SENSOR_ALERT_IN_PART': 'The alert is there, but does not tell you in every way',
  'ALERTS.SENSOR_ALERT_TRY': 'Switch on in the list what is missing.',
  'ALERTS.SENSOR_ALERT_NOT_REMOVED': 'The alert was not removed',
  'ALERTS.REMOVE_SENSOR_ALERT': 'Remove this alert?',
  'ALERTS.REMOVE': 'Remove',
  'ALERTS.REMOVE_NAMED': 'Remove “{{name}}”',
  'DEVICE.DETAILS.CHOOSE_SENSOR_POPUP.NO_SENSORS_AVAILABLE': 'This device has no SNMP sensors',
  'DEVICE.DETAILS.CHOOSE_SENSOR_POPUP.PLEASE_ADD_SENSOR_VIGILS_TAB':
    'Alerts watch the values of sensors. Add a sensor to this device first.',
  'DEVICE.DETAILS.CHOOSE_SENSOR_POPUP.CHOOSE_SENSOR': 'Which sensor is to be watched?',
  'DEVICE.DETAILS.CHOOSE_SENSOR_POPUP.CREATE_SENSOR': 'Add a sensor',
};

/**
 * Views also ask this function for keys outside the table above, such as `CANCEL` and `KIT.ADD`.
 */
export const translate = withTexts(deviceAlertTexts);
