import { withTexts } from '@/platform/texts';

type MapLabels = typeof mapLabels;
declare module '@/platform/texts' {
  interface Texts extends MapLabels {}
}

export const mapLabels = {
  'NETWORK_TOPOLOGY.TITLE': 'Network map',
  'NETWORK_TOPOLOGY.LINK': 'Link',
  'NETWORK_TOPOLOGY.INTERNET_ACCESS': 'Internet access',
};

export const translate = withTexts(mapLabels);
