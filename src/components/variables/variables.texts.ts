/*
 * Holds the wording for variables and binds a translate function to it. The keys are merged into
 * the Texts interface of the platform.
 */
import { withTexts } from '@/platform/texts';

type VariableTexts = typeof variableTexts;
declare module '@/platform/texts' {
  interface Texts extends VariableTexts {}
}

/**
 * Names in double braces are places for values that the caller gives.
 */
export const variableTexts = {
  NO: 'No',
  'OS_INFORMATION.FOUND': '{{count}} found',
  'OS_INFORMATION.LAST_UPDATE': 'Last update {{time}}',
  'CALL_TO_ACTION_BUTTONS.DETAILS': 'Details',
  'CALL_TO_ACTION_BUTTONS.HISTORY': 'History',
  'CALL_TO_ACTION_BUTTONS.MONITORING': 'Alerts',
  'HISTORY_MODAL.VALUE_OF_ROW': '{{column}} of {{row}}',
  'HISTORY_MODAL.LAST_CHANGE_TIME': 'Last change',
  'HISTORY_MODAL.EMPTY': 'No values in this period',
  'HISTORY_MODAL.EMPTY_HINT': 'Choose a longer one, or come back once the value has changed.',
};

export const translate = withTexts(variableTexts);
