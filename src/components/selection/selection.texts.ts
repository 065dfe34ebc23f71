/*
 * Holds the texts around a selection and merges their keys into the shared `Texts` type.
 */
import { withTexts } from '@/platform/texts';

type SelectionTexts = typeof selectionTexts;
declare module '@/platform/texts' {
  interface Texts extends SelectionTexts {}
}

/**
 * `SelectionFrame` fills in `{{title}}`.
 */
export const selectionTexts = {
  'SELECTION.CHOOSE_ACTION': 'Show details',
  'SELECTION.END': 'Clear the selection',
  'SELECTION.HEARD': '{{title}}. Press Enter to see what can be done.',
};

export const translate = withTexts(selectionTexts);
