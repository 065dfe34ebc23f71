/*
 * Holds the wording for exporting a device to a file and for importing it into others, and gives
 * the translate function that the neighbouring modules call. The keys are also merged into the
 * application-wide Texts type. An entry is either a plain text, which may have a placeholder such
 * as {{fileName}}, or a function that builds the sentence from its parameters.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

/**
 * Derived from the object below, so a key that is added or renamed there changes the type without
 * a second list to maintain.
 */
type ConfigurationTexts = typeof configurationTexts;
/**
 * Declaration merging: the interface of the other module is extended and not replaced, which works
 * because this file is itself a module.
 */
declare module '@/platform/texts' {
  interface Texts extends ConfigurationTexts {}
}

/**
 * Shared by the button that applies and the title of the last question, so both speak of the
 * devices in the same way.
 */
const devices = counted('device', 'devices');

/**
 * The subtitle of the last question depends on count being the number 1: with 1 and the names
 * "Name, Zone" it reads "It takes over: Name, Zone.", with 3 it begins with "They take". A count
 * given as the text "1" would get the plural, as the comparison is strict.
 */
export const configurationTexts = {
  'MANAGE.EXPORT': 'Export',
  'MANAGE.EXPORT_HINT': 'Saves the properties and settings of the device as a file',
  'MANAGE.EXPORT_ONE': 'Select a single device to export it',
  'MANAGE.NOT_EXPORTED': 'The device could not be exported',
  'MANAGE.IMPORT': 'Import',
  'MANAGE.IMPORT_HINT': 'Gives the devices what was exported from another one',

  'MANAGE.IMPORT_CONFIGURATION.POPUP.TITLE': 'Take over from another device?',
  'MANAGE.IMPORT_CONFIGURATION.POPUP.SUBTITLE':
    'Choose a file that was exported from a device. You then say what of it the selected devices get.',
  'MANAGE.IMPORT_CONFIGURATION.POPUP.OK_BUTTON': 'Choose a file',
  'MANAGE.IMPORT_CONFIGURATION.IMPORT_NOT_ALLOWED_POPUP.TITLE': "These devices can't be changed",
  'MANAGE.IMPORT_CONFIGURATION.IMPORT_NOT_ALLOWED_POPUP.SUBTITLE':
    'The plan of one of their sites has expired. Renew it, or select other devices.',
  'MANAGE.IMPORT_CONFIGURATION.WRONG_EXT.TITLE': 'This file holds no device',
  'MANAGE.IMPORT_CONFIGURATION.WRONG_EXT.SUBTITLE':
    'Choose a file that was exported from a device; its name ends in .json.',

  'MANAGE.IMPORT_CONFIGURATION.CHOOSE': 'What should be taken over?',
  'MANAGE.IMPORT_CONFIGURATION.FROM': 'From {{fileName}}',
  'MANAGE.IMPORT_CONFIGURATION.APPLY': ({ count }: { count?: unknown }) =>
    `Apply to ${devices({ count })}`,
  'MANAGE.IMPORT_CONFIGURATION.ADDED':
    'Shared alerts, sensors and services are added to those that a device has.',
  'MANAGE.IMPORT_CONFIGURATION.OFFLINE':
    'Some of the devices are offline: their sensors and passwords are tried once they are back.',
  'MANAGE.IMPORT_CONFIGURATION.NEWER':
    'The file comes from a newer version. What this one does not know is left out.',
  'MANAGE.IMPORT_CONFIGURATION.NO_KEY': 'Not all of the devices have this access',
  'MANAGE.IMPORT_CONFIGURATION.NO_PASSWORD': 'Without a password in the file',
  'MANAGE.IMPORT_CONFIGURATION.MERGED': 'Merged devices have none',
  'MANAGE.IMPORT_CONFIGURATION.ACCESS': 'Access: {{name}}',
  'MANAGE.IMPORT_CONFIGURATION.NO_PROPERTY_SETTING_SELECTED.TITLE': 'Nothing is selected',
  'MANAGE.IMPORT_CONFIGURATION.NO_PROPERTY_SETTING_SELECTED.SUBTITLE':
    'Tick at least one property or setting.',
  'MANAGE.IMPORT_CONFIGURATION.CONFIRM_POPUP.TITLE': ({ count }: { count?: unknown }) =>
    `Change ${devices({ count })}?`,
  'MANAGE.IMPORT_CONFIGURATION.CONFIRM_POPUP.SUBTITLE': ({
    count,
    names,
  }: Record<string, unknown>) => `${count === 1 ? 'It takes' : 'They take'} over: ${names}.`,
  'MANAGE.IMPORT_CONFIGURATION.CONFIRM_POPUP.OK_BUTTON': 'Yes, change',
  'MANAGE.IMPORT_CONFIGURATION.NOT_ALL_TAKEN': counted(
    'device did not take all of it',
    'devices did not take all of it',
  ),
  'ERROR_CODES.SENSOR_LIMIT_EXCEEDED': 'Its site has all the sensors that it may have',
  'MANAGE.IMPORT_CONFIGURATION.WHAT': 'Imported configuration',

  'MANAGE.ERROR_LABELS.SHARED_ALERTS': 'Shared alerts',
  'MANAGE.ERROR_LABELS.OID_SENSORS': 'SNMP sensors',
  'MANAGE.ERROR_LABELS.TCP_SERVICES': 'TCP services',
};

/**
 * Has to stand below the object, because a const can't be read before its line has run.
 */
export const translate = withTexts(configurationTexts);
