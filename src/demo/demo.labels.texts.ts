/*
 * Holds the demo's title and adds its key to the shared text type.
 */
import { withTexts } from '@/platform/texts';

type DemoLabels = typeof demoLabels;
declare module '@/platform/texts' {
  interface Texts extends DemoLabels {}
}

export const demoLabels = {
  'DEMO.TITLE': 'Demo',
};

export const translate = withTexts(demoLabels);
