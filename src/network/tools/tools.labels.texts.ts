import { withTexts } from '@/platform/texts';

type ToolsLabels = typeof toolsLabels;
declare module '@/platform/texts' {
  interface Texts extends ToolsLabels {}
}

export const toolsLabels = {
  'TOOLS.TITLE': 'Tools',
  'TOOLS.NETWORK_INFO': 'Network information',
};

export const translate = withTexts(toolsLabels);
