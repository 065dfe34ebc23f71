/*
 * Keeps the one label needed outside the reports screen apart from its other texts.
 */
import { withTexts } from '@/platform/texts';

type ReportLabels = typeof reportLabels;
declare module '@/platform/texts' {
  interface Texts extends ReportLabels {}
}

export const reportLabels = {
  'SITE.REPORTS': 'Reports',
};

export const translate = withTexts(reportLabels);
