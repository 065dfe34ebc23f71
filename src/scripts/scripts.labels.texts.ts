import { withTexts } from '@/platform/texts';

type ScriptLabels = typeof scriptLabels;
declare module '@/platform/texts' {
  interface Texts extends ScriptLabels {}
}

/** What the browser's tab says: it is there before the screen. */
export const scriptLabels = {
  'SCRIPTS.TITLE': 'Scripts',
};

export const translate = withTexts(scriptLabels);
