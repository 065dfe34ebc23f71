import { useState } from 'react';
import { dateText, formatInTimezone, now } from '@/platform/dates';
import { Button } from '../Button';
import { AnchoredLayer } from '../layers/AnchoredLayer';
import { lazyPart } from '../lazyPart';
import { PartMissing } from '../PartMissing';
import { SvgIcon } from '../SvgIcon';
import type { ChosenDays } from './Calendar';
import { DateChoice } from './DateChoice';
import { translate } from './dates.texts';
import './DatePicker.css';

const PeriodCalendar = lazyPart(
  async () => (await import('./Calendar')).PeriodCalendar,
  PartMissing,
);

interface PeriodPickerProps {
  'aria-label': string;
  first: Date;
  last: Date;
  min?: Date | undefined;
  max?: Date | undefined;
  onChange(first: Date, last: Date): void;
}

/** A period in one field and one calendar: "Nov 23 to Dec 23". */
export function PeriodPicker({
  'aria-label': label,
  first,
  last,
  onChange,
  ...limits
}: PeriodPickerProps) {
  const [button, setButton] = useState<HTMLButtonElement | null>(null);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const text = translate('DATES.PERIOD', { first: shortDay(first), last: shortDay(last) });
  return (
    <>
      <Button
        ref={setButton}
        className="tvx-date"
        aria-label={`${label}: ${text}`}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        rightIcon={<SvgIcon iconName="calendar" size={2} />}
        onClick={() => setOpen(!isOpen)}
      >
        {text}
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
          first={first}
          last={last}
          onCancel={close}
          onChange={(...days) => {
            close();
            onChange(...days);
          }}
        />
      </AnchoredLayer>
    </>
  );
}

function Choice({
  first,
  last,
  onChange,
  onCancel,
  ...limits
}: Omit<PeriodPickerProps, 'aria-label'> & { onCancel(): void }) {
  const [chosen, setChosen] = useState<ChosenDays>({ from: first, to: last });
  const { from, to } = chosen;
  return (
    <DateChoice onCancel={onCancel} onTake={from && (() => onChange(from, to ?? from))}>
      <PeriodCalendar {...limits} value={chosen} onChange={setChosen} />
    </DateChoice>
  );
}

/** The year only where it is another one. */
function shortDay(day: Date): string {
  const isThisYear = day.getFullYear() === new Date(now()).getFullYear();
  return isThisYear ? formatInTimezone(day, undefined, 'MMM D') : dateText(day);
}
