/*
 * Two number inputs that together make one filter value. Each change passes on the new bound along
 * with the other one as it stands, so neither input erases the other.
 */
import { NumberInput } from '@/kit/NumberInput';
import type { FilterControlProps } from '@/kit/table/column';
import { translate } from './table.texts';

/** The lowest and the highest value that pass; an empty one doesn't count. */
export type Range = readonly [least: string, most: string];

export function RangeFilter({ title, value, onChange }: FilterControlProps) {
  const [least, most] = (value as Range | undefined) ?? ['', ''];
  // With both bounds empty the filter is lifted by passing undefined. The bounds are strings, so
  // '0' is a real bound: ['0', ''] stays a filter.
  const change = (next: Range) => onChange(next.some(Boolean) ? next : undefined);
  return (
    <span className="tvx-range-filter">
      <NumberInput
        aria-label={translate('MONITORING_TABLE.AT_LEAST', { title })}
        placeholder={translate('MONITORING_TABLE.FROM')}
        value={least}
        onChange={({ target }) => change([target.value, most])}
      />
      <NumberInput
        aria-label={translate('MONITORING_TABLE.AT_MOST', { title })}
        placeholder={translate('MONITORING_TABLE.TO')}
        value={most}
        onChange={({ target }) => change([least, target.value])}
      />
    </span>
  );
}
