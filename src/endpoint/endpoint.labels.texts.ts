/*
 * Holds the endpoint labels and merges their keys into the shared `Texts` type.
 */
import { withTexts } from '@/platform/texts';

type EndpointLabels = typeof endpointLabels;
declare module '@/platform/texts' {
  interface Texts extends EndpointLabels {}
}

export const endpointLabels = {
  BRONTEL_FOR_BUSINESS: 'Brontel for Business',
};

export const translate = withTexts(endpointLabels);
