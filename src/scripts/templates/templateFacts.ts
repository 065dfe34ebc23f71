import type { ScriptTemplate } from '@/requests/scripts/scriptRecords';
import { translate } from '../scripts.texts';

/** "['6', '2']" is a text that holds a list: its first number counts. */
function firstNumber(list = ''): number {
  const [first = ''] = list.replace(/[[\]']/g, '').split(',');
  return Number(first);
}

/** How many readings a device will have with it, as far as anybody knows. */
export function readingsEstimate({
  expected_variables,
}: Pick<ScriptTemplate, 'expected_variables'>): string {
  const { independent, table } = expected_variables ?? {};
  const sum = firstNumber(independent) + firstNumber(table);
  return sum > 0 ? `${sum}+` : translate('SCRIPTS.TEMPLATE.UNKNOWN');
}

/** "5 mins", "1.5 hrs". */
export const periodText = (seconds: number): string =>
  seconds >= 3600
    ? translate('DEVICE.DETAILS.DRIVER.SAMPLE_TIME.COUNT_HOURS', { hours: seconds / 3600 })
    : translate('DEVICE.DETAILS.DRIVER.SAMPLE_TIME.COUNT_MINUTES', { minutes: seconds / 60 });
