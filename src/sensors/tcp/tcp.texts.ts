/*
 * Holds the English texts of the TCP screens and makes the translate function that these screens
 * share. The type of the table is merged into the common Texts interface, so a key added here is
 * known there without a second list.
 */
import { withTexts } from '@/platform/texts';

type TcpTexts = typeof tcpTexts;
/**
 * This merges into the interface of that module and leaves its other members as they are.
 */
declare module '@/platform/texts' {
  interface Texts extends TcpTexts {}
}

/**
 * Names in double braces are filled from the values passed along, so they must match the callers:
 * { port: 80 } turns "Offline, port {{port}}" into "Offline, port 80". TcpSensorRow puts the keys
 * for ONLINE and WAS_ONLINE together from parts, so a search for the full key misses that use.
 */
export const tcpTexts = {
  'DEVICE.DETAILS.TCP_TRIGGERS.TITLE': 'TCP services',
  'DEVICE.DETAILS.TCP_TRIGGERS.ADD_FIRST_TRIGGER': 'No service is watched yet',
  'DEVICE.DETAILS.TCP_TRIGGERS.LONG_DESCRIPTION':
    'The collector tries a port of this device again and again, and tells when nothing answers.',
  'DEVICE.DETAILS.SNMP_TCP_TRIGGERS.TCP_SERVICES.SENSORS_SAMPLE_TIME':
    'Checked every {{minutes}} minutes',
  'DEVICE.DETAILS.ADD_AN_VIGIL.TCP': 'Add TCP service',
  'DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.SEARCH': 'Search by name or port',
  'DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.CHOOSE_PORT': 'Choose port',
  'DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.NOT_ADDED': 'The service is not watched',
  'DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.WATCHED': 'This port is watched already',
  'DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.PORT': 'Port',
  'DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.CUSTOM': 'Custom service',
  'DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.CUSTOM_TCP_SERVICE_NAME': 'Custom service, port {{port}}',
  'DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.UNKNOWN': 'Service on port {{port}}',
  'DEVICE.DETAILS.VIGILS.SHOW': 'Show all',
  'DEVICE.DETAILS.VIGILS.ADD': 'Add',
  'DEVICE.DETAILS.VIGILS.ONLINE': 'Online, port {{port}}',
  'DEVICE.DETAILS.VIGILS.WAS_ONLINE': 'Was online, port {{port}}',
  'DEVICE.DETAILS.VIGILS.OFFLINE': 'Offline, port {{port}}',
  'DEVICE.DETAILS.VIGILS.NOT_TRIED': 'Port {{port}}',
  'DEVICE.DETAILS.VIGILS.REMOVE_TCP_SERVICE': 'Stop watching {{name}}',
  'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.DELETE_TCP_SERVICE.TITLE': 'Stop watching {{serviceName}}?',
  'DEVICE.DETAILS.VIGILS.WANT_REMOVE_TCP_SERVICE':
    'Nobody is told any more when it stops answering.',
  'DEVICE.DETAILS.VIGILS.YES_REMOVE': 'Stop watching',
  'DEVICE.DETAILS.VIGILS.CANNOT_DELETE_SELECTED_TCP_SERVICE': 'The service is still watched',
};

export const translate = withTexts(tcpTexts);
