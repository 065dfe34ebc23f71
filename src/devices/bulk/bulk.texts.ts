import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

type BulkTexts = typeof bulkTexts;
declare module '@/platform/texts' {
  interface Texts extends BulkTexts {}
}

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
  'EDIT_COLUMN.CHANGED': counted('device changed', 'devices changed'),
  'EDIT_COLUMN.REFUSED': counted('device was not changed', 'devices were not changed'),
  'MANAGE.AGENTS_MAX_SHARED_ALERTS': 'These sites can have no more shared alerts:',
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
  'EDIT_COLUMN.SNMP': 'SNMP version',
  'EDIT_COLUMN.NOT_READ': 'The devices could not be read',
  'MANAGE.NOT_SUPPORT_SNMPv3':
    'The collectors of these sites are too old for SNMP version 3. Update them first:',
  'EDIT_COLUMN.SNMP_COMMUNITIES': 'SNMP communities, read / write',
};

export const translate = withTexts(bulkTexts);
