/*
 * Holds the labels that tabs and page titles share, and merges their keys into `Texts`.
 */
import { withTexts } from '@/platform/texts';

type SensorLabels = typeof sensorLabels;
declare module '@/platform/texts' {
  interface Texts extends SensorLabels {}
}

export const sensorLabels = {
  'SENSORS.TITLE': 'Sensors',
  'SENSORS.SNMP': 'SNMP',
  'SENSORS.TCP': 'TCP',
};

export const translate = withTexts(sensorLabels);
