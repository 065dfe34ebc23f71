/*
 * Puts two date fields side by side and keeps their order. The caller holds both dates and gets
 * both with each change, also the one that stayed the same.
 */
import { Box } from '../Box';
import { Label } from '../Label';
import { DatePicker } from './DatePicker';
import { translate } from './dates.texts';

interface RangeDatePickerProps {
  /**
   * Either end may be missing; the other can be chosen all the same.
   */
  selectedStart: Date | undefined;
  selectedEnd: Date | undefined;
  onChange(start: Date | undefined, end: Date | undefined): void;
  /** The bounds of both dates. */
  minDate?: Date;
  maxDate?: Date;
  title?: string;
}

/** A period from one date to another. A start after the end takes the end along. */
export function RangeDatePicker({
  selectedStart,
  selectedEnd,
  onChange,
  minDate,
  maxDate,
  title = translate('DATES.CUSTOM_TIME_FRAME'),
}: RangeDatePickerProps) {
  // Given to both calendars, so each can show the whole period and not just its own end.
  const marked = { from: selectedStart, to: selectedEnd };
  const from = translate('DATES.FROM');
  const to = translate('DATES.TO');
  // The start is bounded by `maxDate` and not by the end, so it can move past it: with March 10 to
  // March 20, a start of March 22 makes both March 22. The end can't go before the start, which is
  // its `min`.
  return (
    <Box flexDirection="column" gap={1} data-testid="RangeDatePickerStart">
      <Label size="light" fontStyle="bold">
        {title}
      </Label>
      <Box gap="sm">
        <DatePicker
          data-testid="datePickerStart"
          aria-label={`${title}, ${from}`}
          prefix={from}
          value={selectedStart}
          marked={marked}
          min={minDate}
          max={maxDate}
          onChange={(start) =>
            onChange(start, selectedEnd && selectedEnd < start ? start : selectedEnd)
          }
        />
        <DatePicker
          data-testid="datePickerEnd"
          aria-label={`${title}, ${to}`}
          prefix={to}
          value={selectedEnd}
          marked={marked}
          min={selectedStart ?? minDate}
          max={maxDate}
          onChange={(end) => onChange(selectedStart, end)}
        />
      </Box>
    </Box>
  );
}
