import { useState } from 'react';
import { Segments } from '@/kit/Segments';

/** `offset` counts in days; a year has 360, twelve months of 30. */
export const dayUnits = {
  '1d': { name: '1D', extended_name: '1 Day', offset: 1 },
  '1w': { name: '7D', extended_name: '1 Week', offset: 7 },
  '1m': { name: '1M', extended_name: '1 Month', offset: 30 },
  '3m': { name: '3M', extended_name: '3 Months', offset: 90 },
  '6m': { name: '6M', extended_name: '6 Months', offset: 180 },
  '1y': { name: '1Y', extended_name: '1 Year', offset: 360 },
} as const;

export type DayUnitId = keyof typeof dayUnits;
type DayUnit = (typeof dayUnits)[DayUnitId];

interface TimeIntervalUnitsProps {
  /** Stands above; where a heading tells it already, an `aria-label` takes its place. */
  title?: string | undefined;
  'aria-label'?: string | undefined;
  /** "1 Week" instead of "7D". */
  isLong?: boolean | undefined;
  /** Without it, the selector keeps the choice itself. */
  value?: DayUnitId | undefined;
  onChange: (id: DayUnitId, unit: DayUnit) => void;
  disabledUnits?: readonly DayUnitId[] | undefined;
  visibleUnits?: readonly DayUnitId[] | undefined;
}

/** The time span of a chart or a history. */
export function TimeIntervalUnits({
  title,
  'aria-label': label,
  isLong = false,
  value,
  onChange,
  disabledUnits = [],
  visibleUnits = Object.keys(dayUnits) as DayUnitId[],
}: TimeIntervalUnitsProps) {
  const [chosen, choose] = useState<DayUnitId>();
  return (
    <Segments
      title={title}
      aria-label={label}
      choices={(Object.keys(dayUnits) as DayUnitId[])
        .filter((id) => visibleUnits.includes(id))
        .map((id) => ({
          value: id,
          label: isLong ? dayUnits[id].extended_name : dayUnits[id].name,
          hint: dayUnits[id].extended_name,
          disabled: disabledUnits.includes(id),
        }))}
      value={value ?? chosen}
      onChange={(id) => {
        choose(id);
        onChange(id, dayUnits[id]);
      }}
    />
  );
}
