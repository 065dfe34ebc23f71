/*
 * Holds the D-Tools name and adds its key to the shared Texts type.
 */
import { withTexts } from '@/platform/texts';

type DtoolsLabels = typeof dtoolsLabels;
declare module '@/platform/texts' {
  interface Texts extends DtoolsLabels {}
}

export const dtoolsLabels = { 'DTOOLS.NAME': 'D-Tools' };

export const translate = withTexts(dtoolsLabels);
