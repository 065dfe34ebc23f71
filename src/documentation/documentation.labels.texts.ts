/*
 * Makes the two page titles known to the shared texts, apart from the larger table of the screens.
 */
import { withTexts } from '@/platform/texts';

type DocumentationLabels = typeof documentationLabels;
declare module '@/platform/texts' {
  interface Texts extends DocumentationLabels {}
}

export const documentationLabels = {
  'DOCUMENTATION.TITLE': 'Documentation',
  'DOCUMENTATION.DEVICES': 'Matched devices',
};

export const translate = withTexts(documentationLabels);
