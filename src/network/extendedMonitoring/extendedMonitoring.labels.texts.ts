/*
 * Keeps the page's title apart, so that the module can load it without the page's other texts.
 */
import { withTexts } from '@/platform/texts';

type MonitoringLabels = typeof monitoringLabels;
declare module '@/platform/texts' {
  interface Texts extends MonitoringLabels {}
}

export const monitoringLabels = {
  'DEVICE.EXTEND_MONITORING.TITLE': 'Devices beyond the network',
};

export const translate = withTexts(monitoringLabels);
