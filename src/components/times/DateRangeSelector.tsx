/*
 * Shows two date pickers for one period and keeps the pair in its own state. A choice in either
 * goes through `withStart` or `withEnd`, which work out the whole new range, and then through
 * `change`, which stores it and tells the parent.
 */
import { useState } from 'react';
import { Box } from '@/kit/Box';
import { DatePicker } from '@/kit/dates/DatePicker';
import { translate } from '@/kit/dates/dates.texts';
import { Label } from '@/kit/Label';
import { now } from '@/platform/dates';
import { isNativeApp } from '@/platform/platformDetector';
import { type DateRange, daysBefore, withEnd, withStart } from './dateRange';

interface DateRangeSelectorProps {
  title?: string | undefined;
  disabled?: boolean | undefined;
  /**
   * Read on mount only, like `initEndDate`: a later value doesn't move the range.
   */
  initStartDate?: Date | undefined;
  initEndDate?: Date | undefined;
  /**
   * Also called when a new end has moved the start.
   */
  minDateSelectedCallback?: ((date: Date) => void) | undefined;
  maxDateSelectedCallback?: ((date: Date) => void) | undefined;
  minAvailableDate?: Date | undefined;
  /** Without it a period starts yesterday at the latest, and ends today. */
  maxAvailableDate?: Date | undefined;
}

/** The time frame of classic reports and histories; one date moves the other rather than refuse. */
export function DateRangeSelector({
  title = translate('DATES.CUSTOM_TIME_FRAME'),
  disabled,
  initStartDate,
  initEndDate,
  minDateSelectedCallback,
  maxDateSelectedCallback,
  minAvailableDate,
  maxAvailableDate,
}: DateRangeSelectorProps) {
  // Taken anew on each render, so the limits of the pickers follow the day while the stored range
  // stays.
  const today = new Date(now());
  const [range, setRange] = useState<DateRange>(() => {
    // With an end alone the start is today for the moment, and the check below moves it if that
    // end is earlier. With neither date the period reaches back 7 days in the native app and 30
    // elsewhere.
    const from = initStartDate ?? (initEndDate ? today : daysBefore(today, isNativeApp() ? 7 : 30));
    const to = initEndDate ?? today;
    // An end alone may lie in the past.
    return from > to ? withEnd({ from, to }, to) : { from, to };
  });

  function change(next: DateRange) {
    setRange(next);
    // Dates are compared by identity, so a side that didn't move must keep its `Date` object; a
    // copy of the same time would be told as a change. `range` is still the former one here, since
    // `setRange` only shows in the next render.
    if (next.from !== range.from) minDateSelectedCallback?.(next.from);
    if (next.to !== range.to) maxDateSelectedCallback?.(next.to);
  }

  const shared = { disabled, min: minAvailableDate, marked: range };
  return (
    <Box flexDirection="column" gap={1}>
      <Label size="light" fontStyle="bold">
        {title}
      </Label>
      <Box gap="sm">
        <DatePicker
          {...shared}
          aria-label={`${title}, ${translate('DATES.FROM')}`}
          prefix={translate('DATES.FROM')}
          value={range.from}
          max={maxAvailableDate ?? daysBefore(today, 1)}
          onChange={(from) => change(withStart(range, from))}
        />
        <DatePicker
          {...shared}
          aria-label={`${title}, ${translate('DATES.TO')}`}
          prefix={translate('DATES.TO')}
          value={range.to}
          max={maxAvailableDate ?? today}
          onChange={(to) => change(withEnd(range, to))}
        />
      </Box>
    </Box>
  );
}
