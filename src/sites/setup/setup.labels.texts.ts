/*
 * Holds the title of the set-up page and adds its key to the Texts type.
 */
import { withTexts } from '@/platform/texts';

type SetupLabels = typeof setupLabels;
declare module '@/platform/texts' {
  interface Texts extends SetupLabels {}
}

export const setupLabels = { 'AGENT_DISCOVERY.TITLE': 'Add a site' };

export const translate = withTexts(setupLabels);
