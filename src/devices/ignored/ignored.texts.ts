/*
 * Holds the texts around ignored devices and a translate function bound to them.
 */
import { withTexts } from '@/platform/texts';

type IgnoredTexts = typeof ignoredTexts;
/**
 * Merging the keys into the shared interface makes them known to its other users, so a renamed key
 * shows up in type checks.
 */
declare module '@/platform/texts' {
  interface Texts extends IgnoredTexts {}
}

export const ignoredTexts = {
  'DEVICE.IGNORED.BACK': 'Devices',
  'DEVICE.IGNORED.HINT': 'Lists and figures of the site leave them out.',
  'DEVICE.IGNORED.STOP': 'Show again',
  'DEVICE.IGNORED.STOP_FOR': 'Show again: {{name}}',
  'DEVICE.IGNORED.NOT_STOPPED': 'The device is still ignored',
  'DEVICE.IGNORED.NONE': 'No device is ignored',
};

export const translate = withTexts(ignoredTexts);
