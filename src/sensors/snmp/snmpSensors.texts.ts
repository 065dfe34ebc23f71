/*
 * Holds the English texts of the SNMP screens and the translate function that reads them. The type
 * of the dictionary is also merged into the shared Texts interface, so its keys are known to the
 * types of the platform module. An entry is a plain string, a string with places in double braces,
 * or a function that picks the wording by count.
 */
import { counted } from '@/platform/counted';
import { figure } from '@/platform/figures';
import { type Dictionary, withTexts } from '@/platform/texts';

/**
 * Derived from the object below, so a text that is added or removed there changes the type by
 * itself.
 */
type SnmpSensorTexts = typeof snmpSensorTexts;
/**
 * Adds to the types of the module and leaves nothing at run time.
 */
declare module '@/platform/texts' {
  // It has to be an interface, since only interfaces of the same name merge; a type alias would
  // clash. The body is empty because all keys come from the type it extends.
  interface Texts extends SnmpSensorTexts {}
}

/**
 * The check with satisfies keeps the exact keys, where an annotation as Dictionary would replace
 * them with that wider type. Some keys are also handed over as plain strings, such as
 * OVERLAYS.NOT_ADDED as the failed text of a write, so a renamed key must be followed there too.
 * The functions treat one apart: ADD_SNMP.ADD_ALL gives "Add all" for 1 and puts the figure behind
 * it from 2 on, and ADD_SNMP.NOT_ADDED takes a missing count as 1.
 */
