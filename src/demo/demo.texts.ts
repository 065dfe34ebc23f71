/*
 * Holds the wording of the demo's strip and adds its keys to the shared text type.
 */
import { withTexts } from '@/platform/texts';

type DemoTexts = typeof demoTexts;
declare module '@/platform/texts' {
  interface Texts extends DemoTexts {}
}

export const demoTexts = {
  'DEMO.NAME': 'Demo.',
  'DEMO.PASSES': 'Changes are lost when you leave.',
  'DEMO.SIGN_UP': 'Create an account',
};

export const translate = withTexts(demoTexts);
