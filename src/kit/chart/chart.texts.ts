/*
 * Holds the chart's own texts and adds their keys to the shared `Texts` type, so a new key needs
 * only an entry here.
 */
import { withTexts } from '@/platform/texts';

type ChartTexts = typeof chartTexts;
declare module '@/platform/texts' {
  interface Texts extends ChartTexts {}
}

export const chartTexts = {
  'CHART.EMPTY': 'Nothing was measured in this period',
  'CHART.FROM': 'From',
  'CHART.MISSING_VALUES': 'Missing values',
  'CHART.RESET_ZOOM': 'Show all',
  'CHART.SHOW': 'Show',
  'CHART.ZOOM_TO': 'Zoom to',
};

export const translate = withTexts(chartTexts);
