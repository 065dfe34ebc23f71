import { type ReactNode, useId, useState } from 'react';
import { Button } from '../Button';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import { AnchoredLayer } from '../layers/AnchoredLayer';
import { SvgIcon } from '../SvgIcon';
import './DatePicker.css';

export interface CalendarButtonProps {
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

interface OpenedCalendar {
  /** What is chosen, in words. */
  text: string;
  children: (close: () => void) => ReactNode;
}

/** Shows what is chosen in a calendar, and opens it. */
export function CalendarButton({
  'aria-label': label,
  'aria-describedby': describedBy,
  error = false,
  prefix,
  className,
  text,
  children,
  ...props
}: CalendarButtonProps & OpenedCalendar) {
  const [button, setButton] = useState<HTMLButtonElement | null>(null);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const textId = useId();
  return (
    <>
      <Button
        {...props}
        ref={setButton}
        className={classNames('tvx-date', error && 'tvx-input--error', className)}
        aria-label={label && `${label}: ${text}`}
        // A label beside the button replaces its text as the name.
        aria-describedby={classNames(!label && textId, describedBy) || undefined}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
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
        {children(close)}
      </AnchoredLayer>
    </>
  );
}
