/*
 * Decides from a value's label and unit how it is shown: as a bar, a file size, a span of time, a
 * date or plain text. `DriverValueLabel` draws the bar itself and leaves the rest to `valueText`,
 * which also serves where only text is wanted.
 */
import { variableTimeText } from '@/components/variables/variableTime';
import { Label } from '@/kit/Label';
import { ProgressBar } from '@/kit/status/ProgressBar';
import { humanFileSize } from '@/kit/values/humanFileSize';
import { isNumeric } from '@/kit/values/isNumeric';
import { scaleToClosestTime } from '@/kit/values/scaleToClosestTime';

export interface ShownValue {
  value: string;
  label?: string | undefined;
  unit?: string | null | undefined;
  agentTimezone?: string | undefined;
}

/** A value that a script shows; its name and its unit say what kind of value it is. */
export function DriverValueLabel({ value, label = '', unit, agentTimezone }: ShownValue) {
  if (isPercentage(label, unit) && isNumeric(value)) {
    return <ProgressBar filledPercentage={value} />;
  }
  return <Label ellipsis>{valueText({ value, label, unit, agentTimezone })}</Label>;
}

/** What has no name is told as it was shown. */
const isPercentage = (label: string, unit: ShownValue['unit']) =>
  label !== '' && (label.endsWith('%') || unit === '%');

export function valueText({ value, label = '', unit, agentTimezone }: ShownValue): string {
  // A percentage that is no number stays as it is: "n/a" with the unit "%" does not become "n/a
  // %".
  if (isPercentage(label, unit) && !isNumeric(value)) return value;
  const isSize =
    (label.endsWith('byte') && unit === 'byte') || (label.endsWith('bytes') && unit === 'bytes');
  if (isSize) return humanFileSize(value);
  // The label alone is enough here: "Uptime seconds" is scaled whatever its unit.
  if (/seconds?$/.test(label) || (label && unit === 'second')) return scaleToClosestTime(value);
  if (label.endsWith('DATETIME')) return variableTimeText(value, agentTimezone);
  return unit ? `${value} ${unit}` : value;
}
