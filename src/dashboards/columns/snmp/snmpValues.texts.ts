/*
 * Holds the English texts of the SNMP components and makes their keys known to the type checker as
 * well as at run time. The declaration below merges the keys into the shared Texts interface,
 * while withTexts takes the texts themselves and gives back the translate that the components
 * import. Both derive from the same object, so a text is added in one place.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

/**
 * Taken from the object further down; as this is a type only, the order of the two doesn't matter
 * at run time.
 */
type SnmpValuesTexts = typeof snmpValuesTexts;
/**
 * Merges with the interface of that module instead of replacing it. This works only because this
 * file is itself a module, by its imports and exports.
 */
declare module '@/platform/texts' {
  interface Texts extends SnmpValuesTexts {}
}

/**
 * Several callers put their keys together from a prefix and an ending, so a search for a whole key
 * may find no use of it. The names in double braces must match what callers pass: inspected 3 and
 * total 10 are meant to read "3 of 10 devices". The device count is made by counted, and its
 * callers pass a count.
 */
export const snmpValuesTexts = {
  'MONITORING_DASHBOARDS.WIDGETS.SELECT_PROPERTIES_MODAL.ADD_SNMP_SENSOR_BUTTON.TITLE':
    'Add an SNMP value',
  'MONITORING_DASHBOARDS.WIDGETS.SELECT_PROPERTIES_MODAL.ADD_SNMP_SENSOR_BUTTON.SUBTITLE':
    'Watches more of these devices, and shows it as a column',
  'MONITORING_DASHBOARDS.WIDGETS.SELECT_PROPERTIES_MODAL.NO_SNMP_SENSOR_FOR_DEVICE':
    'These devices aren’t watched for any value yet.',
  'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.TITLE': 'Add SNMP values',
  'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.SEARCH_PLACEHOLDER':
    'Search by name, OID or description',
  'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.NO_MIB_ERROR.NOT_BEEN_ABLE_TO_RETRIEVE_MIB':
    'These devices don’t report what they offer',
  'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.NO_MIB_ERROR.CAN_STILL_ADD_MANUAL_OID':
    'A value whose OID you know can be added all the same. For help, write to',
  'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.DEFINE_CUSTOM_SENSOR_BUTTON.TITLE':
    'A value by its OID',
  'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.DEFINE_CUSTOM_SENSOR_BUTTON.SUBTITLE':
    'For what isn’t in this list',
  'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.DEFINE_CUSTOM_SENSOR_POPUP.SUBTITLE':
    'All devices of the table are watched for it.',
  'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.DEFINE_CUSTOM_SENSOR_POPUP.SENSOR_NAME':
    'Name',
  'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.DEFINE_CUSTOM_SENSOR_POPUP.OUTPUT_TYPE':
    'It is',
  'MONITORING_DASHBOARDS.SNMP_COLUMN.DEVICE_COUNT': counted('device', 'devices', 'no device'),
  'MONITORING_DASHBOARDS.SNMP_COLUMN.COLUMN_POPUP_SUBTITLE.MIB': 'MIB',
  'MONITORING_DASHBOARDS.SNMP_COLUMN.COLUMN_POPUP_SUBTITLE.OID': 'OID',
  MORE_DOTS: 'More…',
  'SNMP_VALUES.DESCRIPTION': 'Description',
  'SNMP_VALUES.TEXT': 'A text',
  'SNMP_VALUES.NUMBER': 'A number',
  'SNMP_VALUES.ENUM': 'One of several words',
  'SNMP_VALUES.WRONG_OID': 'Enter an OID such as 1.3.6.1.2.1.1.3.0',
  'SNMP_VALUES.NOT_ADDED': 'Not all devices are watched for “{{name}}”',
  'SNMP_VALUES.COLUMNS': 'Columns',
  'SNMP_VALUES.COLUMNS_OF': 'Columns of {{name}}',
  'SNMP_VALUES.CHOOSE': 'Choose',
  'SNMP_VALUES.CHOOSE_OF': 'Choose rows of {{name}}',
  'SNMP_VALUES.INDEX': 'Row {{index}}',
  'MONITORING_DASHBOARDS.WIDGETS.SELECT_PROPERTIES_MODAL.SNMP_COLUMN_POPUP.RETRIEVING_DATA_DEVICE':
    'Asking the devices for their rows',
  'MONITORING_DASHBOARDS.WIDGETS.SELECT_PROPERTIES_MODAL.SNMP_COLUMN_POPUP.INSPECTED_DEVICES':
    '{{inspected}} of {{total}} devices',
  'MONITORING_DASHBOARDS.WIDGETS.SELECT_PROPERTIES_MODAL.SNMP_COLUMN_POPUP.NO_INDEX_FOUND':
    'No device that is online has such a value',
};

/**
 * Runs when the module is first loaded, which is why addSensorToDevices imports this file without
 * taking anything from it: it hands a key from here to writeAll and never calls translate.
 */
export const translate = withTexts(snmpValuesTexts);
