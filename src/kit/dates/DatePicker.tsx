import { type ReactNode, useId, useState } from 'react';
import { dateText } from '@/platform/dates';
import { isMobile, MOBILE_LAYOUT_BREAKPOINT } from '@/platform/platformDetector';
import { Button } from '../Button';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import { AnchoredLayer } from '../layers/AnchoredLayer';
import { lazyPart } from '../lazyPart';
import { PartMissing } from '../PartMissing';
import { SvgIcon } from '../SvgIcon';
import type { CalendarProps } from './Calendar';
import { DateChoice } from './DateChoice';
import { PhoneDate } from './PhoneDate';
import { withTimeOf } from './withTimeOf';
import './DatePicker.css';

const Calendar = lazyPart(async () => (await import('./Calendar')).Calendar, PartMissing);

export interface DatePickerProps extends CalendarProps {
  /** What the date is, for who can't see the heading above it; a `Field` has told already. */
  'aria-label'?: string | undefined;
  id?: string | undefined;
  error?: boolean | undefined;
  'aria-describedby'?: string | undefined;
  /** Stands before the date, such as "From". */
  prefix?: ReactNode;
  disabled?: boolean | undefined;
  className?: string | undefined;
  'data-testid'?: string | undefined;
}

/** A date; a phone shows its own calendar. It keeps its time of day. */
export function DatePicker(props: DatePickerProps) {
  const isPhone = isMobile() && window.innerWidth < MOBILE_LAYOUT_BREAKPOINT;
  return isPhone ? <PhoneDate {...props} /> : <CalendarDate {...props} />;
}

/** Opens its calendar, and changes with "OK". */
function CalendarDate({
  value,
  onChange,
  'aria-label': label,
  'aria-describedby': describedBy,
  id,
  error = false,
  prefix,
  disabled,
  className,
  'data-testid': testId,
  ...limits
}: DatePickerProps) {
  const [button, setButton] = useState<HTMLButtonElement | null>(null);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const textId = useId();
  const text = dateText(value);

  return (
    <>
      <Button
        ref={setButton}
        id={id}
        className={classNames('tvx-date', error && 'tvx-input--error', className)}
        data-testid={testId}
        aria-label={label && `${label}: ${text}`}
        // A label beside the button replaces its text as the name.
        aria-describedby={classNames(!label && textId, describedBy) || undefined}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        disabled={disabled}
        rightIcon={<SvgIcon iconName="calendar" size={2} data-testid="date-picker" />}
        onClick={() => setOpen(!isOpen)}
      >
        <span id={textId} className="tvx-text-ellipsis">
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
    <DateChoice onCancel={onCancel} onTake={chosen && (() => onChange(chosen))}>
      <Calendar
        {...limits}
        value={chosen}
        onChange={(day) => setChosen(withTimeOf(value, day, limits))}
      />
    </DateChoice>
  );
}
