/*
 * Holds the wording for adding sensors and for the age of a reading, merged into the shared
 * `Texts`.
 */
import { withTexts } from '@/platform/texts';

type SensorTexts = typeof sensorTexts;
declare module '@/platform/texts' {
  interface Texts extends SensorTexts {}
}

export const sensorTexts = {
  'SENSORS.ADD': 'Add {{name}}',
  ADDED: 'Added',
  'SNMP_SENSORS.UPDATED': 'Updated {{time}}',
  'SNMP_SENSORS.NOT_READ': 'Not read yet',
};

export const translate = withTexts(sensorTexts);
