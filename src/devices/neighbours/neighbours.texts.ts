/*
 * Holds the texts of the neighbours tab, adds their keys to the platform's text type and makes the
 * translate function for them.
 */
import { withTexts } from '@/platform/texts';

type NeighboursTexts = typeof neighboursTexts;
declare module '@/platform/texts' {
  interface Texts extends NeighboursTexts {}
}

export const neighboursTexts = {
  'DEVICE.NEIGHBOURS.TITLE': 'Neighbours',
  'DEVICE.NEIGHBOURS.UPLINK': 'Uplink',
  'DEVICE.NEIGHBOURS.NONE': 'Nothing is known to be connected to it',
};

export const translate = withTexts(neighboursTexts);
