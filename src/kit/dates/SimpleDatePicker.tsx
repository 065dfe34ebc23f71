import { useEffect, useState } from 'react';
import { type Instant, now } from '@/platform/dates';
import { Box } from '../Box';
import { Label } from '../Label';
import { DatePicker } from './DatePicker';
import { translate } from './dates.texts';

interface SimpleDatePickerProps {
  /** The present time unless told otherwise. */
  defaultSelectedDate?: Instant;
  /** Told at once about the first date, then about each choice. It stays the same between renders. */
  onChange(tag: 'customDateSelected', date: Date): void;
  isDisabled?: boolean;
  title?: string;
  maxDate?: Date;
}

/** One date, which it keeps itself. */
export function SimpleDatePicker({
  defaultSelectedDate,
  onChange,
  isDisabled = false,
  title = translate('DATES.CUSTOM_TIME_FRAME'),
  maxDate,
}: SimpleDatePickerProps) {
  const [date, setDate] = useState(() => new Date(defaultSelectedDate ?? now()));
  useEffect(() => onChange('customDateSelected', date), [date, onChange]);
  return (
    <Box flexDirection="column" gap={1}>
      <Label size="light" fontStyle="bold">
        {title}
      </Label>
      <DatePicker
        aria-label={title}
        value={date}
        onChange={setDate}
        max={maxDate}
        disabled={isDisabled}
      />
    </Box>
  );
}
