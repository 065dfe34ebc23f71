/*
 * Supplies the titles that the routes and the site tab name by key, and adds them to the shared
 * text types.
 */
import { withTexts } from '@/platform/texts';

type DevicesLabels = typeof devicesLabels;
declare module '@/platform/texts' {
  interface Texts extends DevicesLabels {}
}

export const devicesLabels = {
  'DEVICE.IGNORED.TITLE': 'Ignored devices',
  DEVICES: 'Devices',
};

export const translate = withTexts(devicesLabels);
