/*
 * Holds the title of the device page, and adds its key to the known `Texts`.
 */
import { withTexts } from '@/platform/texts';

type DetailLabels = typeof detailLabels;
declare module '@/platform/texts' {
  interface Texts extends DetailLabels {}
}

export const detailLabels = {
  'DEVICE.DETAILS.DEVICE_DETAILS': 'Device details',
};

export const translate = withTexts(detailLabels);
