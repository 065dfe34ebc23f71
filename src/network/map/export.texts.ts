/*
 * Holds the texts for exporting the map and builds a translate function from them. Their keys are
 * merged into the shared Texts interface, so a key added here is known to the compiler without a
 * second list.
 */
import { withTexts } from '@/platform/texts';

type ExportTexts = typeof exportTexts;
declare module '@/platform/texts' {
  interface Texts extends ExportTexts {}
}

export const exportTexts = {
  'NETWORK_TOPOLOGY.DOWNLOAD_MAP.EXPORT': 'Export',
  'NETWORK_TOPOLOGY.DOWNLOAD_MAP.PICTURE': 'Picture',
  'NETWORK_TOPOLOGY.DOWNLOAD_MAP.DRAWING': 'Drawing',
  'NETWORK_TOPOLOGY.DOWNLOAD_MAP.SHEET': 'Diagram sheet',
  'NETWORK_TOPOLOGY.DOWNLOAD_MAP.GENERATING': 'Generating map...',
  'NETWORK_TOPOLOGY.DOWNLOAD_MAP.CANT_DOWNLOAD_MAP': 'The map could not be saved',
};

export const translate = withTexts(exportTexts);
