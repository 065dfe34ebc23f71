/*
 * Keeps the one title that the route needs apart, so it loads without the larger table of texts.
 */
import { withTexts } from '@/platform/texts';

type ControllerLabels = typeof controllerLabels;
declare module '@/platform/texts' {
  interface Texts extends ControllerLabels {}
}

export const controllerLabels = {
  'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.TITLE': 'Cloud controllers',
};

export const translate = withTexts(controllerLabels);
