import { withTexts } from '@/platform/texts';

type SensorTexts = typeof sensorTexts;
declare module '@/platform/texts' {
  interface Texts extends SensorTexts {}
}

export const sensorTexts = {
  'SENSORS.ADD': 'Add {{name}}',
  'SENSORS.ADDED': 'Added',
};

export const translate = withTexts(sensorTexts);