export const snmpSensorTexts = {
  'SNMP_STATUS.READING_DATA': 'Reading data',
  'SNMP_STATUS.CHECKING': 'Checking',
  'DEVICE.SNMP_BANNER.NOT_FOUND.TITLE': 'No SNMP found on this device',
  'DEVICE.SNMP_BANNER.NOT_FOUND.DESCRIPTION':
    'It may be switched off there, or wait for other credentials.',
  'DEVICE.SNMP_BANNER.NOT_READING_DATA.TITLE': 'The device reports nothing over SNMP',
  'DEVICE.SNMP_BANNER.NOT_READING_DATA.DESCRIPTION':
    'It answers, but does not accept the credentials.',
  'DEVICE.SNMP_BANNER.CHECKED': 'Checked {{time}}.',
  'DEVICE.SNMP_BANNER.RETRY': 'Try again',
  'DEVICE.SNMP_BANNER.EDIT': 'Edit credentials',
  'DEVICE.SNMP_BANNER.NOT_CHECKED': 'The device was not checked',
  'SNMP_SENSORS.TITLE': 'SNMP sensors',
  'SNMP_SENSORS.READ_EVERY': 'Read every {{minutes}} minutes',
  'SNMP_SENSORS.NONE': 'No value of this device is watched yet',
  'SNMP_SENSORS.NONE_HINT': 'Add one to see it here, and to be told when it changes.',
  'SNMP_SENSORS.ALERTS_OF': 'Alerts about {{name}}',
  'SNMP_SENSORS.EDIT_OF': 'Edit {{name}}',
  'SNMP_SENSORS.VERSION': 'SNMP version {{version}}',
  'SNMP_SENSORS.MIBS': ({ count }) => (count === 1 ? '1 MIB found' : `${figure(count)} MIBs found`),
  'DEVICE.DETAILS.VIGILS.EDIT_SENSOR': 'Edit sensor',
  'DEVICE.DETAILS.VIGILS.SENSOR_NAME': 'Name',
  'DEVICE.DETAILS.VIGILS.NOT_RENAMED': 'The sensor has its name as before',
  'DEVICE.DETAILS.VIGILS.NOT_DELETED': 'The sensor is still there',
  DELETE_SENSOR: 'Delete sensor',
  'DEVICE.DETAILS.VIGILS.FULL_TEXT_INFO.DESCRIPTION': 'Description',
  'DEVICE.DETAILS.VIGILS.FULL_TEXT_INFO.MIB_OID': 'MIB OID',
  'DEVICE.DETAILS.VIGILS.FULL_TEXT_INFO.NAME': 'Name',
  'DEVICE.DETAILS.VIGILS.FULL_TEXT_INFO.OID': 'OID',
  'DEVICE.DETAILS.VIGILS.FULL_TEXT_INFO.ASN1': 'ASN.1',
  'DEVICE.DETAILS.VIGILS.FULL_TEXT_INFO.LAST_UPDATE_INFO': 'Last update',
  'DEVICE.DETAILS.VIGILS.ERROR.AGENT_NOT_COMPATIBLE':
    'The collector of this site is too old to add sensors. Update it first.',
  'DEVICE.DETAILS.VIGILS.SORRY': 'Not with this collector',
  'DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ADD_SENSORS': 'Add sensors',
  'DEVICE.DETAILS.SNMP_TCP_TRIGGERS.ADD_SENSORS_DESCRIPTION': 'Ready-made sets, or single values',
  'ADD_SNMP.SINGLE': 'Single values',
  'ADD_SNMP.SINGLE_HINT': 'Pick what this device offers',
  'ADD_SNMP.FIND_CARD': 'Search by name or value',
  'ADD_SNMP.SEARCH': 'Search by name, description or OID',
  'ADD_SNMP.SUGGESTED': 'Suggested for this device',
  'ADD_SNMP.ALL': 'All that it offers',
  'ADD_SNMP.NONE': 'Nothing found',
  'ADD_SNMP.NONE_HINT': 'Try another word, or fewer letters.',
  'ADD_SNMP.NO_ROWS': 'This device has none of these now',
  'ADD_SNMP.FIRST_ONES': 'These are the first {{count}}. Search for the others.',
  'ADD_SNMP.NO_MIBS': 'This device has not reported yet what it offers.',
  'ADD_SNMP.TOLD_NOTHING': 'It was last asked {{time}}, and offers nothing.',
  'ADD_SNMP.LIMIT': '{{used}} of the {{limit}} sensors that this site may have are in use.',
  'DEVICE.DETAILS.VIGILS.MORE_INFO': 'More info',
  'ADD_SNMP.CHOOSE': 'Choose',
  'ADD_SNMP.CHOOSE_OF': 'Choose rows of {{name}}',
  'ADD_SNMP.ADD_ALL': ({ count }) => (Number(count) > 1 ? `Add all ${figure(count)}` : 'Add all'),
  'ADD_SNMP.ADDED_OF': '{{added}} of {{count}} added',
  'ADD_SNMP.NOT_ADDED': ({ count = 1 }) =>
    count === 1 ? 'The sensor was not added' : `${figure(count)} sensors were not added`,
  'OVERLAYS.AVAILABLE': counted(
    'set fits this device',
    'sets fit this device',
    'No ready-made set to add',
  ),
  'OVERLAYS.COST': counted('sensor', 'sensors'),
  'DEVICE.DETAILS.REVIEW_TEMPLATE': 'What it reads',
  'OVERLAYS.CANCEL': 'Cancel',
  'OVERLAYS.APPLY': 'Apply',
  'OVERLAYS.NOT_ADDED': 'The set was not added',
  'OVERLAYS.NO_VALUES': 'No values yet',
  'OVERLAYS.SOON': 'The first ones arrive within a few minutes.',
  'OVERLAYS.TELLS_NOTHING': 'This device does not report them.',
  'OVERLAYS.REMOVE': 'Remove',
  'OVERLAYS.REMOVE_OF': 'Remove {{name}}',
  'OVERLAYS.REMOVE_TITLE': 'Remove {{name}} from this device?',
  'OVERLAYS.REMOVE_HINT': 'Its values are not read any more, and nobody is told about them.',
  'OVERLAYS.NOT_REMOVED': 'The set is still there',
} satisfies Dictionary;

/**
 * Bound to this dictionary. The overlay components import it from here, so the keys they use have
 * to stand above.
 */
export const translate = withTexts(snmpSensorTexts);
