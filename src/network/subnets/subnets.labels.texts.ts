/*
 * Keeps the title of the subnets in a dictionary of its own, apart from the longer texts.
 */
import { withTexts } from '@/platform/texts';

type SubnetLabels = typeof subnetLabels;
declare module '@/platform/texts' {
  interface Texts extends SubnetLabels {}
}

export const subnetLabels = {
  'DEVICE.EXTEND_MONITORING.EXTERNAL_SUBNET.NAME': 'External subnets',
};

export const translate = withTexts(subnetLabels);
