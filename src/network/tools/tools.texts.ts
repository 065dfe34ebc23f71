import { withTexts } from '@/platform/texts';

type ToolsTexts = typeof toolsTexts;
declare module '@/platform/texts' {
  interface Texts extends ToolsTexts {}
}

export const toolsTexts = {
  'TOOLS.TABS': 'Tools',
  'TOOLS.INFO': 'Info',
  'TOOLS.ROUTE': 'Route Analysis',
  'TOOLS.SPEED': 'Speed Test',
  'TOOLS.DOWNTIME': 'Downtime',
  'TOOLS.ALERTS': 'Alerts',
  SORRY: 'Sorry',
  'TOOLS.SITE': 'Site',
  'TOOLS.INTERNET': 'Internet',
};

export const translate = withTexts(toolsTexts);
