import { type ReactNode, Suspense, useState } from 'react';
import { formatInTimezone } from '@/platform/dates';
import { translate } from '@/platform/texts';
import { Box } from '../Box';
import { Button } from '../Button';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import { AnchoredLayer } from '../layers/AnchoredLayer';
import { lazyPart } from '../lazyPart';
import { PartMissing } from '../PartMissing';
import { SvgIcon } from '../SvgIcon';
import type { CalendarProps } from './Calendar';
import './DatePicker.css';

const Calendar = lazyPart(async () => (await import('./Calendar')).Calendar, PartMissing);

export interface DatePickerProps extends CalendarProps {
  /** What the date is, for who can't see the heading above it. */
  'aria-label': string;
  /** Stands before the date, such as "From". */
  prefix?: ReactNode;
  disabled?: boolean | undefined;
  className?: string | undefined;
  'data-testid'?: string | undefined;
}

/** A date that opens its calendar. It changes with "OK" and keeps its time of day. */
export function DatePicker({
  value,
  onChange,
  'aria-label': label,
  prefix,
  disabled,
  className,
  'data-testid': testId,
  ...limits
}: DatePickerProps) {
  const [button, setButton] = useState<HTMLButtonElement | null>(null);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const text = formatInTimezone(value, undefined, 'YYYY MMM DD');

  return (
    <>
      <Button
        ref={setButton}
        className={classNames('tvx-date', className)}
        data-testid={testId}
        aria-label={`${label}: ${text}`}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        disabled={disabled}
        rightIcon={<SvgIcon iconName="calendar" size={2} data-testid="date-picker" />}
        onClick={() => setOpen(!isOpen)}
      >
        <span className="tvx-text-ellipsis">
          {prefix && <Label color="dark-gray">{prefix} </Label>}
          {text}
        </span>
      </Button>
      <AnchoredLayer
        role="dialog"
        aria-label={label}
        anchor={button}
        isOpen={isOpen}
        onClose={close}
        placement="bottom-end"
        distance={6}
      >
        <Choice
          {...limits}
          value={value}
          onChange={(day) => {
            close();
            onChange(day);
          }}
          onCancel={close}
        />
      </AnchoredLayer>
    </>
  );
}

/** The calendar with a choice that is not taken yet. */
function Choice({ value, onChange, onCancel, ...limits }: CalendarProps & { onCancel(): void }) {
  const [chosen, setChosen] = useState(value);
  return (
    <div className="tvx-date__choice">
      <div className="tvx-date__calendar">
        <Suspense>
          <Calendar
            {...limits}
            value={chosen}
            onChange={(day) => setChosen(withTimeOf(value, day, limits))}
          />
        </Suspense>
      </div>
      <Box justifyContent="flex-end" gap="sm" className="tvx-date__answers">
        <Button type="option" onClick={onCancel}>
          {translate('CANCEL')}
        </Button>
        <Button
          type="option"
          variant="dark"
          disabled={!chosen}
          onClick={() => chosen && onChange(chosen)}
        >
          {translate('OK')}
        </Button>
      </Box>
    </div>
  );
}

type Limits = Pick<CalendarProps, 'min' | 'max'>;

/** A chosen day at the time of day that was there before, as far as the limits let it. */
export function withTimeOf(before: Date | undefined, day: Date, { min, max }: Limits): Date {
  const time = new Date(day);
  if (before) {
    time.setHours(
      before.getHours(),
      before.getMinutes(),
      before.getSeconds(),
      before.getMilliseconds(),
    );
  }
  if (min && time < min) return min;
  return max && time > max ? max : time;
}
