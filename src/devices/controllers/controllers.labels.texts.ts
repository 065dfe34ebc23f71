/*
 * Holds the titles of the node lists apart from the other texts, so routes and tiles can load them
 * alone.
 */
import { withTexts } from '@/platform/texts';

type ControllerLabels = typeof controllerLabels;
declare module '@/platform/texts' {
  interface Texts extends ControllerLabels {}
}

export const controllerLabels = {
  'CONTROLLERS.ZIGBEE': 'Zigbee devices',
  'CONTROLLERS.CRESNET': 'Cresnet devices',
};

export const translate = withTexts(controllerLabels);
