/*
 * Holds the map's title and link label apart from its other texts, for code that runs without the
 * map loaded.
 */
import { withTexts } from '@/platform/texts';

type MapLabels = typeof mapLabels;
declare module '@/platform/texts' {
  interface Texts extends MapLabels {}
}

export const mapLabels = {
  'NETWORK_TOPOLOGY.TITLE': 'Network map',
  'NETWORK_TOPOLOGY.LINK': 'Link',
};

export const translate = withTexts(mapLabels);
