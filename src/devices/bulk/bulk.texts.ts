/*
 * Holds the words for editing, deleting and unlocking several devices, and the translate function
 * through which the components here read them. A text is either a plain string or a function that
 * builds it from values such as a count. The type of the object is also merged into the Texts of
 * the platform, so a key added to bulkTexts is known there without a second list.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object itself, so the keys and the values that each text needs can't drift apart
 * from the words.
 */
type BulkTexts = typeof bulkTexts;
/**
 * Adds to the types of an existing module instead of declaring a new one. That works only because
 * this file has imports and is thus a module itself.
 */
declare module '@/platform/texts' {
  // Has to be an interface, since a type alias can't be merged. A key that another list also adds
  // to Texts must have the same type there, or TypeScript reports a conflict.
  interface Texts extends BulkTexts {}
}

/**
 * The values for the texts that ask before a deletion. They are compared strictly: only the number
 * 1 gives the wording for one device, while the text "1" gives the one for several.
 */
interface Selected {
  devices?: unknown;
  /** Of the first one. */
  name?: unknown;
}

/**
 * Captions are also built into sentences in lower case: "Serial number" as fieldName gives "Change
 * the serial number". Changing a caption therefore changes those sentences, so it has to read well
 * after "the". Keys with counted need a count when they are translated, and the keys themselves
 * are used as literals by the components, so renaming one means renaming it there too.
 */
export const bulkTexts = {
  MULTIPLE_VALUES: 'Several values',
  MULTIPLE_TYPES: 'Several types',
  CONFIGURED: 'Configured',
  CONFIGURED_SAME_VALUES: 'Configured alike',
  CONFIGURED_MULTIPLE_VALUES: 'Configured differently',
  NOT_AVAILABLE_COLLABORATION: 'Not available on sites of others',
  SERIAL: 'Serial number',
  'EDIT_COLUMN.DEVICES': counted('device selected', 'devices selected'),
  'EDIT_COLUMN.NOT_CHANGED': 'The devices were not changed',
  'EDIT_COLUMN.CUSTOMER_NAME_KEPT': counted(
    'device is still shown by the name that its customer gave it',
    'devices are still shown by the names that their customers gave them',
  ),
  'MANAGE.EDIT_DEVICE_FIELD': ({ fieldName }: { fieldName?: unknown }) =>
    `Change the ${String(fieldName).toLowerCase()}`,
  RESET_DISCOVERED_VALUE: 'Back to what was discovered',
  'EDIT_COLUMN.EMPTY': ({ what, count }: { what?: unknown; count?: unknown }) =>
    `Delete the ${String(what).toLowerCase()} of ${counted('device', 'devices')({ count })}`,
  'EDIT_COLUMN.TYPE': 'Type',
  'EDIT_COLUMN.IMPORTANCE': 'Importance',
  'EDIT_COLUMN.IMPORTANT': 'Important',
  'EDIT_COLUMN.NOT_IMPORTANT': 'Not important',
  'EDIT_COLUMN.STATUS_SETTINGS': 'Offline after',
  'EDIT_COLUMN.SHARED_ALERTS': 'Shared alerts',
  'EDIT_COLUMN.STANDARD_ALERT': 'Standard alert',
  'EDIT_COLUMN.ON': 'On',
  'EDIT_COLUMN.OFF': 'Off',
  'EDIT_COLUMN.SNMP_SENSORS': 'SNMP sensors',
  'EDIT_COLUMN.TCP_SERVICES': 'TCP services',
  'EDIT_COLUMN.SNMP': 'SNMP credentials',
  'EDIT_COLUMN.NOT_READ': 'The devices could not be read',
  'EDIT_COLUMN.ACCESS_KEYS': 'Credentials',
  'EDIT_COLUMN.LOCKED': 'Locked',
  'EDIT_COLUMN.UNLOCKED': 'Unlocked',
  'EDIT_COLUMN.SET_KEYS': 'Set a user and password',
  'EDIT_COLUMN.OPENS': 'What it opens',
  'EDIT_COLUMN.KEYS_SENT': counted('device checks the password', 'devices check the password'),
  'EDIT_COLUMN.KEYS_NOT_SENT': counted(
    'device did not get the password',
    'devices did not get the password',
  ),
  'EDIT_COLUMN.KEYS_ACCEPTED': counted('device unlocked', 'devices unlocked'),
  'EDIT_COLUMN.KEYS_REFUSED': counted('device is still locked', 'devices are still locked'),
  'EDIT_COLUMN.PASSWORD_REFUSED': 'It refused the password',
  'EDIT_COLUMN.DELETE': 'Delete',
  'EDIT_COLUMN.DELETED': counted('device deleted', 'devices deleted'),
  'EDIT_COLUMN.NOT_DELETED': counted('device was not deleted', 'devices were not deleted'),
  'DEVICE.MULTIPLE_SELECTION.DELETE_DEVICES.CONFIRM_POPUP.TITLE': ({ devices, name }: Selected) =>
    devices === 1 ? `Delete ${name}?` : 'Delete the selected devices?',
  'DEVICE.MULTIPLE_SELECTION.DELETE_DEVICES.CONFIRM_POPUP.SUBTITLE': ({ devices }: Selected) =>
    devices === 1
      ? 'Its history and what was entered about it go too. If it is offline, it is hidden until it answers again.'
      : 'Their history and what was entered about them go too. Devices that are offline are hidden until they answer again.',
  'DEVICE.MULTIPLE_SELECTION.DELETE_DEVICES.CONFIRM_POPUP.YES_REMOVE_N_DEVICE': ({
    devices,
  }: Selected) => `Yes, delete ${counted('device', 'devices')({ count: devices })}`,
  'EDIT_COLUMN.PROPERTIES': 'Properties',
  'EDIT_COLUMN.SETTINGS': 'Settings',
  'EDIT_COLUMN.SAME_VALUES': 'Same Values',
  'EDIT_COLUMN.MULTIPLE_VERSIONS': 'Multiple Versions',
  'MANAGE.EDIT_SNMP_V2_COMMUNITIES': 'Change the SNMP community',
  READ: 'Read community',
  READ_WRITE: 'Write community',
};

/**
 * Stands below bulkTexts because the object is read as soon as the module loads. Other folders
 * have a translate for their own texts, which is why components that need both import the other
 * one under a different name.
 */
export const translate = withTexts(bulkTexts);
