/*
 * Holds the wording that leads to a device's documentation: it names the system if
 * `documentationName` is truthy and stays general otherwise.
 */
import { withTexts } from '@/platform/texts';

type DocumentationTexts = typeof documentationTexts;
declare module '@/platform/texts' {
  interface Texts extends DocumentationTexts {}
}

export const documentationTexts = {
  'DEVICE.DETAILS.SEE_DEVICE_IN_SYSTEM': ({
    documentationName,
  }: {
    documentationName?: unknown;
  }) => (documentationName ? `See it in ${documentationName}` : 'See its documentation'),
};

export const translate = withTexts(documentationTexts);
