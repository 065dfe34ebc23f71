import { capitalized } from '@/platform/capitalized';
import { hasText } from '@/platform/texts';
import type { ScriptRun } from '@/requests/scripts/scriptRecords';
import { translate } from './scripts.texts';

/** How a run has ended, in words. */
export function outcomeText({ outcome, error_type }: ScriptRun): string {
  const key = `CUSTOM_DRIVERS.OUTCOME_POPUP.ERROR_TYPES.${error_type}`;
  if (error_type) return hasText(key) ? translate(key) : error_type;
  const text = outcome || translate('SCRIPTS.NO_OUTCOME');
  return capitalized(text);
}
